namespace Fairground.Engine;

/// <summary>The window around a card. It hears when the card has arrived and when it has gone.</summary>
public interface ICardOwner
{
    void AnimationOpen();

    void AnimationClose();
}

/// <summary>How cards come and go: quickly enough that nobody waits for them.</summary>
static class CardMotion
{
    /// <summary>A card that goes at once, as one that its window hides at the start, is not heard.</summary>
    const float SoundAfter = 0.01f;

    /// <summary>Opens by itself whenever it appears, and again or the other way by the triggers "Open" and "Close".</summary>
    public static AnimatorStates States => new()
    {
        new AnimatorState("Open").AtStart()
            .Fade(1, 0.12f, from: 0)
            .Scale(1, 0.22f, from: 0.8f, Ease.OutBack, part: "Panel")
            .Calls(static card => FadeOut(card, false), 0)
            .Calls(static card => UiSounds.Play(card.Get<CardSounds>()?.Opening), SoundAfter)
            .Calls(static card => card.GetAbove<ICardOwner>()?.AnimationOpen()),
        new AnimatorState("Close")
            .Fade(0, 0.14f)
            .Scale(0.88f, 0.14f, ease: Ease.InQuad, part: "Panel")
            .Calls(static card => FadeOut(card, true), 0)
            .Calls(static card => UiSounds.Play(card.Get<CardSounds>()?.Closing), SoundAfter)
            .Calls(static card => card.GetAbove<ICardOwner>()?.AnimationClose()),
    };

    // A second click on a button whose window closes already would do everything twice. It ends at what dims the game.
    static void FadeOut(Animator card, bool isGoing) => card.Object.Child("Frame")!.Get<CanvasGroup>()!.IsFadingOut = isGoing;
}
