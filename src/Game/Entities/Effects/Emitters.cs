namespace Torvel;

/// <summary>The life of an emitter that is switched off while it has nothing to show, so that it costs nothing.</summary>
public static class Emitters
{
    /// <summary>A new emitter on a child node that is off.</summary>
    public static ParticleEmitter AddEmitter(this Node parent, string name, ParticleLook look, bool local = false)
    {
        var node = parent.AddChild(name);
        node.Active = false;
        return node.Add(new ParticleEmitter(look) { Local = local });
    }

    public static void ShowAt(this ParticleEmitter emitter, Vector3 position)
    {
        emitter.Node.Position = position;
        emitter.Node.Active = true;
    }

    public static void BurstAt(this ParticleEmitter emitter, Vector3 position)
    {
        emitter.ShowAt(position);
        emitter.Emit();
    }

    /// <summary>Emits steadily, without the particles from before.</summary>
    public static void RestartAt(this ParticleEmitter emitter, Vector3 position)
    {
        emitter.ShowAt(position);
        emitter.Clear();
        emitter.Emitting = true;
    }

    /// <summary>Switches it off if it has stopped emitting and its last particle has gone.</summary>
    public static void HideWhenSpent(this ParticleEmitter emitter)
    {
        if (emitter.Node.Active && !emitter.Emitting && emitter.Count == 0)
            emitter.Node.Active = false;
    }
}
