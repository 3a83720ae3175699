/*
 * Switches the InputController on the same object on for the battle page and off for others,
 * following the SetPage messages of the UI.
 */
using Axis = Fairground.Runtime.Axis;

namespace Fairground.Tarnvey;

/// <summary>Buttons and mouse steer the player's marksman in a battle alone: on every other page he stands still.</summary>
public sealed class BattleControls : Component, ISubscriber
{
    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.SetPage)
            Enable(parameters.Get<Page>() == Page.Battle);
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        // Off until the first SetPage says otherwise.
        Enable(false);
    }

    void Enable(bool value)
    {
        if (Get<InputController>() is not { } input)
            return;
        input.Enabled = value;
        if (value)
            return;
        // Whatever was held when the page changed is let go by hand: both axes at zero, sprint up,
        // zoom off. Otherwise the last values could go on moving him.
        input.Event(Message.Axis, Axis.Horizontal, 0f);
        input.Event(Message.Axis, Axis.Vertical, 0f);
        input.Event(Message.Button, ButtonKey.Sprint, ButtonMode.Up);
        StaticType.UI.Reaction(Message.Zoom, false);
    }
}
