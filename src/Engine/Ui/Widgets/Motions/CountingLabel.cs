namespace Fairground.Engine;

/// <summary>Writes a number into the label of its object, and counts up or down when it changes.</summary>
public sealed class CountingLabel : Component
{
    const float Haste = 8;

    readonly Func<string> text;
    Label label = null!;
    double shown;
    double written = double.NaN;

    public double Value { get; set; }

    /// <summary>How the number is written; whole and in groups of three digits where nothing else is said.</summary>
    public Func<double, string>? Format { get; set; }

    public CountingLabel() => text = () => Format?.Invoke(written) ?? UiTexts.Write(Math.Round(written));

    protected internal override bool NeedsRect => true;

    /// <summary>Shows a number at once: it is no change.</summary>
    public void Show(double value)
    {
        shown = Value = value;
        if (IsRunning)
            Write(value);
    }

    protected override void OnWake() => label = Get<Label>()!;

    protected override void OnEnable() => Write(shown = Value);

    protected internal override void OnUpdate()
    {
        if (shown == Value)
            return;
        shown = Value + (shown - Value) * Math.Exp(-Haste * Time.UnscaledDelta);
        // The last stretch would take longest and nobody sees it.
        if (Math.Abs(shown - Value) < Math.Max(0.5, Math.Abs(Value) * 0.0005))
            shown = Value;
        Write(shown);
    }

    void Write(double value)
    {
        if (value == written)
            return;
        written = value;
        label.Says(text);
    }
}
