namespace Torvel.Engine;

/// <summary>A node's placement with that of all nodes above it worked in.</summary>
internal readonly record struct WorldPlacement(Matrix3x2 Matrix, float Z, float Rotation, Vector2 Scale)
{
    public static readonly WorldPlacement Origin = new(Matrix3x2.Identity, 0, 0, Vector2.One);

    /// <summary>The scale with 1 in place of 0, so that a node shrunk to nothing yields no infinite values.</summary>
    public Vector2 ScaleToDivideBy => new(Scale.X == 0 ? 1 : Scale.X, Scale.Y == 0 ? 1 : Scale.Y);

    /// <summary>In a mirrored space, turns run the other way round.</summary>
    private float TurnSign => Scale.X * Scale.Y < 0 ? -1 : 1;

    /// <summary>The placement of a child with these local values.</summary>
    public WorldPlacement Below(Vector3 position, float rotation, Vector2 scale)
    {
        var local = Matrix3x2.CreateScale(scale);
        if (rotation != 0)
            local *= Matrix3x2.CreateRotation(float.DegreesToRadians(rotation));
        local.Translation = position.AsVector2();
        return new(local * Matrix, Z + position.Z, Angles.Normalize(Rotation + TurnSign * rotation), Scale * scale);
    }

    public Vector3 ToLocal(Vector3 world)
    {
        var offset = world.AsVector2() - Matrix.Translation;
        var local = Matrix3x2.Invert(Matrix, out var inverse)
            ? Vector2.TransformNormal(offset, inverse)
            : Angles.Rotate(offset, -Rotation) / ScaleToDivideBy;
        return new Vector3(local, world.Z - Z);
    }

    public float RotationToLocal(float world) => TurnSign * (world - Rotation);
}
