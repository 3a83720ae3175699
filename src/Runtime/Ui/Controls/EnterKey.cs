namespace Fairground.Runtime;

/// <summary>Presses its button when nothing lies over it: whoever plays with the arrow keys needs no mouse.</summary>
public sealed class EnterKey : UIBase
{
    int shownIn;

    /// <summary>Any of them.</summary>
    public List<Key> Keys { get; } = [Key.Enter];

    protected override void OnEnable()
    {
        base.OnEnable();
        shownIn = Time.Frame;
    }

    protected override void OnUpdate()
    {
        // The key that has just opened the window doesn't close it at once.
        if (Time.Frame == shownIn)
            return;
        foreach (var key in Keys)
        {
            if (!this.Hears(key))
                continue;
            // The screen that follows has such a button as well.
            Input.Take(key);
            Get<Button>()?.Click();
            return;
        }
    }
}
