namespace Torvel;

/// <summary>
/// The living monsters from one of them rightwards, for <c>foreach</c> without allocation. Each link is read when the
/// walk moves on; a monster that dies meanwhile keeps its own, so the body of the loop may kill.
/// </summary>
internal struct MonsterChain(MonsterController? first)
{
    private bool hasStarted;
    private MonsterController? current;

    public readonly MonsterController Current => current!;

    public readonly MonsterChain GetEnumerator() => this;

    public bool MoveNext()
    {
        current = hasStarted ? current?.ActiveMonsterToTheRight : first;
        hasStarted = true;
        return current != null;
    }
}
