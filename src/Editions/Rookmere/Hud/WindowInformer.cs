/*
 * Shows two lines when a SetPage message names one of its pages, then closes after some seconds.
 * What the parameters hold decides the form: with a group among them, ShowDeath words a killing;
 * without one, the strings, colour and flag given are shown as they are. Both ways end in Write,
 * which translates and hides empty lines.
 */
namespace Fairground.Rookmere;

/// <summary>Two lines that go by themselves: who has killed whom, or anything else. No game uses it yet.</summary>
public sealed class WindowInformer : Window
{
    static readonly Color red = Color.Hex(0xFF4A4A);

    public SceneObject InformerIcon { get; set; } = null!;

    public Label InformerTopText { get; set; } = null!;

    public Label InformerBottomText { get; set; } = null!;

    /// <inheritdoc cref="WindowTimeInformer.ShowTimeByDefault"/>
    public int ShowTimeByDefault { get; set; } = 2;

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.SetPage && Pages.Contains(parameters.Get<Page>()))
            Show(parameters);
    }

    void Show(object?[] parameters)
    {
        // Order matters: the first group is the victim and the second the killer.
        var (victim, killer) = (parameters.Get<PlayerPellix>(), parameters.Get<PlayerPellix>(1));
        if (victim is null)
        {
            Write(InformerTopText, parameters.Str(), Color.White);
            // A missing colour comes out as the default with A of 0, so it turns white, as does a
            // fully transparent one.
            Write(
                InformerBottomText,
                parameters.Get<string>(1),
                parameters.OfType<Color>().FirstOrDefault() is { A: > 0 } color ? color : Color.White);
            InformerIcon.Active = parameters.Get<bool>();
        }
        else
        {
            ShowDeath(victim, killer);
        }
        // A missing, zero or negative number falls back to the default: 5 closes after 5 seconds,
        // 0 after ShowTimeByDefault.
        Close(parameters.Get<int>() is > 0 and var seconds ? seconds : ShowTimeByDefault);
    }

    void ShowDeath(PlayerPellix victim, PlayerPellix? killer)
    {
        // Hidden only when the player's own group died with no killer.
        InformerIcon.Active = killer is not null || !victim.IsMine;
        if (killer is null && victim.IsMine)
        {
            Write(InformerTopText, "caption_killed", red);
            Write(InformerBottomText, null, red);
            return;
        }
        // A null killer gets this far only with somebody else's group as victim, and is worded
        // like the player's own kill. For other killers the caption is translated before it is
        // joined to the name, as the joined text is no key.
        if (killer is null or { IsMine: true })
            Write(InformerTopText, "caption_you_kill", Color.White);
        else
            Write(InformerTopText, $"{killer.Nick} {"caption_kill_to".Translate()}", killer.Color);
        Write(InformerBottomText, victim.IsMine ? "caption_you" : victim.Nick, victim.IsMine ? red : victim.Color);
    }

    static void Write(Label label, string? text, Color color)
    {
        // Null or empty text hides the line, which is how a death without a killer shows only the
        // upper one.
        label.Object.Active = !string.IsNullOrEmpty(text);
        label.Text = (text ?? "").Translate();
        label.Tint = color;
    }
}
