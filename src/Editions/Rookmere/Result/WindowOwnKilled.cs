namespace Fairground.Rookmere;

/// <summary>The player is down: by whom, in which place, and what he has earned. For a film he gets up again.</summary>
public sealed class WindowOwnKilled : Window
{
    const string Placement = "revive_place";

    PlayerPellix? own;
    bool isOpen;

    // Nobody gets up again once the end has begun.
    static bool CanGetUp => !BattleRoyalSystem.Constricting && !FloodSystem.Constricting && GameFinishSystem.HasRival();

    public Label TopPositionText { get; set; } = null!;

    public Label KillerNickNameText { get; set; } = null!;

    public Label OwnNickNameText { get; set; } = null!;

    public Image DeathIcon { get; set; } = null!;

    public Label RewardAmountText { get; set; } = null!;

    public Label MoneyAmountText { get; set; } = null!;

    /// <summary>Tells whoever has earned none where money is.</summary>
    public SceneObject MoneyHint { get; set; } = null!;

    public Button OkButton { get; set; } = null!;

    public Button ReviveButton { get; set; } = null!;

    /// <summary>It confirms also when the back key closes it, but no sooner than the button: amid a fight that key means a pause.</summary>
    public override void Close(float timeout, params object?[] parameters)
    {
        if (!isOpen || !OkButton.Interactable)
            return;
        isOpen = false;
        LetChoose(false);
        GameComponent.OnGameEnd.Raise();
        own.Alive()?.Final(timeout: false);
        StaticType.UI.Reaction(Message.RequestPage, PageOnClose, true);
    }

    protected override void OnStart()
    {
        base.OnStart();
        OkButton.OnPress(() => Close(-1));
        ReviveButton.OnPress(AskForRevive);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!CanGetUp)
            EndOffer();
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        own = parameters.Get<PlayerPellix>();
        var killer = parameters.Get<PlayerPellix>(1);
        isOpen = true;
        this.ChooseCalmly(LetChoose);
        ReviveButton.Object.Active = CanGetUp;
        EnterPresses(CanGetUp ? ReviveButton : OkButton);
        Records.WinsContinuous.Data?.Set(0);
        MatchPay.Pay(own);
        Show(killer == own ? null : killer, parameters.Get<DamageConfig>());
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        isOpen = false;
    }

    void LetChoose(bool can) => OkButton.Interactable = ReviveButton.Interactable = can && isOpen;

    // However long he has thought about it. The button keeps its place: whoever just reaches for it would press the other one.
    void EndOffer()
    {
        ReviveButton.Interactable = false;
        EnterPresses(OkButton);
    }

    void EnterPresses(Button button)
    {
        OkButton.Get<EnterKey>()?.Enabled = button == OkButton;
        ReviveButton.Get<EnterKey>()?.Enabled = button == ReviveButton;
    }

    void Show(PlayerPellix? killer, DamageConfig? damageConfig)
    {
        KillerNickNameText.Object.Active = killer is not null;
        KillerNickNameText.Text = killer?.Nick ?? "";
        if (killer is not null)
            KillerNickNameText.Tint = killer.Color;
        OwnNickNameText.Text = own?.Nick ?? "";
        OwnNickNameText.Tint = own?.Color ?? Color.White;
        DeathIcon.Picture = damageConfig?.LogSprite is { } path ? Resources.Load<Picture>(path) : Signs.Skull;
        TopPositionText.Text = string.Format("result_place".Translate(), own?.Position ?? 0);
        MoneyAmountText.Text = $"+{GameComponent.MoneyBonus}";
        MoneyHint.Active = GameComponent.MoneyBonus == 0;
        RewardAmountText.Text = $"+{MatchPay.ExperienceOf(own)}";
    }

    void AskForRevive()
    {
        if (!GameComponent.isVideoAvailable || !ReviveButton.Interactable || !CanGetUp)
            return;
        LetChoose(false);
        GameComponent.OnVideoRewarded.Raise(Placement, AfterFilm);
    }

    void AfterFilm(bool result)
    {
        LetChoose(true);
        // The last rivals may have beaten each other meanwhile.
        if (!result || !isOpen)
            return;
        Hide();
        GameComponent.OnGameRevive.Raise();
        StaticType.UI.Reaction(Message.Respawn);
    }
}
