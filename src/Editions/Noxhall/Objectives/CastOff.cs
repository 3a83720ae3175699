namespace Fairground.Noxhall;

/// <summary>
/// Pushes a leaking boat off: a roll of the dice says whether it carries him over, the likelier the drier it was pumped. Nobody can
/// change his mind any more.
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
        yield return Wait.Seconds(RowTime);
        user = null;
        if (!actor.IsAlive())
            yield break;
        Completed = true;
        if (roll > chance)
        {
            OnFail?.Invoke(actor);
            yield break;
        }
        OnPreComplete?.Invoke(actor);
        OnComplete?.Invoke(actor);
    }
}
