namespace Shardwake.Engine;

/// <summary>A shape that others can touch. It moves, turns and scales with its object; at size 0 it touches nothing.</summary>
public abstract class Collider : Component
{
    internal Shape shape;
    internal Body? carrier;
    internal HashSet<Collider>? ignored;
    internal bool listed;

    private protected bool resized = true;
    int seenPlace = -1;

    /// <summary>Grows with each change of its shape.</summary>
    internal int shapeCount { get; private set; }

    /// <summary>Triggers report, solid ones also push bodies apart.</summary>
    public bool isTrigger;

    /// <summary>Where its middle is, in the object's own space.</summary>
    public Vector3 center { get; set { field = value; resized = true; } }

    /// <summary>The body that carries it: on its object or the nearest parent.</summary>
    public Body? body
    {
        get
        {
            for (var at = owner; at != null; at = at.parent)
                if (at.body != null) return at.body;
            return null;
        }
    }

    /// <summary>The box around it in the world.</summary>
    public Bounds bounds
    {
        get
        {
            Measure();
            return Box();
        }
    }

    protected internal override void OnEnabled() => World.current.physics.Enlist(this);

    /// <summary>Brings its shape in line with its object.</summary>
    internal void Measure()
    {
        var m = owner.worldMatrix;
        carrier = body;
        var travel = carrier?.travel ?? Vector3.Zero;
        if (!resized && seenPlace == owner.placeCount && shape.travel == travel) return;
        shapeCount++;
        resized = false;
        seenPlace = owner.placeCount;
        shape.travel = travel;
        shape.place = Vector3.Transform(center, m);
        shape.turn = owner.rotation;
        Size(new Vector3(
            new Vector3(m.M11, m.M12, m.M13).Length(),
            new Vector3(m.M21, m.M22, m.M23).Length(),
            new Vector3(m.M31, m.M32, m.M33).Length()));
    }

    private protected abstract void Size(Vector3 scale);

    internal virtual Bounds Box() => shape.Box();

    internal virtual bool isEmpty => shape.isEmpty;

    internal virtual bool Touches(in Shape other, bool flat, out Touch touch) => shape.Touches(other, flat, out touch);

    internal virtual bool Overlaps(in Shape other) => shape.Overlaps(other);

    internal virtual bool Ray(Vector3 origin, Vector3 direction, float length, out float distance, out Vector3 normal) =>
        shape.Ray(origin, direction, out distance, out normal) && distance <= length;
}
