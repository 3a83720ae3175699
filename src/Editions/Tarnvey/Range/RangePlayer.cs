using System.Numerics;
using Axis = Fairground.Runtime.Axis;

namespace Fairground.Tarnvey;

/// <summary>The player at the range: eyes, hands and five rifles.</summary>
static class RangePlayer
{
    const float EyeHeight = 1.56f;

    public static SceneObject Make(Vector3 at)
    {
        var camera = new Camera { Near = 0.05f, Far = 500, Background = new(Color.Hex(0x58A6DC), Color.Hex(0xFFDDAE)) };
        var hands = new SceneObject("WeaponContainer", new(0.17f, -0.2f, 0.5f), yaw: -5);
        var body = new SceneObject("Player", at);
        var (standing, lying) = (new SceneObject("Standing", new(0, EyeHeight, 0)), new SceneObject("Lying", new(0, 0.3f, 0)));
        body.Add(new SimpleController { IsMine = true });
        body.Add(new CharacterMover { Radius = 0.3f, Height = 1.8f, Center = new(0, 0.9f, 0) });
        body.Add(new SimpleNetPlayer());
        body.Add(new SettingsContainer { Settings = new() { [SettingName.Speed] = new(1, 4.2f, 6), [SettingName.HP] = new(100) } });
        body.Add(new HitPointsSystem());
        body.Add(new WeaponSwitcher());
        body.Add(new Rack());
        body.Add(standing);
        body.Add(lying);
        body.Add(new SceneObject("Eyes", new(0, EyeHeight, 0))
        {
            new FirstPersonCamera
            {
                Camera = camera,
                RotationObject = body.Transform,
                NormalPosition = standing.Transform,
                DeathPosition = lying.Transform,
                Hands = hands.Transform,
            },
            new Scope { Camera = camera },
            new SceneObject("Camera") { camera, new SoundListener(), hands },
        });
        body.SetLayer(UnitLayers.LocalPlayer);
        return body;
    }

    public static SceneObject Controls() => new("Controls")
    {
        new InputController
        {
            ButtonsEnums = [ButtonKey.Fire1, ButtonKey.Fire2, ButtonKey.Reload, ButtonKey.Sprint],
            AxisesEnums = [Axis.Horizontal, Axis.Vertical, Axis.Mouse_X, Axis.Mouse_Y, Axis.Mouse_Scroll],
            SendAimer = false,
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
            if (Resources.Load<SceneObject>($"Rifles/{rifle.Name}") is { } template)
                hands.GetWeapon(template.Copy(), dropCurrent: false);
        }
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
        Enable(false);
    }

    void Enable(bool value)
    {
        if (Get<InputController>() is not { } input)
            return;
        input.Enabled = value;
        if (value)
            return;
        input.Event(Message.Axis, Axis.Horizontal, 0f);
        input.Event(Message.Axis, Axis.Vertical, 0f);
        StaticType.UI.Reaction(Message.Zoom, false);
    }
}
