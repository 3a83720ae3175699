using System.Numerics;
using System.Text;

namespace Fairground.Engine;

[Flags]
enum KeyStates : byte
{
    Down = 1,
    WentDown = 2,
    WentUp = 4,
    Repeats = 8,

    /// <summary>The player's finger is on it, whoever has taken it.</summary>
    Held = 16,
}

/// <summary>Something typed: a sign or, where there is none, a key that went down or repeats.</summary>
readonly record struct KeyStroke(Key Key, Rune Sign = default);

/// <summary>
/// What the player does, reported in order as it happens and taken over at the start of a frame. When a key goes
/// down and up between two frames, the rest waits for the next one: the quickest click is seen as a press and a release.
/// </summary>
sealed class Devices
{
    readonly record struct Report(Kind Kind, int Code, Vector2 Value);

    enum Kind
    {
        KeyDown,
        KeyRepeat,
        KeyUp,
        Text,
        MouseMove,
        MouseSet,
        Wheel,
        FingerDown,
        FingerMove,
        FingerUp,
        Axis,
    }

    /// <summary>Old sticks never rest quite in their middle.</summary>
    const float LeastTilt = 0.2f;

    const KeyStates Changes = KeyStates.WentDown | KeyStates.WentUp | KeyStates.Repeats;

    readonly List<Report> reports = [];
    readonly KeyStates[] keys = new KeyStates[512];
    readonly List<Key> changed = [];
    int held;

    /// <summary>In the order in which it came.</summary>
    public readonly List<KeyStroke> Typed = [];
    public readonly List<Touch> Touches = [];
    public readonly float[] Axes = new float[6];

    /// <summary>What stands on a key of the player's keyboard; 0 where nobody knows.</summary>
    public Func<Key, char> SignOn { get; set; } = static _ => '\0';

    /// <summary>In real seconds of the game: when the player last touched anything. What he holds he touches.</summary>
    public double UsedAt { get; private set; }

    public Vector2 MousePosition { get; private set; }

    public Vector2 MouseMovement { get; private set; }

    public Vector2 Wheel { get; private set; }

    /// <summary>Something was pressed that no frame knows of yet.</summary>
    public bool HasPress => reports.Exists(static report => report.Kind == Kind.KeyDown);

    /// <summary>Forgets what the player's hand has done on its way to other windows, but not what it has let go.</summary>
    public void Overlook()
    {
        // Whoever comes back moves it on from where it is by now.
        foreach (var report in reports)
        {
            if (report.Kind is Kind.MouseMove or Kind.MouseSet)
                MousePosition = report.Value;
        }
        reports.RemoveAll(static report => report.Kind is not (Kind.KeyUp or Kind.FingerUp or Kind.Axis));
    }

    public bool Has(Key key, KeyStates any) => (keys[(int)key] & any) != 0;

    /// <summary>For all others it isn't down at all, until it is pressed anew.</summary>
    public void Take(Key key) => keys[(int)key] &= ~(KeyStates.Down | KeyStates.WentDown | KeyStates.Repeats);

    /// <summary>What changes the meaning of other keys stays.</summary>
    public void TakeKeyboard(Key except)
    {
        for (var key = Key.Space; key <= Key.PadEquals; key++)
        {
            if (key != except && key is < Key.F1 or > Key.F12)
                Take(key);
        }
        Typed.Clear();
    }

    public void Press(Key key) => Add(Kind.KeyDown, (int)key);

    /// <summary>The system repeats a held key.</summary>
    public void Repeat(Key key) => Add(Kind.KeyRepeat, (int)key);

    public void Release(Key key) => Add(Kind.KeyUp, (int)key);

    public void Type(ReadOnlySpan<char> text)
    {
        foreach (var sign in text.EnumerateRunes())
            Add(Kind.Text, sign.Value);
    }

    public void MoveMouse(Vector2 position) => Add(Kind.MouseMove, 0, position);

    /// <summary>The mouse is elsewhere without having been moved there, as after the window took hold of it.</summary>
    public void SetMouse(Vector2 position) => Add(Kind.MouseSet, 0, position);

    public void Scroll(Vector2 notches) => Add(Kind.Wheel, 0, notches);

    /// <summary>A finger other than the first, which is the mouse.</summary>
    public void TouchDown(int id, Vector2 position) => Add(Kind.FingerDown, id, position);

    public void TouchMove(int id, Vector2 position) => Add(Kind.FingerMove, id, position);

    public void TouchUp(int id) => Add(Kind.FingerUp, id);

    public void Tilt(GamePadAxis axis, float value) => Add(Kind.Axis, (int)axis, new Vector2(value, 0));

    public void Read()
    {
        Forget();
        if (held > 0 || Touches.Count > 0 || IsTilted || reports.Exists(static report => report.Kind != Kind.Axis))
            UsedAt = Time.UnscaledNow;
        var read = 0;
        while (read < reports.Count && TryApply(reports[read]))
            read++;
        reports.RemoveRange(0, read);
    }

