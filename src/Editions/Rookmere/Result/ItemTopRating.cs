/*
 * Fills one row of the result list from a player: place, colour, nickname, kills, points and
 * money. The player's own row gets another look and is remembered in isMine, so that ShowOwnMoney
 * can change its sum later.
 */
namespace Fairground.Rookmere;

/// <summary>A row of the list at the end of a match.</summary>
public sealed class ItemTopRating : UIBase, IUIItem
{
    static readonly Color[] medals = [Color.Hex(0xEBBE14), Color.Hex(0xA0DCE1), Color.Hex(0xCD7332)];

    bool isMine;

    public Label PositionTopText { get; set; } = null!;

    public Image TeamColor { get; set; } = null!;

    public Label NicknameText { get; set; } = null!;

    public Label KillsAmountText { get; set; } = null!;

    /// <summary>The points that his place has earned him.</summary>
    public Label RewardAmountText { get; set; } = null!;

    public Label MoneyAmountText { get; set; } = null!;

    public Box Back { get; set; } = null!;

    public BoxLook OwnLook { get; set; } = null!;

    public UIItemType ItemType => UIItemType.ItemTopRating;

    public void Initialize(object?[] parameters)
    {
        if (parameters.Get<PlayerPellix>() is not { } player)
            return;
        // A place above 0 in the request goes before the player's own Position.
        var place = parameters.Get<int>() is > 0 and var given ? given : player.Position;
        PositionTopText.Text = $"{place}";
        // Place 1 takes index 0. From place 4 on the default colour comes back, whose A is not
        // above 0, so the number keeps its usual look.
        if (medals.ElementAtOrDefault(place - 1) is { A: > 0 } medal)
            (PositionTopText.Tint, PositionTopText.Look) = (medal, BattleLooks.Thin);
        TeamColor.Tint = player.Color;
        NicknameText.Text = player.Nick;
        KillsAmountText.Text = $"{player.Kills}";
        RewardAmountText.Text = $"{MatchPay.ExperienceOf(player)}";
        // His own sum is the bonus that MatchPay.Pay settles; the others show the amount of their
        // reward, or 0 without one.
        MoneyAmountText.Text = player.IsMine
            ? $"{GameComponent.MoneyBonus}"
            : $"{(Payer is { } payer ? player.Reward?.GetAmount(payer) : 0)}";
        isMine = player.IsMine;
        if (isMine)
            Back.Look = OwnLook;
    }

    /// <summary>A film has brought more.</summary>
    public void ShowOwnMoney(int money)
    {
        // Other rows ignore the call, so it may be sent to every row.
        if (isMine)
            MoneyAmountText.Text = $"{money}";
    }

    public void DestroySelf() => Object.Destroy();
}
