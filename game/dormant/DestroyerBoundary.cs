namespace Shardwake;

/// <summary>What comes into it goes back to the pool; what the pool didn't make passes.</summary>
public sealed class DestroyerBoundary : Component
{
    protected override void OnTriggerEntered(Contact contact)
    {
        if (contact.obj.template != null) Pool.Despawn(contact.obj);
        else Log.Warning($"{contact.obj} is not from the pool, so {owner} lets it pass.");
    }
}
