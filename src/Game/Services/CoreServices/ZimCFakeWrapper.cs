/*
 * Satisfies IZimCWrapper with an empty class, as the interface has no members.
 */
namespace Torvel;

public sealed class ZimCFakeWrapper : IZimCWrapper;
