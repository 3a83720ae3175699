/*
 * Hangs short-lived bubbles over figures in the world. ShowEmotion reaches PanelEmotions.Reaction,
 * which creates a text or picture bubble and starts a routine that takes it away when its time is
 * up. ItemEmotion then moves its bubble in each update to where the followed figure appears on the
 * screen. Its two subclasses supply the camera and the content, and differ in what they do at the
 * window's edge and when the figure is gone.
 */
using System.Numerics;

namespace Fairground.Valdren;

/// <summary>Bubbles over those who have something to say.</summary>
public sealed class PanelEmotions : UIBase, ISubscriber
{
    /// <summary>
    /// Routine and bubble are kept as a pair, so that StopAll can end both. An entry leaves when
    /// its time is up, even if its bubble went earlier.
    /// </summary>
    readonly List<(Routine Routine, IUIItem Bubble)> open = [];

    /// <summary>In seconds, for whoever names no time.</summary>
    public float ShowTime { get; set; } = 2;

    [NotAuthored]
    public string Description { get => $"[PanelEmotions] {Name}"; set { } }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        // They belong to the world: cards lie over them.
        Object.MoveToBack();
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.ShowEmotion)
            return;
        // A true among the parameters means "take all away"; whatever else came with it is
        // ignored.
        if (parameters.Get<bool>())
        {
            StopAll();
            return;
        }
        var anchor = parameters.Get<Transform>();
        if (anchor is null)
            Log.Error("Error: Try to show emotion on Null parent transform!", this);
        // No time, or 0, means ShowTime; 0.5 stays 0.5.
        var seconds = parameters.Get<float>() is not 0 and var time ? time : ShowTime;
        // Text goes before a picture, and an empty text counts as none. With neither, no bubble
        // comes.
        var bubble = parameters.Str() is { Length: > 0 } text ? UIItemType.ItemTextEmotion.Create(Object, anchor, text)
            : parameters.Get<Picture>() is { } sprite ? UIItemType.ItemSpriteEmotion.Create(Object, anchor, sprite)
            : null;
        if (bubble is not null)
            open.Add((Run(Remove(bubble, seconds)), bubble));
    }

    // Nobody else would take the open ones away.
    void StopAll()
    {
        // Walks over a copy, so the list may change while bubbles are being destroyed.
        foreach (var (routine, bubble) in open.ToArray())
        {
            routine.Stop();
            bubble.Alive()?.DestroySelf();
        }
        open.Clear();
    }

    IEnumerator<Wait> Remove(IUIItem bubble, float seconds)
    {
        yield return Wait.Seconds(seconds);
        // A picture bubble may have destroyed itself already, when its figure vanished; Alive
        // passes over it.
        bubble.Alive()?.DestroySelf();
        open.RemoveAll(entry => entry.Bubble == bubble);
    }
}

/// <summary>A bubble that follows somebody over the screen.</summary>
public abstract class ItemEmotion : UIBase, IUIItem
{
    Transform? root;

    public Image? BubleImage { get; set; }

    public Picture? LeftBubleSprite { get; set; }

    public Picture? RightBubleSprite { get; set; }

    public Vector2 OffsetPosition { get; set; } = new(-60, -30);

    public abstract UIItemType ItemType { get; }

    /// <summary>Takes its side, what it shows and whom it follows.</summary>
    public void Initialize(params object?[] parameters)
    {
        root = parameters.Get<Transform>();
        // True puts it on the right. PanelEmotions hands over no bool, so its bubbles take the
        // left picture.
        BubleImage.Show(parameters.Get<bool>() ? RightBubleSprite : LeftBubleSprite);
        ShowContent(parameters);
    }

    public void DestroySelf() => Object.Destroy();

    private protected abstract void ShowContent(object?[] parameters);

    private protected abstract Camera? Camera { get; }

    /// <summary>Where it hangs, from the middle of the window, when that would be at this place.</summary>
    private protected virtual Vector2 Seen(Vector2 place, Vector2 window) => place;

    /// <summary>He is gone.</summary>
    private protected virtual void OnAlone() { }

    /// <summary>
    /// The viewport runs from 0 to 1, the anchored position from the parent's middle. With a parent
    /// 1000 wide, a figure at 0.75 gives 750 - 500 = 250, and the offset of -60 makes it 190. A
    /// figure that is switched off counts as gone, too.
    /// </summary>
    protected override void OnUpdate()
    {
        if (root.Alive() is not { Object.IsActive: true } followed)
            OnAlone();
        else if (Camera is { } camera && Object.Parent?.Rect is { } parent)
            Rect.AnchoredPosition = Seen(
                camera.ToViewport(followed.Position).AsVector2() * parent.Size - parent.Size / 2 + OffsetPosition, parent.Size);
    }
}

public sealed class ItemSpriteEmotion : ItemEmotion
{
    public Image? EmotionImage { get; set; }

    public Picture? DefaultEmotionSprite { get; set; }

    public override UIItemType ItemType => UIItemType.ItemSpriteEmotion;

    private protected override Camera? Camera => CameraController?.Camera;

    private protected override void ShowContent(object?[] parameters) =>
        EmotionImage?.Picture = parameters.Get<Picture>() ?? DefaultEmotionSprite;

    /// <summary>
    /// Goes at once with its figure. A text bubble has no such override: it stays where it last was
    /// until its time is up.
    /// </summary>
    private protected override void OnAlone() => DestroySelf();
}

public sealed class ItemTextEmotion : ItemEmotion
{
    public Label? EmotionTextPlacer { get; set; }

    public string DefaultEmotionTextKey { get; set; } = "";

    public override UIItemType ItemType => UIItemType.ItemTextEmotion;

    private protected override Camera? Camera => MainCamera?.Camera;

    /// <summary>Words are read whole, also when the speaker stands at the window's edge or behind it.</summary>
    private protected override Vector2 Seen(Vector2 place, Vector2 window)
    {
        // How far the middle may stray: in a window of 1000, a bubble of 300 gets (1000 - 300) / 2
        // - 16 = 334, so 450 becomes 334. A bubble wider than the window gets 0 and is centred; a
        // negative limit would make Math.Clamp throw. This counts on a pivot in the bubble's
        // middle.
        var most = Math.Max(0, (window.X - Rect.Width) / 2 - Margin);
        return place with { X = Math.Clamp(place.X, -most, most) };
    }

    const float Margin = 16;

    private protected override void ShowContent(object?[] parameters) =>
        EmotionTextPlacer?.ShowKey(parameters.Str() is { Length: > 0 } text ? text : DefaultEmotionTextKey);
}
