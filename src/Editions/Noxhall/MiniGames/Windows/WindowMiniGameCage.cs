/*
 * Plays a memory game in two timed phases. Begin draws the lit bolts and lays out the grid, and
 * the clock starts only when the face has opened. Play first shows the bolts, then hides them and
 * lets the player press. A wrong bolt, the last right one, a death or the end of the time leads to
 * Finish, which counts once. AfterHide puts everything back for the next game, however the window
 * was hidden.
 */
namespace Fairground.Noxhall;

/// <summary>The lock of a cage, for whoever sits in it: some bolts light up, and then he has to know which.</summary>
public sealed class WindowMiniGameCage : WindowMiniGame
{
    /// <summary>
    /// Counter 0 gives 12 bolts with 6 lit, Counter 2 gives 18 with 8 lit.
    /// </summary>
    const int Rows = 3, LeastColumns = 4, LeastLit = 6, Margin = 60;
    const float DefaultShow = 5, DefaultAction = 10, Pause = 0.2f;
    const string Frighten = "settings.frighten";

    /// <summary>
    /// The lit bolts that are still to be found; when it is empty, the game is won.
    /// </summary>
    readonly List<int> filled = [];
    readonly Rows<IUIItemView> items = new();
    readonly Action<int> onItemClick;
    bool input;
    IDamageProcessor? damageProcessor;

    public WindowMiniGameCage() => onItemClick = OnItemClick;

    public Image ProgressAction { get; set; } = null!;

    public Image ProgressShow { get; set; } = null!;

    /// <summary>Lies over the bolts while they are only to be looked at.</summary>
    public SceneObject Blocker { get; set; } = null!;

    public GridLayout ItemsRoot { get; set; } = null!;

    protected override Message ResultMessage => Message.MiniGameCage;

    /// <summary>
    /// Being frightened hides the window without Finish, so no result is sent from here.
    /// </summary>
    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.ToBattle)
            items.Clear();
        else if (message == Message.AbilityEffect && parameters.Str() == Frighten)
            Show(false);
    }

    protected override void Begin(object?[] parameters)
    {
        (input, Blocker.Active) = (false, true);
        damageProcessor = parameters.Get<IDamageProcessor>();
        damageProcessor?.OnDeathCompleteCallback += OnDeath;
        var columns = Counter + LeastColumns;
        var (cell, gap) = (ItemsRoot.CellSize.X, ItemsRoot.Spacing.X);
        ItemsRoot.Columns = columns;
        Panel.SizeDelta = Panel.SizeDelta with { X = gap * (columns - 1) + cell * columns + Margin };
        filled.Clear();
        filled.AddRange(Enumerable.Range(0, columns * Rows));
        // Starting from all bolts and taking some away at random means that none can be drawn
        // twice.
        while (filled.Count > Counter + LeastLit)
            filled.RemoveAt(Chance.Range(0, filled.Count));
        items.Fill(
            UIItemType.ItemMiniGameCage, ItemsRoot.Object, Enumerable.Range(0, columns * Rows),
            (bolt, _) => [bolt, onItemClick, filled.Contains(bolt)]);
    }

    protected override void Opened() => StartClock(Play());

    protected override void Leave(bool success)
    {
        (input, Blocker.Active) = (false, true);
        base.Leave(success);
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        input = false;
        items.ForEach(static item => item.View?.PlayAnimation(UIAnimationEvent.Actuate));
        ProgressAction.Object.Active = false;
        (ProgressShow.Object.Active, ProgressShow.FillAmount) = (true, 0);
        // Otherwise the death of an earlier processor could end a later game.
        damageProcessor?.OnDeathCompleteCallback -= OnDeath;
        damageProcessor = null;
    }

    void OnItemClick(int index)
    {
        // The row has given up its callback by now, so a press that came through too early would
        // leave this bolt dead for the game. Blocker covers the bolts during that time.
        if (!input)
            return;
        // False for a bolt that wasn't lit. A bolt already found can't come here again as a miss,
        // since a row answers only once.
        var isRight = filled.Remove(index);
        items[index].View?.PlayAnimation(isRight ? UIAnimationEvent.Select : UIAnimationEvent.Close);
        (isRight ? SoundSuccess : SoundFailure).Play(Transform, Transform.Position);
        if (!isRight || filled.Count == 0)
            Finish(isRight);
    }

    void OnDeath() => Finish(false);

    IEnumerator<Wait> Play()
    {
        // Duration 12, DeltaTime 3 and Counter 1 make 15 seconds: 5 to look and 10 to press. A
        // whole of 0 skips both loops and loses after the pause.
        var whole = SecondsOf(SettingName.Duration) + SecondsOf(SettingName.DeltaTime) * Counter;
        var (show, action) = Ability is null ? (DefaultShow, DefaultAction) : (whole / 3, whole * 2 / 3);
        for (var left = show; left > 0;)
        {
            yield return Wait.Frame;
            left -= Time.Delta;
            ProgressShow.FillAmount = (show - left) / show;
        }
        ViewPanel.PlayAnimation(UIAnimationEvent.Deselect);
        items.ForEach(static item => item.View?.PlayAnimation(UIAnimationEvent.Deselect));
        yield return Wait.Seconds(Pause);
        (input, Blocker.Active) = (true, false);
        (ProgressShow.Object.Active, ProgressShow.FillAmount, ProgressAction.Object.Active) = (false, 1, true);
        for (var left = action; left > 0;)
        {
            yield return Wait.Frame;
            left -= Time.Delta;
            ProgressAction.FillAmount = left / action;
        }
        // Reached only when the time has run out, because an earlier end stops this routine.
        Finish(false);
    }
}
