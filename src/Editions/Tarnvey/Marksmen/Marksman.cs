using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>A body that players and bots share: what steers, arms and counts it comes with the match.</summary>
public sealed class Marksman : BehaviourBase, IHitHandler
{
    bool isDown;

    /// <summary>Tells him from the others of his side, by his face.</summary>
    public int Person
    {
        get;
        set
        {
            field = value;
            if (IsRunning)
                Dress();
        }
    }

    /// <summary>The player looks out of his eyes, and sees only his shadow.</summary>
    [NotAuthored]
    public bool IsSeenThrough
    {
        get;
        set
        {
            field = value;
            foreach (var part in Object.GetAllBelow<Drawer>(alsoInactive: true))
                part.IsOnlyShadow = value;
        }
    }

    [NotAuthored]
    public string Description { get => $"[Marksman] {Name}"; set => Object.Name = value; }

    CharacterMover? Legs => field ??= Get<CharacterMover>();

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message is not (Message.Destroy or Message.Respawn))
            return;
        isDown = message == Message.Destroy;
        if (!isDown)
            GetBelow<LooseHat>()?.Return();
        else
            GetBelow<LooseHat>()?.Fly();
    }

    protected override void OnStart() => Dress();

    protected override void OnUpdate()
    {
        // Whoever says on which side he is says it to all of him. What he walks with is for others to bump into, not to hit.
        if (UnitLayers.All.Has(Object.Layer))
            Object.Layer = Layers.Unit;
        // Nobody steers him any more, and he may have been on a roof.
        if (isDown)
            Legs?.Walk(Vector3.Zero);
    }

    void Dress()
    {
        Object.Descendant(Bones.Head)?.Get<MeshDrawer>()?.Mesh = MarksmanParts.Heads[Person % MarksmanParts.Heads.Length];
        Get<DiffuseChanger>()?.Textures = Dyes.Of(Person);
    }
}
