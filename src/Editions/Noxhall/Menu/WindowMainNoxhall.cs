namespace Fairground.Noxhall;

/// <summary>Two large buttons: on which side will the player be tonight?</summary>
public sealed class WindowMainNoxhall : Window
{
    bool isKiller;

    public Button ToBattleKillerButton { get; set; } = null!;

    public Button ToBattleSurvivorButton { get; set; } = null!;

    public Button ExitButton { get; set; } = null!;

    public QeltView KillerBtnView { get; set; } = null!;

    public QeltView SurvivorBtnView { get; set; } = null!;

    protected override void OnStart()
    {
        base.OnStart();
        Chooses(ToBattleKillerButton, true);
        Chooses(ToBattleSurvivorButton, false);
        ExitButton.Opens(Page.ApplyExit);
        (KillerBtnView.Index, SurvivorBtnView.Index) = (0, 1);
        // It is there from the beginning, and opens as if it had just come.
        Show(false);
        Show(true);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        KillerBtnView.PlayAnimation(UIAnimationEvent.Open);
        SurvivorBtnView.PlayAnimation(UIAnimationEvent.Open);
        StaticType.UI.Reaction(Message.ColorSchemeChange, true);
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        KillerBtnView.PlayAnimation(UIAnimationEvent.Close);
        SurvivorBtnView.PlayAnimation(UIAnimationEvent.Close);
    }

    // Of two quick presses the last one counts.
    void Chooses(Button button, bool killer) => button.Clicked.Add(() =>
    {
        isKiller = killer;
        button.Transform.TweenScale(OnBattleClick);
    });

    void OnBattleClick()
    {
        Records.Units.Data?.Team = isKiller ? 1 : 0;
        StaticType.UI.Reaction(Message.RequestPage, Page.UnitInfo, Page.Base);
    }
}
