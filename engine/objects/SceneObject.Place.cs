namespace Shardwake.Engine;

/// <summary>The object's place in space: left-handed, x right, y up, z into the screen.</summary>
public sealed partial class SceneObject
{
    Vector3 ownPosition;
    Quaternion ownRotation = Quaternion.Identity;
    Vector3 ownScale = Vector3.One;
    Matrix4x4 matrix = Matrix4x4.Identity;
    Quaternion turn = Quaternion.Identity;
    bool moved = true;

    /// <summary>Grows with each new place in the world, so that others can tell whether they have seen it.</summary>
    internal int placeCount { get; private set; }

    public Vector3 localPosition
    {
        get => ownPosition;
        set
        {
            ownPosition = value;
            MarkMoved();
        }
    }

    /// <summary>Takes any quaternion and normalises it; one near zero length changes nothing.</summary>
    public Quaternion localRotation
    {
        get => ownRotation;
        set
        {
            float length = value.LengthSquared();
            if (!(length > 1e-12f) || float.IsInfinity(length)) return;
            ownRotation = Quaternion.Normalize(value);
            MarkMoved();
        }
    }

    public Vector3 localScale
    {
        get => ownScale;
        set
        {
            ownScale = value;
            MarkMoved();
        }
    }

    /// <summary>Degrees about z, then x, then y. Read back as 0 to 360.</summary>
    public Vector3 localEulerAngles
    {
        get => Turn.ToEuler(ownRotation);
        set => localRotation = Turn.Euler(value);
    }

    public Vector3 position
    {
        get => worldMatrix.Translation;
        set => localPosition = parent == null ? value : parent.ToLocal(value);
    }

    public Quaternion rotation
    {
        get
        {
            Settle();
            return turn;
        }
        set => localRotation = parent == null ? value : Quaternion.Inverse(parent.rotation) * value;
    }

    public Vector3 eulerAngles
    {
        get => Turn.ToEuler(rotation);
        set => rotation = Turn.Euler(value);
    }

    public Vector3 worldScale => parent == null ? ownScale : parent.worldScale * ownScale;

    public Vector3 forward => Vector3.Transform(Vector3.UnitZ, rotation);
    public Vector3 right => Vector3.Transform(Vector3.UnitX, rotation);
    public Vector3 up => Vector3.Transform(Vector3.UnitY, rotation);

    public Matrix4x4 worldMatrix
    {
        get
        {
            Settle();
            return matrix;
        }
    }

    public Vector3 ToWorld(Vector3 localPoint) => Vector3.Transform(localPoint, worldMatrix);

    public Vector3 ToLocal(Vector3 worldPoint) =>
        Matrix4x4.Invert(worldMatrix, out var inverse) ? Vector3.Transform(worldPoint, inverse) : worldPoint - position;

    /// <summary>Turns its z axis to a point; a point on itself changes nothing.</summary>
    public void LookAt(Vector3 target) => LookAt(target, Vector3.UnitY);

    public void LookAt(Vector3 target, Vector3 upHint)
    {
        var direction = target - position;
        if (direction.LengthSquared() > 1e-12f) rotation = Turn.Look(direction, upHint);
    }

    /// <summary>Degrees about its own axes.</summary>
    public void Rotate(Vector3 degrees) => localRotation = ownRotation * Turn.Euler(degrees);

    /// <summary>Degrees about an axis of the world.</summary>
    public void RotateInWorld(Vector3 axis, float degrees) =>
        rotation = Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), float.DegreesToRadians(degrees)) * rotation;

    void MarkMoved()
    {
        if (moved) return;
        moved = true;
        foreach (var child in childList) child.MarkMoved();
    }

    void Settle()
    {
        if (!moved) return;
        moved = false;
        placeCount++;
        matrix = Matrix4x4.CreateFromQuaternion(ownRotation);
        matrix.X *= ownScale.X;
        matrix.Y *= ownScale.Y;
        matrix.Z *= ownScale.Z;
        matrix.Translation = ownPosition;
        turn = ownRotation;
        if (parent == null) return;
        matrix *= parent.worldMatrix;
        turn = parent.rotation * ownRotation;
    }

    /// <summary>For a picture only: neither its children nor its own numbers follow.</summary>
    internal void Show(in Matrix4x4 place, Quaternion facing) => (matrix, turn) = (place, facing);

    static Vector3 Divide(Vector3 a, Vector3 b) =>
        new(b.X == 0 ? 0 : a.X / b.X, b.Y == 0 ? 0 : a.Y / b.Y, b.Z == 0 ? 0 : a.Z / b.Z);
}
