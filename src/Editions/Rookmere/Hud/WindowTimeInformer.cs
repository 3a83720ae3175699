/*
 * Shows one translated line, with a sound if asked, and closes after some seconds. Reaction
 * answers a SetPage message that names one of its pages; AfterShow fills the line too, but plays
 * nothing.
 */
namespace Fairground.Rookmere;

/// <summary>One line that goes by itself.</summary>
public sealed class WindowTimeInformer : Window
{
    public Label InformerText { get; set; } = null!;

    /// <summary>Seconds.</summary>
    public int ShowTimeByDefault { get; set; } = 2;

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message != Message.SetPage || !Pages.Contains(parameters.Get<Page>()))
            return;
        // The first whole number is the seconds and the second the sound: 3 and 7 play sound 7 and
        // close after 3 seconds. With fewer than two the -1 keeps it silent, while 0 is a valid
        // sound.
        if (parameters.OfType<int>().Skip(1).DefaultIfEmpty(-1).First() is var sound and >= 0)
            Sounds?.Play(sound, Transform.Position);
        Show(parameters);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        Show(parameters);
    }

    void Show(object?[] parameters)
    {
        InformerText.Text = (parameters.Str() ?? "").Translate();
        // Without a colour it keeps its own.
        if (parameters.OfType<Color>().FirstOrDefault() is { A: > 0 } color)
            InformerText.Tint = color;
        Close(parameters.Get<int>() is > 0 and var seconds ? seconds : ShowTimeByDefault);
    }
}
