/*
 * Writes the number from each Timer message as a time, and anything below zero as zero.
 */
namespace Fairground.World;

/// <summary>How much of the match's time is left.</summary>
public sealed class PanelTimer : BattlePanelBase
{
    public Label? Timer { get; set; }

    protected override string Title => "PanelTimer";

    protected override bool HidesWithOthers => true;

    public override void Reaction(Message message, params object?[] parameters)
    {
        // Needed for HidePanels, which the base handles.
        base.Reaction(message, parameters);
        if (message == Message.Timer)
            Timer?.Text = Math.Max(0, parameters.Get<int>()).ToTime();
    }
}
