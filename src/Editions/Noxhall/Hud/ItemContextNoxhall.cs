/*
 * Ties a button on the screen to one thing in the world and lets the events of that thing drive
 * it. Initialize drops any former thing, stores the new one and binds to it; Release takes the
 * same handlers off again. In between, the events set visibility, pictures, caption, progress and
 * the small game's countdown, while OnLateUpdate keeps a shown button beside its thing. A click
 * goes back to the thing through OnClick. The stored chance decides whether the caption is the
 * plain action or a percentage.
 */
using System.Globalization;
using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>The button beside a thing: what can be done there, how far it is, and how likely it ends well.</summary>
public sealed class ItemContextNoxhall : UIBase, IUIItem
{
    const string Disabled = "_disabled", Folder = "UI/Icons/Actions/";

    /// <summary>So far below the thing's point it hangs.</summary>
    const float Drop = 148;

    /// <summary>And so far beside it, where the player isn't: it would hide him.</summary>
    public const float Aside = 170;

    /// <summary>
    /// Within this sideways distance of the player the button keeps the side it has, so small steps
    /// don't make it jump to and fro.
    /// </summary>
    const float Clear = 30;

    IContextObject? context;
    /// <summary>
    /// Last known size of the parent, kept for frames in which the parent has no rectangle to ask.
    /// </summary>
    Vector2 area;
    /// <summary>
    /// A fraction, 0.5 for 50%; at 0 or below no chance is written when use starts or stops.
    /// </summary>
    float chance;
    Routine? miniGameRoutine;

    /// <summary>The ring: its picture is the border, its filling how much is done.</summary>
    public Image FillingImage { get; set; } = null!;

    public Image BgImage { get; set; } = null!;

    public Image Icon { get; set; } = null!;

    public Label Caption { get; set; } = null!;

    /// <summary>Stands before a chance, and says of what.</summary>
    public Label? Deed { get; set; }

    /// <summary>Makes room for the caption, and is switched on and off with it.</summary>
    public Label CaptionSize { get; set; } = null!;

    public Image? MiniGameIcon { get; set; }

    /// <summary>Empties while a small game is on.</summary>
    public Image? MiniGameCircle { get; set; }

    public Image? MiniGameBgr { get; set; }

    public Button ActivateButton { get; set; } = null!;

    public CanvasGroup? Alpha { get; set; }

    public QeltView? MiniGameView { get; set; }

    public Color MiniGameActive { get; set; } = Color.White;

    public Color MiniGameInactive { get; set; } = Color.White;

    /// <summary>0: icon and border tell whether it can be pressed; 1: the icon fills up itself; 2: the background tells it too.</summary>
    public int Mode { get; set; } = 2;

    public int ID { get; set; }

    public UIItemType ItemType => UIItemType.ItemContext;

    /// <summary>The thing is within the player's reach.</summary>
    bool IsShown { get; set; }

    /// <summary>Strokes of the pump add up to 89.99996 where everybody reads 90.</summary>
    float ChancePercent => MathF.Round(chance * 100, 1);

    public void Initialize(object?[] parameters)
    {
        Release();
        context = parameters.Get<IContextObject>();
        area = Object.Parent?.Rect?.Size ?? default;
        if (context is not null)
            Bind(context);
        ActivateButton.Interactable = false;
    }

    public void DestroySelf() => Object.Destroy();

    /// <summary>
    /// Looks the thing up at each click, so the one listener also serves a thing bound later and
    /// does nothing once it is gone.
    /// </summary>
    protected override void OnStart() => Listen(ActivateButton.Clicked, () => context.Alive()?.OnClick());

    protected override void OnLateUpdate()
    {
        if (!IsShown || context.Alive() is not { } thing || MainCamera is not { } view)
            return;
        area = Object.Parent?.Rect?.Size ?? area;
        // The projected point is scaled by the parent's size, which gives a position in the
        // parent's own units.
        var place = thing.Point.Position.From3DToUI(view) * area;
        Rect.AnchoredPosition = place - new Vector2(0, Drop);
        // Positive when the player is to the right of the thing. With the player at 500 and the
        // thing at 400 it is 100, beyond Clear, so the button goes to -170 on the left. Without a
        // player, 0 stands in for his position.
        var away = (GameManager?.Current?.Transform.Position.From3DToUI(view).X * area.X ?? 0) - place.X;
        var button = ActivateButton.Object.Rect!;
        if (MathF.Abs(away) > Clear)
            button.AnchoredPosition = button.AnchoredPosition with { X = away > 0 ? -Aside : Aside };
    }

    protected override void OnDestroy() => Release();

    /// <summary>
    /// The context field must be set before this, because OnInteractable reads the thing from there
    /// and not from the parameter.
    /// </summary>
    void Bind(IContextObject thing)
    {
        thing.OnSetVisible += OnSetVisible;
        thing.OnInteractable += OnInteractable;
        thing.OnProcessorMiniGameInteract += OnMiniGameInteract;
        thing.OnProcessorMiniGameInterval += OnMiniGameInterval;
        thing.OnStartInteract += OnStartInteract;
        thing.OnStopInteract += OnStopInteract;
        thing.OnChanceChange += OnChanceChange;
        (thing as IUpdateObject)?.OnUpdate += OnFill;
        (thing as IDestroyObject)?.OnDestroyObject += DestroySelf;
        Alpha?.LetsPointerThrough = true;
        Alpha?.Alpha = thing.HideOnStart ? 0 : 1;
        Object.Name = thing.Name;
        Say(thing.TextKey.Translate());
        OnInteractable(false);
    }

