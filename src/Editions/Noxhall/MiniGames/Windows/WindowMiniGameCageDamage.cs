using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>
/// The hunter strikes on the way to the cage: of five signs on a ring one points where the arrow points. Each hit hurts, the first
/// miss ends it.
/// </summary>
public sealed class WindowMiniGameCageDamage : WindowManagedAction
{
    const int Directions = 8, DegreesEach = 45, Targets = 5, MostTurn = 90;
    const float Radius = 160;

    readonly float[] angles = new float[Targets];
    readonly Action<int> onItemClick;
    float panelRotation;

    public WindowMiniGameCageDamage() => onItemClick = OnItemClick;

    public RectTransform Panel { get; set; } = null!;

    public QeltView ViewPanel { get; set; } = null!;

    /// <summary>What it has done so far; stays when the game is over.</summary>
    public QeltView ViewResult { get; set; } = null!;

    /// <summary>Turns with each new round.</summary>
    public QeltView ViewItems { get; set; } = null!;

    public SceneObject ItemsRoot { get; set; } = null!;

    public RectTransform Arrow { get; set; } = null!;

    public Label Caption { get; set; } = null!;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!Interactive.IsAlive())
            return;
        Panel.Follow(Interactive!.Point.Position, Rect);
        ViewResult.Rect.AnchoredPosition = Panel.AnchoredPosition;
    }

    protected override void AfterShow(object?[] parameters)
    {
        Clear();
        Caption.Text = "";
        base.AfterShow(parameters);
        ViewPanel.PlayAnimation(UIAnimationEvent.Open);
        ViewResult.PlayAnimation(UIAnimationEvent.Open);
        Rebuild();
    }

    protected override void OnObjectStop(IManagedActionObject thing, IActor actor)
    {
        // What was left to be read goes with him.
        if (Stopped)
            CloseWindow();
        base.OnObjectStop(thing, actor);
    }

    protected override void OnTimeOut(IManagedActionObject thing, IActor actor)
    {
        (Interactive, Stopped) = (null, true);
        CloseWindow();
    }

    protected override void Success()
    {
        base.Success();
        Caption.Text = $"{MathF.Round(Setting(SettingName.Damage) * Successes * 100)}%";
        if (!Stopped)
            Rebuild();
    }

    protected override void Failure()
    {
        Stopped = true;
        if (Successes > 0)
            ViewPanel.PlayAnimation(UIAnimationEvent.Close);
        else
            CloseWindow();
        base.Failure();
    }

    protected override void CloseWindow()
    {
        Listen(Successes > 0 ? ViewResult : ViewPanel);
        ViewPanel.PlayAnimation(UIAnimationEvent.Close);
        ViewResult.PlayAnimation(UIAnimationEvent.Close);
    }

    void OnItemClick(int index)
    {
        if (Stopped)
            return;
        if (index == 0)
            Success();
        else
            Failure();
    }

    /// <summary>One more round. The first sign is the right one; the ring has been turned, so nobody can know its place.</summary>
    void Rebuild()
    {
        var directions = Enumerable.Range(0, Directions).ToList();
        var wanted = Chance.Range(0, Directions);
        var spin = Chance.Range(0, MostTurn) * (Chance.Range(0, 2) == 0 ? 1 : -1);
        panelRotation += spin;
        Arrow.LocalEulerAngles = new(0, 0, wanted * DegreesEach);
        ViewItems.GetSet(UIAnimationEvent.Custom1)?.SetValueForFirst(QeltAnimation.Type.Spin, new Vector4(0, 0, panelRotation, 0));
        ViewItems.PlayAnimation(UIAnimationEvent.Custom1);
        for (var i = 0; i < Targets; i++)
        {
            var direction = i == 0 ? wanted : directions.RandomElement();
            directions.Remove(direction);
            angles[i] = direction * DegreesEach;
        }
        Items.Fill(
            UIItemType.ItemMiniGameCageDamage, ItemsRoot, angles,
            (angle, index) => [index, onItemClick, angle - panelRotation, Setting(SettingName.Duration)]);
        foreach (var (index, item) in Items.Index())
        {
            var (up, across) = MathF.SinCos(index * MathF.Tau / Targets);
            item.Rect.AnchoredPosition = new Vector2(across, up) * Radius;
        }
    }

    void Listen(QeltView view)
    {
        ViewResult.OnAnimationCompleted.Remove(OnAnimationCompleted);
        ViewPanel.OnAnimationCompleted.Remove(OnAnimationCompleted);
        view.OnAnimationCompleted.Add(OnAnimationCompleted);
    }

    void OnAnimationCompleted(QeltView view, UIAnimationEvent completed)
    {
        if (completed != UIAnimationEvent.Close)
            return;
        view.OnAnimationCompleted.Remove(OnAnimationCompleted);
        Show(false);
    }

    // The base unit answers no ability: without one it hurts nobody.
    float Setting(SettingName name) => Ability?.Settings.ValueOf(name) ?? 0;
}
