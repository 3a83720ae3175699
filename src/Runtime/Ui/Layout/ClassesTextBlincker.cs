namespace Fairground.Runtime;

/// <summary>Lets a label blink in red and white. No game uses it yet.</summary>
public sealed class ClassesTextBlincker : BehaviourBase
{
    const float Seconds = 0.4f;

    static readonly Color red = new(1, 0, 0);

    Routine? blinking;

    public Label? CaptionLabel { get; set; }

    protected override void OnEnable() => blinking = Run(Blink());

    protected override void OnDisable() => blinking?.Stop();

    IEnumerator<Wait> Blink()
    {
        while (true)
        {
            CaptionLabel?.Tint = CaptionLabel.Tint == red ? Color.White : red;
            yield return Wait.Seconds(Seconds);
        }
    }
}
