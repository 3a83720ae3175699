using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>
/// "You have got this": a picture, a title, a text, a tile for each reward and a button that takes them. A game gives
/// the plain window pages of its own, or wires the card to a window that it has written itself:
/// <code>
/// [Template("UI/Parts/Common/Prize")]
/// static SceneObject Prize() => CongratulationCards.Of(new WindowCongratulation { Pages = { Page.CongratulationRoulette } });
/// </code>
/// </summary>
public static class CongratulationCards
{
    /// <summary>More than that stand in further rows.</summary>
    const int TilesInRow = 3;

    /// <summary>Rays that turn slowly behind whatever is given.</summary>
    static readonly Picture rays = new Sketch()
        .Flat(string.Concat(Enumerable.Range(0, 12).Select(Ray)), 0xFFC531, 0.35f)
        .ToPicture("rays");

    static AnimatorStates Turning => new() { new AnimatorState("Turn").AtStart().Turn(new(0, 0, 360), 40, ease: Ease.Linear).Repeats() };

    [Template("UI/Parts/Common/Congratulation")]
    static SceneObject Usual() => Of(new WindowCongratulation { Pages = { Page.CongratulationUniversal } });

    [Template("UI/Parts/Common/NewFeature")]
    static SceneObject Feature() =>
        Of(new WindowCongratulation { Pages = { Page.CongratulationFeature }, UsualTitle = "congratulation_feature" }, "congratulation_on");

    /// <summary>The plain window, or one that derives from it.</summary>
    public static SceneObject Of(WindowCongratulation window, string button = "congratulation_collect")
    {
        var card = Of(out var parts, button);
        window.Parts = parts;
        return new() { window, card };
    }

    /// <summary>The card alone, for windows that fill its parts themselves. The button's press is theirs too.</summary>
    public static SceneObject Of(out CongratulationParts parts, string button = "congratulation_collect")
    {
        var stars = FlyingResources.Stars();
        var light = new SceneObject("Rays")
        {
            new Image { Picture = rays, KeepsShape = true },
            new Animator { States = Turning, IsUnscaled = true },
        }.Filling(-70);
        var show = new SceneObject("Show")
        {
            light,
            new SceneObject("Stars") { stars }.At(Spot.Middle),
            Picture(DailyPictures.Opened, 300).As(out Image picture).Filling(),
        }.Size(300, 300);
        var rewards = Grid(TilesInRow, 232, 264).Named("Rewards");
        var card = Card(840, 0,
            Title("").Named("Title").As(out Label title),
            Spacer(44),
            show,
            Spacer(24),
            Text("", 44).Named("Text").As(out Label text),
            rewards,
            MainButton(button, Icons.Check).Named("Collect").With(new EnterKey()).As(out Button collect));
        parts = new CongratulationParts { Title = title, Picture = picture, Text = text, Rewards = rewards, Collect = collect };
        return card.With(parts);
    }

    static string Ray(int number)
    {
        const float half = MathF.PI / 24;
        var angle = number * MathF.PI / 6;
        return FormattableString.Invariant(
            $"M50 50L{50 + 50 * MathF.Cos(angle - half):F2} {50 + 50 * MathF.Sin(angle - half):F2}")
            + FormattableString.Invariant($"L{50 + 50 * MathF.Cos(angle + half):F2} {50 + 50 * MathF.Sin(angle + half):F2}Z");
    }
}
