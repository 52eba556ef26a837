using System.Collections.Concurrent;
using System.Reflection;

namespace Torvel.Engine;

/// <summary>Finds the hooks that a type of component overrides, so that the passes needn't visit all the others.</summary>
internal static class FrameHookFinder
{
    private static readonly ConcurrentDictionary<Type, FrameHooks> Known = new();

    public static FrameHooks Of(Type type) =>
        Known.GetOrAdd(
            type,
            static type =>
                IfOverridden(type, "OnStart", FrameHooks.Start)
                | IfOverridden(type, "OnUpdate", FrameHooks.Update)
                | IfOverridden(type, "OnLateUpdate", FrameHooks.LateUpdate)
        );

    private static FrameHooks IfOverridden(Type type, string name, FrameHooks hook)
    {
        var method = type.GetMethod(name, BindingFlags.Instance | BindingFlags.NonPublic, Type.EmptyTypes);
        return method?.DeclaringType == typeof(Component) ? FrameHooks.None : hook;
    }
}
