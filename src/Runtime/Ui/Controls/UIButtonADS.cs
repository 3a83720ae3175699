namespace Fairground.Runtime;

/// <summary>Gives a reward for watching an advertisement, or for whatever else its action asks.</summary>
public sealed class UIButtonADS : UIButtonBase
{
    /// <summary>An amount is read at a glance, and lies over what the player does next.</summary>
    const float NoticeSeconds = 1.5f;

    ReferenceActionBase? referenceAction;
    float rewardMultiply = 1;

    public string ActionId { get; set; } = "actions.getfreepeoples";

    /// <summary>The key of the warning when there is nothing to watch; empty for none.</summary>
    public string StrKeyOnFail { get; set; } = "caption_ads_no_available";

    /// <summary>Congratulates in a window.</summary>
    public bool ShowWindow { get; set; } = true;

    public bool ShowNotification { get; set; } = true;

    /// <summary>While such an event is on, the reward is that many times as large.</summary>
    public List<GameEventProcessor> AdditionalBonus { get; } = [];

    protected override void OnStart() => referenceAction = ReferenceType.Actions.GetRef<ReferenceActionBase>(ActionId);

    public override void OnClick()
    {
        base.OnClick();
        if (referenceAction is not { } action || Payer is not { } payer)
            return;
        rewardMultiply = 1;
        foreach (var bonus in AdditionalBonus)
        {
            if (bonus.Check())
                rewardMultiply *= bonus.Reference!.Settings[SettingName.Count].Current;
        }
        var isPaid = action.Price.Pay(payer, OnPay);
        // What is taken from the player's own doesn't answer by itself. All else does so, and maybe much later.
        if (isPaid && action.Price is ReferencePriceResource)
            OnPay(true);
        // Who closes one before its end has seen that there is one.
        if (!isPaid && StrKeyOnFail.Length > 0)
            StaticType.UI.Reaction(Message.ShowWarning, StrKeyOnFail);
    }

    /// <summary>The advertisement was watched, or not.</summary>
    public void OnPay(bool result)
    {
        if (result && referenceAction is { } action && Payer is { } payer)
            Reward(action.Reward, payer);
    }

    void Reward(IPrice reward, IPayer payer)
    {
        if (rewardMultiply != 1)
        {
            reward = reward.Clone();
            reward.Amount *= rewardMultiply;
        }
        reward.Pay(payer);
        if (ShowWindow)
            StaticType.UI.Reaction(Message.RequestPage, Page.CongratulationUniversal, UI?.CurrentPage ?? Page.None, reward);
        if (ShowNotification)
            GameInformer?.Create(GameNotification.Base, 1, reward.Icon, NoticeOf(reward, payer), NoticeSeconds);
    }

    static string NoticeOf(IPrice reward, IPayer payer) =>
        reward.TextLeft.Length > 0 ? reward.TextLeft : $"+{reward.GetAmountString(payer)}";
}
