namespace Fairground.Rookmere;

/// <summary>
/// Opens a chest every few hours: it counts its coins out one by one. The request brings the page to go on with, the
/// chest's timer and how many coins are in it.
/// </summary>
public sealed class WindowOpenChest : Window
{
    const float FrameSeconds = 0.04f, CoinSeconds = 0.01f;

    const int Achievement = 8, VibrationMilliseconds = 400;

    RequirementTimeResource? requirementChest;

    public Button OpenChestButton { get; set; } = null!;

    public Button CloseButton { get; set; } = null!;

    public Particles Coins { get; set; } = null!;

    /// <summary>Says in the end what was in it.</summary>
    public Label Title { get; set; } = null!;

    public Image ChestImage { get; set; } = null!;

    /// <summary>The first is the closed chest.</summary>
    public List<Picture> ChestOpenSprites { get; } = [];

    public int GoldAmount { get; set; } = 75;

    /// <summary>Coins that are still to come out.</summary>
    int left;

    protected override void Init()
    {
        base.Init();
        OpenChestButton.OnPress(OnOpenChestClick);
        CloseButton.LeadsTo(Page.Result);
    }

    protected override void OnStart()
    {
        base.OnStart();
        Listen(Game.PauseChanged, _ => GiveRest());
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        requirementChest = parameters.Get<RequirementTimeResource>();
        if (parameters.Int() is not 0 and var amount)
            GoldAmount = amount;
        ChestImage.Picture = ChestOpenSprites[0];
        Title.ShowKey("chest_title");
        OpenChestButton.Object.Active = CloseButton.Object.Active = true;
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        GiveRest();
        Event(Message.CheckAddMoney, true);
    }

    void OnOpenChestClick()
    {
        if (requirementChest is not { Left: <= 0 } chest || !OpenChestButton.Object.Active || Payer is not { } payer)
            return;
        OpenChestButton.Object.Active = CloseButton.Object.Active = false;
        // All of it is his from now on, whatever becomes of the game.
        left = GoldAmount;
        chest.Update(payer);
        Run(Give());
    }

    IEnumerator<Wait> Give()
    {
        Event(Message.AchieveIncrement, Achievement);
        yield return Wait.RealSeconds(0.3f);
        Event(Message.SoundRequest, SoundId.Unpack);
        Run(ShowOpening());
        yield return Wait.RealSeconds(0.1f);
        Coins.Play();
        Title.Text = string.Format("chest_coins".Translate(), GoldAmount);
        Run(CountOut());
        yield return Wait.RealSeconds(3);
        StaticType.UI.Reaction(Message.RequestPage, PageOnClose);
    }

    IEnumerator<Wait> ShowOpening()
    {
        VibrationSystem?.Vibrate(VibrationMilliseconds);
        for (var i = 1; i < ChestOpenSprites.Count; i++)
        {
            yield return Wait.RealSeconds(FrameSeconds);
            ChestImage.Picture = ChestOpenSprites[i];
        }
    }

    // Who has looked away meanwhile has them already.
    IEnumerator<Wait> CountOut()
    {
        Event(Message.CheckAddMoney, (double)left);
        while (left > 0)
        {
            left--;
            Event(Message.AddMoney, 1, false, true, true);
            yield return Wait.RealSeconds(CoinSeconds);
        }
        GiveRest();
    }

    // A slow machine may not come to the last coin before the window closes, nor may a player who ends the game. Over the results of
    // a match nothing is saved by itself.
    void GiveRest()
    {
        if (left > 0)
            Event(Message.AddMoney, left, false, true, true);
        left = 0;
        Profile?.SaveImmediate();
    }
}
