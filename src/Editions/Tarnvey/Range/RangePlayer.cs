/*
 * Assembles the player of the range and what steers him. Make gives the unit and, as an object of
 * its own, the camera rig; Controls gives the input object. Once the unit starts, Rack fills its
 * WeaponSwitcher from Rifles.All. RangeControls listens to the UI and lets input through only on
 * the battle page.
 */
using System.Numerics;
using Axis = Fairground.Runtime.Axis;

namespace Fairground.Tarnvey;

/// <summary>The player at the range, with five rifles.</summary>
static class RangePlayer
{
    public static IEnumerable<SceneObject> Make(Vector3 at) => [Unit(at), Load("Units/MarksmanRig")];

    static SceneObject Unit(Vector3 at)
    {
        var unit = Load("Units/Marksman").Put(at);
        // The centre is half the height, 0.95 of 1.9, so his feet are at the unit's origin.
        unit.Add(new CharacterMover { Radius = 0.3f, Height = 1.9f, Center = new(0, 0.95f, 0) });
        unit.Add(new AnimatorHandler());
        unit.Add(new AnimatorSystemBase { LogicType = AnimatorLogicType.SoldierPack });
        unit.Add(new SettingsContainer { Settings = new() { [SettingName.Speed] = new(1, 4.2f, 6), [SettingName.HP] = new(100) } });
        unit.Add(new SimpleController { IsMine = true });
        unit.Add(new HitPointsSystem());
        unit.Add(new SimpleNetPlayer());
        unit.Add(new WeaponSwitcher());
        unit.Add(new Rack());
        return unit;
    }

    static SceneObject Load(string path) => Resources.Load<SceneObject>(path)!.CopyLoose();

    public static SceneObject Controls() => new("Controls")
    {
        new InputController
        {
            ButtonsEnums = MarksmanKeys.Buttons,
            AxisesEnums = MarksmanKeys.Axes,
            SendAimer = false,
            SmoothMouseMove = false,
        },
        new CursorController(),
        new RangeControls(),
    };
}

/// <summary>Hands its unit all rifles, of which it begins with the first.</summary>
public sealed class Rack : Component
{
    protected override void OnStart()
    {
        if (Get<WeaponSwitcher>() is not { } hands)
            return;
        foreach (var rifle in Rifles.All)
        {
            // A rifle without a template is passed over, and dropCurrent is false so that each new
            // one joins those he has.
            if (Resources.Load<SceneObject>($"Rifles/{rifle.Name}") is { } template)
                hands.GetWeapon(template.Copy(), dropCurrent: false);
        }
        // Chosen after the loop, when the switcher holds something to choose from.
        hands.SetCurrent(0);
    }
}

/// <summary>Buttons and mouse steer the player at the range alone: on every other page he stands still.</summary>
public sealed class RangeControls : Component, ISubscriber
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
        // Input is off until a message says that the battle page is open.
        Enable(false);
    }

    void Enable(bool value)
    {
        if (Get<InputController>() is not { } input)
            return;
        input.Enabled = value;
        if (value)
            return;
        // A key held when the page changes would leave its last value behind, and he would walk
        // on. Both axes are therefore set to zero, and the zoom is ended too.
        input.Event(Message.Axis, Axis.Horizontal, 0f);
        input.Event(Message.Axis, Axis.Vertical, 0f);
        StaticType.UI.Reaction(Message.Zoom, false);
    }
}
