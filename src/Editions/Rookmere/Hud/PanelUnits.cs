namespace Fairground.Rookmere;

/// <summary>How many who play are still alive, the player among them.</summary>
public sealed class PanelUnits : BattlePanelBase
{
    public Label? UnitsAmountText { get; set; }

    protected override string Title => "UnitKills";

    protected override bool HidesWithOthers => true;

    protected override void OnStart()
    {
        base.OnStart();
        Count();
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message is Message.AddUnit or Message.RemoveUnit or Message.GamePhase)
            Count();
    }

    void Count()
    {
        var count = 0;
        foreach (var unit in UnitComponent.Items)
        {
            // The police, gangs and guards are below. Whose guard somebody is gets known only when he has been counted.
            if (unit is { Lives: > 0, PController.Team: >= 0 })
                count++;
        }
        UnitsAmountText?.Text = $"{count}";
    }
}
