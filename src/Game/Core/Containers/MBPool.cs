namespace Torvel;

/// <summary>
/// Hands out components in turn, along a ring, so that the one given back last rests longest. It grows only when all
/// are in use, and never shrinks.
/// </summary>
public sealed class MBPool<T>
    where T : Component
{
    private readonly Node poolTransform;
    private readonly Func<T> poolablePrefab;
    private readonly List<T> objectsList = [];
    private readonly HashSet<T> activeObjectsHashSet = [];
    private Vector2 templateScale;
    private int activeIndex;

    /// <param name="poolTransform">The parent of the objects while they are idle.</param>
    /// <param name="template">Builds a new node and returns the component on it.</param>
    /// <param name="initialCapacity">At least 1.</param>
    public MBPool(Node poolTransform, Func<T> template, int initialCapacity)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(initialCapacity, 1);
        this.poolTransform = poolTransform;
        poolablePrefab = template;
        for (var i = 0; i < initialCapacity; i++)
            CreateObject(i);
    }

    /// <summary>Idle and in use together.</summary>
    public int Count => objectsList.Count;

    /// <summary>The object is active, and stays below the pool until the caller moves it.</summary>
    public T GetObjectFromPool()
    {
        Advance();
        if (activeObjectsHashSet.Count == objectsList.Count)
            CreateObject(activeIndex);
        while (!activeObjectsHashSet.Add(objectsList[activeIndex]))
            Advance();

        var obj = objectsList[activeIndex];
        obj.Node.Active = true;
        return obj;
    }

    public void ReturnObjectToPool(T obj)
    {
        Park(obj);
        activeObjectsHashSet.Remove(obj);
    }

    private void Advance() => activeIndex = (activeIndex + 1) % objectsList.Count;

    private void CreateObject(int indexToInsert)
    {
        var obj = poolablePrefab();
        obj.Node.Name = $"Poolable{typeof(T).Name}{objectsList.Count}";
        templateScale = obj.Node.Scale;
        Park(obj);
        objectsList.Insert(indexToInsert, obj);
    }

    private void Park(T obj)
    {
        obj.Node.Active = false;
        obj.Node.SetParent(poolTransform, keepWorld: false);
        ResetObjectTransform(obj);
    }

    private void ResetObjectTransform(T obj)
    {
        obj.Node.LocalPosition = Vector3.Zero;
        obj.Node.LocalRotation = 0;
        obj.Node.Scale = templateScale;
    }
}
