using System.Numerics;

namespace Fairground.Engine;

/// <summary>A line of text that the player writes. It hears the keys from a click on it to a click elsewhere.</summary>
[UpdateOrder(-2)] // What is typed neither closes a window nor moves a player.
public sealed class TextField : Control, IPointerDown, IBeginDrag, IDrag, IEndDrag
{
    const float BlinkSeconds = 0.5f;

    readonly TextEdit edit = new();
    string before = "";
    int pressFrame;
    double shownSince;

    public string Text
    {
        get => edit.Text;
        set
        {
            if (edit.Text == value)
                return;
            var old = edit.Text;
            edit.Set(value);
            Report(old);
        }
    }

    /// <summary>Characters that fit; 0 for no limit.</summary>
    public int Limit { get => edit.Limit; set => edit.Limit = value; }

    /// <summary>What the player types has no letters.</summary>
    public bool IsNumber { get => edit.IsNumber; set => edit.IsNumber = value; }

    /// <summary>Shows a dot for each character, and gives nothing to the clipboard.</summary>
    public bool IsPassword { get; set; }

    public SceneEvent<string> Changed { get; } = new();

    /// <summary>The player pressed Enter.</summary>
    public SceneEvent<string> Submitted { get; } = new();

    /// <summary>Shows the text. It begins at the left end of its parent, whose mask cuts off what is too long.</summary>
    public Label? Label { get; set; }

    /// <summary>Shown while there is no text.</summary>
    public SceneObject? Placeholder { get; set; }

    /// <summary>Below the label, whose height they share.</summary>
    public RectTransform? Caret { get; set; }

    /// <inheritdoc cref="Caret"/>
    public RectTransform? Selection { get; set; }

    public bool IsFocused { get; private set; }

    protected override void OnStart() => Show();

    protected override void OnDisable() => Unfocus();

    public void Focus()
    {
        if (IsFocused || !IsRunning || !Interactable)
            return;
        IsFocused = true;
        before = Text;
        edit.SelectAll();
        Show();
    }

    public void Unfocus()
    {
        if (!IsFocused)
            return;
        IsFocused = false;
        edit.Move(0, selects: false);
        Show();
    }

    protected internal override void OnUpdate()
    {
        if (!IsFocused)
            return;
        if (IsPressedElsewhere() || !this.IsInReach())
        {
            Unfocus();
            return;
        }
        var (text, caret, anchor) = (Text, edit.Caret, edit.Anchor);
        TextKeys.Read(edit, keepsSecret: IsPassword);
        if (text != Text)
            Report(text);
        else if (caret != edit.Caret || anchor != edit.Anchor)
            Show();
        ReadEnd();
        Input.TakeKeyboard();
        Blink();
    }

    void IPointerDown.OnPointerDown(PointerEvent pointer)
    {
        pressFrame = Time.Frame;
        if (IsFocused)
            PointAt(pointer, selects: false);
        else
            Focus();
    }

    void IBeginDrag.OnBeginDrag(PointerEvent pointer) { }

    void IDrag.OnDrag(PointerEvent pointer) => PointAt(pointer, selects: true);

    void IEndDrag.OnEndDrag(PointerEvent pointer) { }

    void PointAt(PointerEvent pointer, bool selects)
    {
        if (!IsFocused || Label is null)
            return;
        edit.Move(Label.IndexAt(pointer.In(Label.Rect)), selects);
        Show();
    }

    bool IsPressedElsewhere()
    {
        foreach (var touch in Input.Touches)
        {
            if (touch.Phase == TouchPhase.Began)
                return pressFrame != Time.Frame;
        }
        return false;
    }

    void ReadEnd()
    {
        if (Input.WentDown(Key.Escape))
        {
            Text = before;
            Unfocus();
        }
        else if (Input.WentDown(Key.Enter) || Input.WentDown(Key.PadEnter))
        {
            Unfocus();
            Submitted.Raise(this, Text);
        }
    }

    void Report(string old)
    {
        if (!IsReporting)
            return;
        Show();
        if (Text != old)
            Changed.Raise(this, Text);
    }

    void Show()
    {
        Placeholder?.Active = Text.Length == 0;
        if (Label is null)
            return;
        Label.Text = IsPassword ? new string('•', Text.Length) : Text;
        shownSince = Time.UnscaledNow;
        Place(Caret, Label.PlaceOf(edit.Caret), 0);
        Place(Selection, Label.PlaceOf(edit.Start), Label.PlaceOf(edit.End) - Label.PlaceOf(edit.Start));
        Selection?.Object.Active = IsFocused && edit.Start != edit.End;
        Blink();
        KeepCaretInView();
    }

    void Blink() =>
        Caret?.Object.Active = IsFocused && (Time.UnscaledNow - shownSince) % (2 * BlinkSeconds) < BlinkSeconds;

    void KeepCaretInView()
    {
        var room = Label!.Object.Parent?.Rect?.Width ?? 0;
        var caret = Label.PlaceOf(edit.Caret);
        // A centred text that is too long begins before its place.
        var shift = Math.Clamp(Label.Rect.AnchoredPosition.X, -caret, MathF.Max(-caret, MathF.Min(0, room - caret)));
        Label.Rect.AnchoredPosition = new Vector2(shift, Label.Rect.AnchoredPosition.Y);
    }

    static void Place(RectTransform? mark, float from, float width)
    {
        if (mark is null)
            return;
        mark.AnchoredPosition = new Vector2(from, mark.AnchoredPosition.Y);
        if (width > 0)
            mark.SizeDelta = new Vector2(width, mark.SizeDelta.Y);
    }
}
