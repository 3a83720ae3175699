/*
 * Shows the number that a Kills message brings as it is, without adding it to the last one.
 */
namespace Fairground.World;

/// <summary>How many the player has killed in this match.</summary>
public sealed class PanelKills : BattlePanelBase
{
    public Label? KillsAmountText { get; set; }

    protected override string Title => "PanelKills";

    protected override bool HidesWithOthers => true;

    protected override void OnStart()
    {
        base.OnStart();
        KillsAmountText?.Text = "0";
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        // The base acts on HidePanels; without this call the panel would stay when others hide.
        base.Reaction(message, parameters);
        if (message == Message.Kills)
            KillsAmountText?.Text = $"{parameters.Get<int>()}";
    }
}
