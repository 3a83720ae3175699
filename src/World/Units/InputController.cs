using System.Numerics;
using Axis = Fairground.Runtime.Axis;

namespace Fairground.World;

/// <summary>
/// Tells units, weapons and cameras what the player presses and pushes, as bots tell theirs what they want: nobody can
/// know the two apart.
/// </summary>
[UpdateOrder(-1)] // Units move by what was pressed in this very frame.
public sealed class InputController : StaticBehaviour, IInput
{
    const float TouchSpeed = 0.02f;

    readonly Dictionary<int, float> resultDictionary = [];
    readonly object?[] bufParams = new object?[1];
    readonly List<Vector2> mouseLookSmoothBuffer = [];

    Vector2 currentMouseLook;
    int lastMouseLookFrame = -1;
    string[] buttons = [], axises = [];

    /// <summary>Whoever is covered has let go of everything.</summary>
    bool isInReach;

    /// <summary>What it listens to. The engine's key map says which keys these names stand for.</summary>
    public ButtonKey[] ButtonsEnums { get; set; } = [];

    /// <inheritdoc cref="ButtonsEnums"/>
    public Axis[] AxisesEnums { get; set; } = [];

    /// <summary>Tells where one aims, in each frame of a battle.</summary>
    public bool SendAimer { get; set; } = true;

    /// <summary>All axes of a frame in one message, in place of one for each.</summary>
    public bool AxisAsDictionary { get; set; }

    public bool SmoothMouseMove { get; set; } = true;

    public int MouseLookSmoothSteps { get; set; } = 10;

    public float MouseLookSmoothWeight { get; set; } = 0.5f;

    /// <summary>Logs all that it tells, which is much.</summary>
    public bool Debug { get; set; }

    public override StaticType StaticType => StaticType.Input;

    static bool IsMobile => Platform.Kind is PlatformKind.Android or PlatformKind.IOS;

    /// <summary>Listens to these in place of the former ones. It has to be told before it starts.</summary>
    public void AddButtons(params ButtonKey[] keys) => ButtonsEnums = keys;

    /// <inheritdoc cref="AddButtons"/>
    public void AddAxises(params Axis[] axes) => AxisesEnums = axes;

    public void ButtonDown(int index) => Event(Message.Button, ButtonsEnums[index], ButtonMode.Down);

    public void ButtonUp(int index) => Event(Message.Button, ButtonsEnums[index], ButtonMode.Up);

    protected override void OnStart()
    {
        buttons = Array.ConvertAll(ButtonsEnums, button => button.ToString());
        axises = Array.ConvertAll(AxisesEnums, axis => axis.ToString());
        bufParams[0] = resultDictionary;
    }

    protected override void OnUpdate()
    {
        var wasInReach = isInReach;
        isInReach = this.IsInReach();
        if (!isInReach && !wasInReach)
            return;
        for (var i = 0; i < buttons.Length; i++)
        {
            // Phones have these on the screen.
            if (!IsMobile || ButtonsEnums[i] is not (ButtonKey.Fire1 or ButtonKey.Fire2))
                TellButton(ButtonsEnums[i], buttons[i]);
        }
        if (axises.Length > 0)
            TellAxes();
        if (SendAimer && ScenesManager?.InBattle == true && MainCamera is { } camera)
            Event(Message.Aiming, camera.PointFromCamera);
    }

    void TellButton(ButtonKey key, string name)
    {
        if (!isInReach)
        {
            // What covers him may have come with the very click.
            if (Input.IsDown(name) || Input.WentUp(name))
                Tell(key, ButtonMode.Up);
            return;
        }
        if (Input.WentDown(name))
            Tell(key, ButtonMode.Down);
        if (Input.IsDown(name))
            Tell(key, ButtonMode.Press);
        if (Input.WentUp(name))
            Tell(key, ButtonMode.Up);
    }

    void Tell(ButtonKey key, ButtonMode mode)
    {
        if (Debug)
            Log.Info($"{Name} ButtonsUpdate: {key}; {mode}", this);
        Event(Message.Button, key, mode);
    }

    void TellAxes()
    {
        var look = Look();
        for (var i = 0; i < axises.Length; i++)
        {
            var value = AxisesEnums[i] switch
            {
                _ when !isInReach => 0,
                Axis.Mouse_X => look.X,
                Axis.Mouse_Y => look.Y,
                _ => Input.Axis(axises[i]),
            };
            if (Debug)
                Log.Info($"Send axis: {AxisesEnums[i]}=>{value}", this);
            if (AxisAsDictionary)
                resultDictionary[(int)AxisesEnums[i]] = value;
            else
                Event(Message.Axis, AxisesEnums[i], value);
        }
        if (AxisAsDictionary)
            Event(Message.Axis, bufParams);
    }

    /// <summary>The larger of what the mouse and a finger on the right half of the screen say.</summary>
    Vector2 Look()
    {
        var (finger, isTouched) = (Vector2.Zero, false);
        foreach (var touch in Input.Touches)
        {
            if (touch.Position.X < Display.Width / 2)
                continue;
            // The others press buttons.
            (finger, isTouched) = (touch.Movement * TouchSpeed, true);
            break;
        }
        if (IsMobile)
            return isTouched ? GetSmoothLook(finger.X, finger.Y) : Vector2.Zero;
        // The mouse with its button down is a finger too: who fires looks around as fast as before.
        var (x, y) = (Larger(Input.Axis("Mouse_X"), finger.X), Larger(Input.Axis("Mouse_Y"), finger.Y));
        return SmoothMouseMove ? GetSmoothLook(x, y) : new(x, y);
    }

    static float Larger(float one, float other) => MathF.Abs(one) > MathF.Abs(other) ? one : other;

    /// <summary>The mean of the last moves, in which later ones count more. Asked again in a frame, it answers the same.</summary>
    public Vector2 GetSmoothLook(float x, float y)
    {
        if (lastMouseLookFrame == Time.Frame)
            return currentMouseLook;
        lastMouseLookFrame = Time.Frame;
        // In a pause nobody looks around, and the moves before it still count after it.
        if (Time.Delta <= 0)
            return currentMouseLook = Vector2.Zero;
        MouseLookSmoothSteps = Math.Clamp(MouseLookSmoothSteps, 1, 20);
        MouseLookSmoothWeight = Math.Clamp(MouseLookSmoothWeight, 0, 1);
        while (mouseLookSmoothBuffer.Count > MouseLookSmoothSteps)
            mouseLookSmoothBuffer.RemoveAt(0);
        mouseLookSmoothBuffer.Add(new Vector2(x, y) * Time.Scale);
        var (sum, total, weight) = (Vector2.Zero, 0f, 1f);
        for (var i = mouseLookSmoothBuffer.Count - 1; i > 0; i--)
        {
            sum += mouseLookSmoothBuffer[i] * weight;
            total += weight;
            weight *= MouseLookSmoothWeight / (Time.Delta * 60);
        }
        return currentMouseLook = sum / MathF.Max(1, total);
    }
}
