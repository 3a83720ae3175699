namespace Fairground.Runtime;

/// <summary>Presses its button when nothing lies over it: whoever plays with the arrow keys needs no mouse.</summary>
public sealed class EnterKey : UIBase
{
    protected override void OnUpdate()
    {
        if (!Input.WentDown(Key.Enter) || Canvas.ElementAt(Canvas.ToWindow(Rect, Rect.Local.Center)) != Object)
            return;
        // The screen that follows has such a button as well.
        Input.Take(Key.Enter);
        Get<Button>()?.Click();
    }
}
