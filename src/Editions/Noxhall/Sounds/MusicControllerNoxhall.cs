using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>Lets the music know how near the nearest hunter is to the player.</summary>
public sealed class MusicControllerNoxhall : MusicControllerNodeSetPage
{
    /// <summary>The name under which the music hears it.</summary>
    public const string Distance = "distMusic";

    const string Concentration = "settings.concentration";

    /// <summary>While somebody concentrates, he seems to be so many metres farther away.</summary>
    const float Calm = 20;

    /// <summary>For hunters and for the dead; and for the living while nobody hunts.</summary>
    const float Far = 100, Nobody = 1000;

    IReadOnlyList<IUnitController> maniacs = [];
    IUnitController? current;
    float distanceError;

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        switch (message)
        {
            case Message.ToBattle or Message.ToHangar:
            case Message.SetPage when parameters.Get<Page>() is Page.Loading or Page.Base:
                (current, maniacs) = (null, []);
                break;
            case Message.AbilityBegin:
                AbilityBegin(parameters.Get<string>());
                break;
            case Message.AbilityEnd:
                AbilityEnd(parameters.Get<string>());
                break;
        }
    }

    public void AbilityBegin(string? type)
    {
        if (type == Concentration)
            distanceError = Calm;
    }

    public void AbilityEnd(string? type)
    {
        if (type == Concentration)
            distanceError = 0;
    }

    protected override void OnUpdate()
    {
        if (CurrentPage != Page.GameMode)
            return;
        if (current is null)
            current = GameManager?.Current;
        else if (current.Team == 1 || current.Player?.State == PlayerState.Dead)
            CurrentMusic?.UpdateParameter(Distance, Far);
        else if (maniacs.Count == 0)
            maniacs = GameManager?.GetByTeam(1) ?? [];
        else
            Measure(current);
    }

    void Measure(IUnitController me)
    {
        if (!me.Transform.IsAlive())
        {
            Log.Error($"Current us NULL! {me.Team}", this);
            return;
        }
        var nearest = Nobody;
        foreach (var maniac in maniacs)
        {
            if (maniac.IsAlive() && maniac.Transform.IsAlive())
                nearest = MathF.Min(nearest, Vector3.Distance(me.Transform.Position, maniac.Transform.Position));
            else
                Log.Error($"Maniac is NULL! {maniacs.Count}", this);
        }
        CurrentMusic?.UpdateParameter(Distance, nearest + distanceError);
    }
}
