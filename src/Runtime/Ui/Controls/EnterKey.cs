namespace Fairground.Runtime;

/// <summary>Presses its button when nothing lies over it: whoever plays with the arrow keys needs no mouse.</summary>
public sealed class EnterKey : UIBase
{
    /// <summary>Any of them.</summary>
    public List<Key> Keys { get; } = [Key.Enter];

    protected override void OnUpdate()
    {
        foreach (var key in Keys)
        {
            if (!Input.WentDown(key) || Canvas.ElementAt(Canvas.ToWindow(Rect, Rect.Local.Center)) != Object)
                continue;
            // The screen that follows has such a button as well.
            Input.Take(key);
            Get<Button>()?.Click();
            return;
        }
    }
}
