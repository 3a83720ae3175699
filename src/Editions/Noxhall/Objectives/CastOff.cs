namespace Fairground.Noxhall;

/// <summary>
/// Pushes a leaking boat off: a roll of the dice says whether it carries him over, the likelier the drier it was pumped. Nobody can
/// change his mind any more, but whoever is struck down at the oars stays here.
/// </summary>
public sealed class CastOff : InteractiveSimpleProcessor, IManagedDependentActionObject
{
    /// <summary>Seconds on the water until it shows.</summary>
    const float RowTime = 4;

    IActor? user;

    public ActionType Type => ActionType.EscapeBoat;

    [NotAuthored]
    public float Chance { get; private set; }

    [NotAuthored]
    public Action<IActor?>? OnPreComplete { get; set; }

    /// <summary>It went down with the player.</summary>
    [NotAuthored]
    public bool HasDrownedMe { get; private set; }

    public override bool IsInProcess => user is not null;

    public void SetChance(float chance)
    {
        Chance = chance;
        ChanceChanged(chance);
    }

    public override bool GetAvailable(IActor actor) => user is null || user == actor;

    public override bool IsBeingUsed(IActor? actor) => user is not null && (actor is null || actor == user);

    public override bool StartInteract(IActor actor, Clamper? multiplier)
    {
        if (!Available || user is not null)
            return false;
        user = actor;
        OnStartCallback?.Invoke(actor);
        Run(Row(actor));
        return true;
    }

    protected override void OnStart()
    {
        base.OnStart();
        MatchServices.Actions?.AddDependentObject(this);
    }

    IEnumerator<Wait> Row(IActor actor)
    {
        var (chance, roll) = ((int)MathF.Round(Chance * 100), Engine.Chance.Range(1, 101));
        actor.Transform.Object.GetAbove<IUnitController>()?.Stun(RowTime);
        if (actor.IsMine)
            StaticType.UI.Reaction(Message.RequestPage, Page.EscapeChance, chance, roll);
        for (var left = RowTime; left > 0; left -= Time.Delta)
        {
            yield return Wait.Frame;
            if (actor.IsAlive() && actor is not InteractiveActor { Enabled: false })
                continue;
            Stay(actor);
            yield break;
        }
        user = null;
        Completed = true;
        if (roll > chance)
        {
            HasDrownedMe = actor.IsMine;
            OnFail?.Invoke(actor);
            yield break;
        }
        OnPreComplete?.Invoke(actor);
        OnComplete?.Invoke(actor);
    }

    void Stay(IActor actor)
    {
        user = null;
        OnStop?.Invoke(actor);
        if (actor.IsMine)
            StaticType.UI.Reaction(Message.RequestPage, Page.GameMode);
    }
}
