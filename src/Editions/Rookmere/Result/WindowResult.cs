namespace Fairground.Rookmere;

/// <summary>The end of a match that was won: who came where, and what that pays, once or for a film twice.</summary>
public sealed class WindowResult : Window
{
    const int LastToCheer = 3;

    readonly Rows<IUIItem> members = new();
    MatchPay? pay;
    bool isOpen, rewarded;

    public Label Title { get; set; } = null!;

    public Label SingleAmount { get; set; } = null!;

    public Button ButtonSingleReward { get; set; } = null!;

    public Button ButtonDoubleReward { get; set; } = null!;

    public SceneObject PlayersTopPlacer { get; set; } = null!;

    public int WinSound { get; set; } = -1;

    public int LoseSound { get; set; } = -1;

    PlayerPellix? ourPlayer;

    // Whatever is asked for beside it, the player gets what he has earned first.
    public override void Reaction(Message message, params object?[] parameters)
    {
        if (!isOpen)
            base.Reaction(message, parameters);
    }

    public override void Close(float timeout, params object?[] parameters)
    {
        if (!isOpen)
            return;
        isOpen = false;
        ButtonSingleReward.Interactable = ButtonDoubleReward.Interactable = false;
        if (pay is { IsPaid: false })
            pay.Pay(1);
        StaticType.UI.Reaction(Message.RequestPage, PageOnClose, true, rewarded ? RewardAds.Rewarded : RewardAds.None);
    }

    protected override void OnStart()
    {
        base.OnStart();
        Listen(Game.PauseChanged, PayAhead);
        ButtonSingleReward.OnPress(SingleReward);
        ButtonDoubleReward.OnPress(DoubleReward);
    }

    void PayAhead(bool isPaused)
    {
        if (isPaused && isOpen)
            pay?.PayAhead();
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        if (parameters.Get<List<PlayerPellix>>() is not { } players)
            return;
        (isOpen, rewarded) = (true, false);
        ButtonSingleReward.Interactable = ButtonDoubleReward.Interactable = true;
        EnterPresses(ButtonDoubleReward);
        Records.Battles.Data?.Increment(1);
        DrawRating(players);
        pay = new MatchPay(ourPlayer);
        SingleAmount.Text = string.Format("result_collect".Translate(), pay.Money);
        if (ourPlayer is not null)
            Count(players.IndexOf(ourPlayer) + 1);
    }

    void EnterPresses(Button button)
    {
        ButtonSingleReward.Get<EnterKey>()?.Enabled = button == ButtonSingleReward;
        ButtonDoubleReward.Get<EnterKey>()?.Enabled = button == ButtonDoubleReward;
    }

    void DrawRating(List<PlayerPellix> players)
    {
        members.Clear();
        ourPlayer = players.Find(player => player.IsMine);
        members.Fill(UIItemType.ItemTopRating, PlayersTopPlacer, players, static (player, index) => [player, index + 1]);
    }

    void Count(int place)
    {
        Title.Text = place <= LastToCheer ? $"result_place_{place}".Translate() : string.Format("result_place".Translate(), place);
        Sounds?.Play(place <= LastToCheer ? WinSound : LoseSound, Transform.Position);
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
        rewarded = false;
        pay?.Pay(1);
        Close(-1);
    }

    void DoubleReward()
    {
        if (!isOpen || !ButtonDoubleReward.Interactable || Payer is not { } payer)
            return;
        // Nothing else may pay while the film runs.
        ButtonSingleReward.Interactable = ButtonDoubleReward.Interactable = false;
        rewarded = false;
        if (ourPlayer?.Reward?.GetAds(payer, AfterFilm) != true)
            AfterFilm(false);
    }

    void AfterFilm(bool result)
    {
        if (!isOpen)
            return;
        rewarded = result;
        ButtonSingleReward.Interactable = true;
        ButtonDoubleReward.Interactable = !result;
        EnterPresses(ButtonSingleReward);
        if (result)
            pay?.Pay(2);
        else
            StaticType.UI.Reaction(Message.ShowWarning, "warning_text_no_video".Translate(), 2);
    }
}
