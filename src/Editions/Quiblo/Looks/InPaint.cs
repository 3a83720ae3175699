namespace Fairground.Quiblo;

/// <summary>Gives its particles the colour of the level's paint, lighter and darker.</summary>
public sealed class InPaint : Component
{
    readonly Color[] colors = new Color[3];
    BoardCamera? board;

    /// <summary>How far the tones lie apart.</summary>
    public float Share { get; set; } = 0.25f;

    protected override void OnEnable()
    {
        board ??= Scenes.First<BoardCamera>();
        if (board is null || Get<Particles>() is not { } particles)
            return;
        (colors[0], colors[1], colors[2]) = (board.Mood.Paint, board.Mood.Paint.Lighter(Share), board.Mood.Paint.Lighter(-Share / 2));
        particles.Colors = colors;
    }
}
