/*
 * Shows the final ranking, pays the player for the match and lets him take the money once or
 * double it with a film. AfterShow draws the rows first, which also finds ourPlayer, then writes
 * the sums, counts the result and pays. DoubleReward locks the buttons and hands AfterFilm to the
 * player's Reward; its answer sets rewarded, which the money texts and later payments follow.
 * Presses and late money are heeded just while isOpen stands.
 */
namespace Fairground.Rookmere;

/// <summary>The end of a match: who came where, and what that has paid, once or for a film twice.</summary>
public sealed class WindowResult : Window
{
    /// <summary>
    /// Places 1 to 3 have a text of their own, result_place_1 and so on, and the winning sound; a
    /// higher limit needs such a key for each new place.
    /// </summary>
    const int LastToCheer = 3;

    readonly Rows<IUIItem> members = new();
    bool isOpen, rewarded;

    public Label Title { get; set; } = null!;

    public Label SingleAmount { get; set; } = null!;

    public Button ButtonSingleReward { get; set; } = null!;

    public Button ButtonDoubleReward { get; set; } = null!;

    /// <summary>What his place has earned him.</summary>
    public Label PlacePoints { get; set; } = null!;

    public SceneObject List { get; set; } = null!;

    public SceneObject PlayersTopPlacer { get; set; } = null!;

    public int WinSound { get; set; } = -1;

    public int LoseSound { get; set; } = -1;

    PlayerPellix? ourPlayer;

    /// <summary>Nobody watches a film for twice nothing.</summary>
    static bool HasEarned => GameComponent.MoneyBonus > 0;

    // Whatever is asked for beside it, the player gets what he has earned first.
    public override void Reaction(Message message, params object?[] parameters)
    {
        if (!isOpen)
            base.Reaction(message, parameters);
    }

    public override void Close(float timeout, params object?[] parameters)
    {
        // The back key meant a pause a moment ago.
        if (!isOpen || !ButtonSingleReward.Interactable)
            return;
        // Has to fall before the page is asked for: Reaction withholds messages from the base as
        // long as it stands. A second Close then ends at the check above.
        isOpen = false;
        LetChoose(false);
        StaticType.UI.Reaction(Message.RequestPage, PageOnClose, true, rewarded ? RewardAds.Rewarded : RewardAds.None);
    }

    protected override void OnStart()
    {
        base.OnStart();
        ButtonSingleReward.OnPress(SingleReward);
        ButtonDoubleReward.OnPress(DoubleReward);
        Listen(GameComponent.OnMoneyAdd, PayMore);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        if (parameters.Get<List<PlayerPellix>>() is not { } players)
            return;
        (isOpen, rewarded) = (true, false);
        this.ChooseCalmly(LetChoose);
        EnterPresses(HasEarned ? ButtonDoubleReward : ButtonSingleReward);
        DrawRating(players);
        ShowMoney();
        PlacePoints.Text = $"+{MatchPay.ExperienceOf(ourPlayer)}";
        if (ourPlayer is not null)
            Count(players.IndexOf(ourPlayer) + 1);
        MatchPay.Count();
        MatchPay.Pay(ourPlayer);
    }

    /// <summary>
    /// The film button also needs money to double: with a MoneyBonus of 0, LetChoose(true) frees
    /// the single reward and leaves the other off.
    /// </summary>
    void LetChoose(bool can) =>
        (ButtonSingleReward.Interactable, ButtonDoubleReward.Interactable) = (can && isOpen, can && isOpen && HasEarned);

    void EnterPresses(Button button)
    {
        ButtonSingleReward.Get<EnterKey>()?.Enabled = button == ButtonSingleReward;
        ButtonDoubleReward.Get<EnterKey>()?.Enabled = button == ButtonDoubleReward;
    }

    void DrawRating(List<PlayerPellix> players)
    {
        members.Clear();
        ourPlayer = players.Find(player => player.IsMine);
        ResultCards.Fit(List, players.Count);
        members.Fill(UIItemType.ItemTopRating, PlayersTopPlacer, players, static (player, index) => [player, index + 1]);
    }

    void Count(int place)
    {
        Title.Text = place <= LastToCheer ? $"result_place_{place}".Translate() : string.Format("result_place".Translate(), place);
        Sounds?.Play(place <= LastToCheer ? WinSound : LoseSound, Transform.Position);
        // Second and third place hear the winning sound and yet break the run of wins; place 1
        // alone adds to the three records.
        if (place > 1)
        {
            Records.WinsContinuous.Data?.Set(0);
            return;
        }
        Records.WinsDaily.Data?.Increment(1);
        Records.Wins.Data?.Increment(1);
        Records.WinsContinuous.Data?.Increment(1);
    }

    void SingleReward()
    {
        if (!isOpen)
            return;
        if (rewarded)
            MatchPay.PayAgain(GameComponent.MoneyBonus);
        rewarded = false;
        Close(-1);
    }

    void DoubleReward()
    {
        if (!isOpen || !ButtonDoubleReward.Interactable || Payer is not { } payer)
            return;
        // Nothing else may pay while the film runs.
        LetChoose(false);
        rewarded = false;
        // A missing player, a missing Reward and a refused film all give something other than
        // true, so AfterFilm runs at once and frees the buttons just locked.
        if (ourPlayer?.Reward?.GetAds(payer, AfterFilm) != true)
            AfterFilm(false);
    }

    void AfterFilm(bool result)
    {
        if (!isOpen)
            return;
        rewarded = result;
        ButtonSingleReward.Interactable = true;
        // After a film the button stays off, so a second one cannot double the sum again; after a
        // failure he may try once more.
        ButtonDoubleReward.Interactable = !result;
        EnterPresses(ButtonSingleReward);
        if (!result)
        {
            StaticType.UI.Reaction(Message.ShowWarning, "warning_text_no_video".Translate(), 2);
            return;
        }
        MatchPay.PayAgain(GameComponent.MoneyBonus);
        ShowMoney();
    }

    // Beside the winner may lie what the last of his rivals has dropped.
    void PayMore(int money)
    {
        if (!isOpen)
            return;
        // AfterFilm has already paid the earlier sum again, so just the new money is doubled here:
        // 10 picked up after a film on 50 brings a second 10, not 60.
        MatchPay.Pay(ourPlayer);
        if (rewarded)
            MatchPay.PayAgain(money);
        ShowMoney();
    }

    void ShowMoney()
    {
        // With a MoneyBonus of 50 and a film seen, the button text gets 50, but the rating rows
        // are handed 100.
        SingleAmount.Text = string.Format((rewarded ? "result_collect_more" : "result_collect").Translate(), GameComponent.MoneyBonus);
        foreach (var member in members)
            (member as ItemTopRating)?.ShowOwnMoney((rewarded ? 2 : 1) * GameComponent.MoneyBonus);
    }
}
