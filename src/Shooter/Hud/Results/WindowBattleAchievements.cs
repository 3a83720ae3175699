/*
 * Answers BattleAchieveRequest by writing what was done and its points, then running a fade over
 * the group's alpha. Reaction sets the labels and replaces a fade that still runs; Fade takes the
 * alpha up to 1, holds it there and takes it back to 0. OnStart keeps the group invisible until
 * the first request.
 */
namespace Fairground.Shooter;

/// <summary>Says for a moment what has earned points, and how many.</summary>
public sealed class WindowBattleAchievements : Window
{
    const float SecondsToCome = 1, SecondsToRead = 3, SecondsToGo = 3;

    Routine? fading;

    public Label? Action { get; set; }

    public Label? Points { get; set; }

    public CanvasGroup? Group { get; set; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message != Message.BattleAchieveRequest)
            return;
        Action?.ShowKey(parameters.Str());
        Points?.Text = $"+{parameters.Int()}";
        // Two fades at once would both write the alpha, so the old one has to end first.
        fading?.Stop();
        if (Object.IsActive)
            fading = Run(Fade());
    }

    protected override void OnStart()
    {
        base.OnStart();
        Group?.Alpha = 0;
    }

    IEnumerator<Wait> Fade()
    {
        try
        {
            for (var left = SecondsToCome; left > 0;)
            {
                left = MathF.Max(0, left - Time.Delta);
                // With a quarter of the second left the alpha is 0.75; holding left at 0 or above
                // makes the last step land on exactly 1.
                Group?.Alpha = 1 - left / SecondsToCome;
                yield return Wait.Frame;
            }
            yield return Wait.Seconds(SecondsToRead);
            for (var left = SecondsToGo; left > 0;)
            {
                left = MathF.Max(0, left - Time.Delta);
                Group?.Alpha = left / SecondsToGo;
                yield return Wait.Frame;
            }
        }
        finally
        {
            // Another page may have ended it halfway.
            Group?.Alpha = 0;
        }
    }
}
