using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>Where a node is. What follows from a change is reckoned when somebody asks.</summary>
public sealed partial class Node
{
    const float degrees = 180 / MathF.PI;

    Vector3 position, scale = Vector3.One;
    Quaternion rotation = Quaternion.Identity;
    float turn;
    Matrix4x4 world;
    int placeVersion;
    bool placeIsOld = true;                             // then it is old for everything below as well

    /// <summary>Within the parent; a smaller z is nearer.</summary>
    public Vector3 Position
    {
        get => position;
        set
        {
            if (position == value) return;

            position = value;
            PlaceChanged();
        }
    }

    public Vector3 Scale
    {
        get => scale;
        set
        {
            if (scale == value) return;

            scale = value;
            PlaceChanged();
        }
    }

    public Quaternion Rotation
    {
        get => rotation;
        set
        {
            if (rotation == value) return;

            rotation = value;
            turn = 2 * MathF.Atan2(value.Z, value.W) * degrees;
            PlaceChanged();
        }
    }

    /// <summary>Degrees about z, the common case of Rotation.</summary>
    public float Turn
    {
        get => turn;
        set
        {
            Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, value / degrees);
            turn = value;
        }
    }

    public Vector3 WorldPosition
    {
        get => WorldMatrix.Translation;
        set => Position = (object?)Parent == null ? value : Parent.FromWorld(value);
    }

    public Quaternion WorldRotation
    {
        get => (object?)Parent == null ? rotation : Parent.WorldRotation * rotation;
        set => Rotation = (object?)Parent == null ? value : Quaternion.Inverse(Parent.WorldRotation) * value;
    }

    public Vector3 WorldScale => (object?)Parent == null ? scale : Parent.WorldScale * scale;

    /// <summary>From the node's own units to the world's.</summary>
    internal ref readonly Matrix4x4 WorldMatrix
    {
        get
        {
            if (placeIsOld) Reckon();
            return ref world;
        }
    }

    /// <summary>Another number whenever its place in the world changed, also by a parent.</summary>
    internal int PlaceVersion
    {
        get
        {
            if (placeIsOld) Reckon();
            return placeVersion;
        }
    }

    public Vector3 ToWorld(Vector3 point) => Vector3.Transform(point, WorldMatrix);

    /// <summary>A node without any size has no own units: it answers with its middle.</summary>
    public Vector3 FromWorld(Vector3 point) => Matrix4x4.Invert(WorldMatrix, out var back) ? Vector3.Transform(point, back) : default;

    void PutInWorld(Vector3 position, Quaternion rotation, Vector3 scale)
    {
        WorldPosition = position;
        WorldRotation = rotation;
        var above = (object?)Parent == null ? Vector3.One : Parent.WorldScale;
        Scale = new(Share(scale.X, above.X), Share(scale.Y, above.Y), Share(scale.Z, above.Z));

        static float Share(float size, float of) => of == 0 ? size : size / of;
    }

    void PlaceChanged()
    {
        if (placeIsOld) return;

        placeIsOld = true;
        for (var drawing = FirstDrawing; (object?)drawing != null; drawing = drawing.NextOnNode) drawing.Moved();
        foreach (var child in children) child.PlaceChanged();
    }

    /// <summary>Its shown drawings hear of it when it moves; each knows the next one.</summary>
    internal Drawing? FirstDrawing { get; set; }

    internal void Forget(Drawing drawing)
    {
        if (ReferenceEquals(FirstDrawing, drawing)) FirstDrawing = drawing.NextOnNode;
        for (var other = FirstDrawing; (object?)other != null; other = other.NextOnNode)
            if (ReferenceEquals(other.NextOnNode, drawing)) other.NextOnNode = drawing.NextOnNode;
        drawing.NextOnNode = null;
    }

    void Reckon()
    {
        // Nothing has a thickness: a z scale of 0 flattens nothing, and the way back exists.
        world = Matrix4x4.CreateScale(scale.X, scale.Y, scale.Z == 0 ? 1 : scale.Z);
        if (!rotation.IsIdentity) world *= Matrix4x4.CreateFromQuaternion(rotation);
        world.Translation = position;
        if ((object?)Parent != null) world *= Parent.WorldMatrix;
        placeIsOld = false;
        placeVersion++;
    }
}
