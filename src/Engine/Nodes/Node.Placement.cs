namespace Torvel.Engine;

// Position, rotation and scale. x points right, y up, a smaller z is nearer; angles are degrees, counter-clockwise.
// World values are computed when they are asked for and kept until this node or one above it moves.
public sealed partial class Node
{
    private Vector3 localPosition;
    private float localRotation;
    private Vector2 scale = Vector2.One;

    private WorldPlacement world;

    /// <summary>While this is set, it is set on all nodes below too.</summary>
    private bool worldIsStale = true;

    /// <summary>The position in the parent's space.</summary>
    public Vector3 LocalPosition
    {
        get => localPosition;
        set
        {
            localPosition = value;
            InvalidatePlacement();
        }
    }

    /// <summary>The rotation against the parent; reads back within [0, 360).</summary>
    public float LocalRotation
    {
        get => localRotation;
        set
        {
            localRotation = Angles.Normalize(value);
            InvalidatePlacement();
        }
    }

    /// <summary>The scale against the parent.</summary>
    public Vector2 Scale
    {
        get => scale;
        set
        {
            scale = value;
            InvalidatePlacement();
        }
    }

    /// <summary>The position in the world. Its z is the sum of the local z values up to the top.</summary>
    public Vector3 Position
    {
        get => new(World.Matrix.Translation, World.Z);
        set
        {
            // What doesn't change stays exact: the way to the world and back rounds, and z decides the draw order.
            var now = Position;
            var local = Parent?.ToLocal(value) ?? value;
            if (value.X == now.X && value.Y == now.Y)
                local = localPosition with { Z = local.Z };
            LocalPosition = value.Z == now.Z ? local with { Z = localPosition.Z } : local;
        }
    }

    /// <summary>The rotation in the world; reads back within [0, 360).</summary>
    public float Rotation
    {
        get => World.Rotation;
        set => LocalRotation = Parent is null ? value : Parent.World.RotationToLocal(value);
    }

    /// <summary>The x of <see cref="Position"/>, in the world.</summary>
    public float X
    {
        get => Position.X;
        set => Position = Position with { X = value };
    }

    /// <summary>The y of <see cref="Position"/>, in the world.</summary>
    public float Y
    {
        get => Position.Y;
        set => Position = Position with { Y = value };
    }

    /// <summary>The z of <see cref="Position"/>, in the world.</summary>
    public float Z
    {
        get => World.Z;
        set => Position = Position with { Z = value };
    }

    /// <summary>The x of <see cref="LocalPosition"/>.</summary>
    public float LocalX
    {
        get => localPosition.X;
        set => LocalPosition = localPosition with { X = value };
    }

    /// <summary>The y of <see cref="LocalPosition"/>.</summary>
    public float LocalY
    {
        get => localPosition.Y;
        set => LocalPosition = localPosition with { Y = value };
    }

    /// <summary>The z of <see cref="LocalPosition"/>.</summary>
    public float LocalZ
    {
        get => localPosition.Z;
        set => LocalPosition = localPosition with { Z = value };
    }

    /// <summary>The product of the scales up to the top.</summary>
    public Vector2 WorldScale => World.Scale;

    /// <summary>Takes x and y from this node's space to the world.</summary>
    public Matrix3x2 WorldMatrix => World.Matrix;

    private ref readonly WorldPlacement World
    {
        get
        {
            if (worldIsStale)
            {
                ref readonly var above = ref Parent is null ? ref WorldPlacement.Origin : ref Parent.World;
                world = above.Below(localPosition, localRotation, scale);
                worldIsStale = false;
            }
            return ref world;
        }
    }

    /// <summary>Where a point of this node's space lies in the world.</summary>
    public Vector3 ToWorld(Vector3 local) => new(Vector2.Transform(local.AsVector2(), World.Matrix), World.Z + local.Z);

    /// <summary>Where a point of the world lies in this node's space. A scale of 0 counts as 1 here.</summary>
    public Vector3 ToLocal(Vector3 world) => World.ToLocal(world);

    /// <summary>Sets the local values that keep the present world placement below another parent.</summary>
    private void ExpressPlacementBelow(Node? parent)
    {
        var above = parent?.World ?? WorldPlacement.Origin;
        (localPosition, localRotation, scale) = (
            above.ToLocal(Position),
            Angles.Normalize(above.RotationToLocal(Rotation)),
            WorldScale / above.ScaleToDivideBy
        );
    }

    private void InvalidatePlacement()
    {
        if (worldIsStale)
            return;

        worldIsStale = true;
        foreach (var child in children)
            child.InvalidatePlacement();
    }
}
