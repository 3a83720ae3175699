namespace Fairground.Rookmere;

/// <summary>The player is down: by whom, in which place, and what he has earned. For a film he gets up again.</summary>
public sealed class WindowOwnKilled : Window
{
    const string Placement = "revive_place";

    PlayerPellix? own;
    MatchPay? pay;
    bool isOpen;

    public Label TopPositionText { get; set; } = null!;

    public Label KillerNickNameText { get; set; } = null!;

    public Label OwnNickNameText { get; set; } = null!;

    public Image DeathIcon { get; set; } = null!;

    public Label RewardAmountText { get; set; } = null!;

    public Label MoneyAmountText { get; set; } = null!;

    public Button OkButton { get; set; } = null!;

    public Button ReviveButton { get; set; } = null!;

    /// <summary>It confirms also when the back key closes it.</summary>
    public override void Close(float timeout, params object?[] parameters)
    {
        if (pay is not { IsPaid: false })
            return;
        OkButton.Interactable = ReviveButton.Interactable = false;
        GameComponent.OnGameEnd.Raise();
        pay.Pay(1);
        own.Alive()?.Final(timeout: false);
        StaticType.UI.Reaction(Message.RequestPage, PageOnClose, true);
    }

    protected override void OnStart()
    {
        base.OnStart();
        Listen(Game.PauseChanged, PayAhead);
        OkButton.OnPress(() => Close(-1));
        ReviveButton.OnPress(AskForRevive);
    }

    void PayAhead(bool isPaused)
    {
        if (isPaused && isOpen)
            pay?.PayAhead();
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        own = parameters.Get<PlayerPellix>();
        var killer = parameters.Get<PlayerPellix>(1);
        (pay, isOpen) = (new MatchPay(own), true);
        OkButton.Interactable = ReviveButton.Interactable = true;
        // Nobody gets up again once the end has begun.
        ReviveButton.Object.Active = !BattleRoyalSystem.Constricting && !FloodSystem.Constricting;
        OkButton.Get<EnterKey>()?.Enabled = !ReviveButton.Object.Active;
        Records.WinsContinuous.Data?.Set(0);
        Records.Battles.Data?.Increment(1);
        Show(killer == own ? null : killer, parameters.Get<DamageConfig>());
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
        MoneyAmountText.Text = $"+{pay!.Money}";
        RewardAmountText.Text = pay.Experience;
    }

    void AskForRevive()
    {
        if (!GameComponent.isVideoAvailable || !ReviveButton.Interactable)
            return;
        OkButton.Interactable = ReviveButton.Interactable = false;
        GameComponent.OnVideoRewarded.Raise(Placement, AfterFilm);
    }

    void AfterFilm(bool result)
    {
        OkButton.Interactable = ReviveButton.Interactable = true;
        if (!result)
            return;
        isOpen = false;
        pay?.GoOn();
        Hide();
        GameComponent.OnGameRevive.Raise();
        StaticType.UI.Reaction(Message.Respawn);
    }
}
