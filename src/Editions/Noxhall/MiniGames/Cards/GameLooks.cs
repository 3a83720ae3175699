using static Fairground.Runtime.UIAnimationEvent;

namespace Fairground.Noxhall;

/// <summary>Plates as blue as the night, over a match that goes on.</summary>
static class GameLooks
{
    public static readonly Color Blue = Color.Hex(0x3A4A80), Deep = Color.Hex(0x1B2547), Green = Color.Hex(0x5AE085), Chalk = Color.White;

    public static BoxLook Plate => new(Color.Hex(0x2C3968, 0.94f), Color.Hex(0x1A2344, 0.94f))
    {
        Radius = 36,
        Border = 4,
        BorderColor = Color.Hex(0x4C63A8),
        Shadow = 18,
    };

    public static BoxLook Disc => Plate with { Radius = 999 };

    public static BoxLook Key(Color color) => new(color.Lighter(0.16f), color) { Radius = 24, Lip = 9, Shadow = 8 };

    /// <summary>How a plate comes and goes; what is lost shakes first.</summary>
    public static QeltView Panel(params QeltAnimation[] more)
    {
        var view = new QeltView
        {
            Superposition = Superposition.Break,
            Sets =
            {
                new QeltAnimation(Open).Fade(1, 0.1f, from: 0).Scale(1, 0.22f, from: 0.7f, ease: Ease.OutBack),
                new QeltAnimation(Close).Fade(0, 0.2f).Scale(0.8f, 0.2f),
                new QeltAnimation(Kill).Turn(7, 0.06f).Turn(-7, 0.08f).Turn(0, 0.06f).Fade(0, 0.25f, delay: 0.15f),
                new QeltAnimation(Select).Scale(1.08f, 0.08f).Scale(1, 0.1f),
            },
        };
        view.Sets.AddRange(more);
        return view;
    }

    /// <summary>How a key answers: right, wrong, and as it was.</summary>
    public static QeltView Item() => new()
    {
        Superposition = Superposition.Break,
        Sets =
        {
            new QeltAnimation(Open).Fade(1, 0.1f).Scale(1, 0.15f, from: 0.6f, ease: Ease.OutBack),
            new QeltAnimation(Click).Scale(0.9f, 0.05f).Scale(1, 0.08f),
            new QeltAnimation(Select).Scale(1.12f, 0.07f).Scale(0.9f, 0.12f).Fade(0.35f, 0.15f),
            new QeltAnimation(Close).Turn(9, 0.05f).Turn(-9, 0.07f).Turn(0, 0.05f).Fade(0.35f, 0.15f),
            new QeltAnimation(Actuate).Fade(1, 0.01f).Scale(1, 0.01f),
        },
    };

    /// <summary>The pages of a match on which small games lie: its signs stay below them.</summary>
    public static Page[] Pages =>
    [
        Page.MiniGameCage, Page.MiniGameInspiration, Page.MiniGameNumbers, Page.MiniGameCageDamage, Page.MiniGamePursuit, Page.MiniGameBoat,
        Page.MiniGameCageUpgrade, Page.EscapeChance,
    ];
}