    /// <summary>
    /// Has to mirror Bind handler for handler. Clearing the field makes a second call harmless, and
    /// it comes last because the handlers count on a context while they are subscribed.
    /// </summary>
    void Release()
    {
        if (context is not { } thing)
            return;
        thing.OnSetVisible -= OnSetVisible;
        thing.OnInteractable -= OnInteractable;
        thing.OnProcessorMiniGameInteract -= OnMiniGameInteract;
        thing.OnProcessorMiniGameInterval -= OnMiniGameInterval;
        thing.OnStartInteract -= OnStartInteract;
        thing.OnStopInteract -= OnStopInteract;
        thing.OnChanceChange -= OnChanceChange;
        (thing as IUpdateObject)?.OnUpdate -= OnFill;
        (thing as IDestroyObject)?.OnDestroyObject -= DestroySelf;
        context = null;
    }

    void OnSetVisible(bool isShown)
    {
        IsShown = isShown;
        Alpha?.LetsPointerThrough = !isShown;
        Alpha?.Alpha = isShown ? 1 : 0;
        // Only without a chance is the plain action written again; otherwise the percentage that
        // stands there would be lost.
        if (isShown && chance <= 0)
            Say(context!.TextKey.Translate());
    }

    void OnInteractable(bool isOn)
    {
        ActivateButton.Interactable = isOn;
        // Here the thing's icon lies in the filling image, over its "_back" picture, so OnFill
        // fills the icon itself. Both states look alike, and border and background are left alone.
        if (Mode == 1)
        {
            Icon.Show($"{context!.Icon}_back");
            FillingImage.Show(context.Icon);
            return;
        }
        Icon.Show(isOn ? context!.Icon : context!.Icon + Disabled);
        FillingImage.Show(isOn ? context.IconBorder : $"{Folder}icon_action_border{Disabled}");
        if (Mode == 2)
            BgImage.Show(isOn ? context.IconBG : $"{Folder}icon_action_bg{Disabled}");
    }

    void OnFill(float part) => FillingImage.FillAmount = part;

    /// <summary>
    /// Rounds to whole percent: 0.256 reads 26%.
    /// </summary>
    void OnChanceChange(float value)
    {
        chance = value;
        SayChance($"{(int)MathF.Round(value * 100)}%");
    }

    void OnStartInteract(IActor? actor)
    {
        // The thing reports whoever uses it, but only the player's own use may change his caption.
        if (actor is not { IsMine: true })
            return;
        var deed = context!.TextKey.Translate();
        Say(deed);
        // The cast cuts decimals off, so ChancePercent has to round first: 0.8999996 gives 90
        // here, where a bare cast would give 89.
        if (chance > 0)
            Caption.Text = $"{deed}   {(int)ChancePercent}%";
    }

    void OnStopInteract(IActor? actor)
    {
        if (actor is not { IsMine: true })
            return;
        MiniGameBgr?.Object.Active = false;
        // One decimal is kept here, with a point in every language: 0.256 reads 25.6%.
        if (chance > 0)
            SayChance(string.Create(CultureInfo.InvariantCulture, $"{ChancePercent}%"));
    }

    void OnMiniGameInterval(IActor actor, bool active, float time)
    {
        MiniGameIcon?.Tint = active ? MiniGameActive : MiniGameInactive;
        MiniGameCircle?.Object.Active = active && actor.IsMine;
        MiniGameBgr?.Object.Active = actor.IsMine;
        if (!active)
            return;
        // A countdown still running would write to the same circle as the new one.
        miniGameRoutine?.Stop();
        miniGameRoutine = Run(MiniGame(time));
    }

    IEnumerator<Wait> MiniGame(float time)
    {
        // A time of 0 never enters the loop, so nothing is divided by it. With a time of 2, the
        // circle is at 0.75 after half a second.
        for (var left = time; left > 0;)
        {
            left -= Time.Delta;
            MiniGameCircle?.FillAmount = left / time;
            yield return Wait.Frame;
        }
    }

    void OnMiniGameInteract(bool success) =>
        MiniGameView?.PlayAnimation(success ? UIAnimationEvent.Select : UIAnimationEvent.Deselect);

    void Say(string text)
    {
        // Both labels need the same text, or the room made would not fit the caption.
        Caption.Text = CaptionSize.Text = text;
        CaptionSize.Object.Active = text.Length > 0;
        Deed?.Object.Active = false;
    }

    void SayChance(string text)
    {
        // Comes first because Say hides Deed, which is shown again below.
        Say(text);
        Deed?.Text = $"{context!.TextKey.Translate()},";
        Deed?.Object.Active = true;
    }
}