    bool IsTilted => Axes.AsSpan(0, (int)GamePadAxis.LeftTrigger).ContainsAnyExceptInRange(-LeastTilt, LeastTilt);

    void Add(Kind kind, int code, Vector2 value = default) => reports.Add(new Report(kind, code, value));

    void Forget()
    {
        foreach (var key in changed)
            keys[(int)key] &= ~Changes;
        changed.Clear();
        Typed.Clear();
        MouseMovement = Wheel = Vector2.Zero;
        ForgetTouches();
    }

    /// <summary>False when the report would hide an earlier one of this frame.</summary>
    bool TryApply(in Report report)
    {
        switch (report.Kind)
        {
            case Kind.KeyDown or Kind.KeyUp:
                Hold((Key)report.Code, report.Kind == Kind.KeyDown);
                return TrySwitch((Key)report.Code, report.Kind == Kind.KeyDown);
            case Kind.KeyRepeat:
                Mark((Key)report.Code, KeyStates.Repeats);
                return true;
            case Kind.Text:
                Typed.Add(new KeyStroke(Key.None, new Rune(report.Code)));
                return true;
            case Kind.MouseMove:
                MouseMovement += report.Value - MousePosition;
                MousePosition = report.Value;
                MoveFinger(0, report.Value);
                return true;
            case Kind.MouseSet:
                MousePosition = report.Value;
                CarryFinger(0, report.Value);
                return true;
            case Kind.Wheel:
                Wheel += report.Value;
                return true;
            case Kind.FingerDown:
                return TryLay(report.Code, report.Value);
            case Kind.FingerMove:
                MoveFinger(report.Code, report.Value);
                return true;
            case Kind.FingerUp:
                return TryLift(report.Code);
            default:
                Axes[report.Code] = report.Value.X;
                return true;
        }
    }

    void Hold(Key key, bool isHeld)
    {
        if (Has(key, KeyStates.Held) == isHeld)
            return;
        keys[(int)key] ^= KeyStates.Held;
        held += isHeld ? 1 : -1;
    }

    bool TrySwitch(Key key, bool down)
    {
        // Somebody may have taken the button, but the finger still lies there.
        if (Has(key, KeyStates.Down) == down)
            return down || key != Key.MouseLeft || TryLift(0);
        if (Has(key, KeyStates.WentDown | KeyStates.WentUp))
            return false;
        keys[(int)key] ^= KeyStates.Down;
        Mark(key, down ? KeyStates.WentDown : KeyStates.WentUp);
        if (key == Key.MouseLeft)
            _ = down ? TryLay(0, MousePosition) : TryLift(0);
        return true;
    }

    void Mark(Key key, KeyStates state)
    {
        keys[(int)key] |= state;
        changed.Add(key);
        if (state != KeyStates.WentUp)
            Typed.Add(new KeyStroke(key));
    }

    // The fingers on the screen. The first one is the mouse's left button.

    void ForgetTouches()
    {
        for (var i = Touches.Count - 1; i >= 0; i--)
        {
            if (Touches[i].Phase == TouchPhase.Ended)
                Touches.RemoveAt(i);
            else
                Touches[i] = Touches[i] with { Phase = TouchPhase.Resting, Movement = Vector2.Zero };
        }
    }

    bool TryLay(int id, Vector2 position)
    {
        if (Find(id) >= 0)
            return Touches[Find(id)].Phase != TouchPhase.Ended;
        Touches.Add(new Touch(id, TouchPhase.Began, position, Vector2.Zero));
        return true;
    }

    void MoveFinger(int id, Vector2 position)
    {
        var index = Find(id);
        if (index < 0 || Touches[index].Phase == TouchPhase.Ended || Touches[index].Position == position)
            return;
        var touch = Touches[index];
        Touches[index] = touch with
        {
            Phase = touch.Phase == TouchPhase.Resting ? TouchPhase.Moved : touch.Phase,
            Position = position,
            Movement = touch.Movement + position - touch.Position,
        };
    }

    /// <summary>It is elsewhere as well, and hasn't moved there: the next movement counts from here.</summary>
    void CarryFinger(int id, Vector2 position)
    {
        var index = Find(id);
        if (index >= 0 && Touches[index].Phase != TouchPhase.Ended)
            Touches[index] = Touches[index] with { Position = position };
    }

    bool TryLift(int id)
    {
        var index = Find(id);
        if (index < 0)
            return true;
        if (Touches[index].Phase == TouchPhase.Began)
            return false;
        Touches[index] = Touches[index] with { Phase = TouchPhase.Ended };
        return true;
    }

    int Find(int id)
    {
        for (var i = 0; i < Touches.Count; i++)
        {
            if (Touches[i].Id == id)
                return i;
        }
        return -1;
    }
}
