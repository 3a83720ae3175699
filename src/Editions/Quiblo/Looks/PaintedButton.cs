namespace Fairground.Quiblo;

/// <summary>Wears the paint of the level that is shown, as the one main button of a screen does.</summary>
public sealed class PaintedButton : UIBase
{
    BoardCamera? board;
    Mood? mood;

    protected override void OnUpdate()
    {
        board = board.Alive() ?? Scenes.First<BoardCamera>();
        if (board is null || board.Mood == mood || Get<Box>() is not { } box)
            return;
        mood = board.Mood;
        box.Look = UiLook.Current.Raised(mood.Paint);
        Get<PressMotion>()?.Awake = box.Look;
        foreach (var label in Object.GetAllBelow<Label>())
            label.Look = label.Look! with { OutlineColor = mood.Paint.Lighter(-0.5f), ShadowColor = mood.Paint.Lighter(-0.5f) };
    }
}
