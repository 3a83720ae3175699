/*
 * Runs the yard behind the garden's other windows: its clicks, its sounds and the cart's two
 * journeys at the end of a season. Init hooks up buttons and data and starts a tick each second;
 * after that, messages, clicks and finished animations drive it. On the first journey the cart
 * collects the harvest and its departure asks for the next season's page; on the second it brings
 * seeds and lets the tractor go home. The flag firstAnimation tells the two apart when the cart
 * has left.
 */
using System.Numerics;
using static Fairground.Runtime.UIAnimationEvent;

namespace Fairground.Grovil;

/// <summary>
/// The yard around the beds: silo, doghouse, cat, and the tractor whose cart takes the harvest to the market. Its heart
/// beats once a second for everything in the garden that waits for its time.
/// </summary>
public sealed class WindowBackground : WindowGrovil
{
    /// <summary>
    /// ShowCart appends "Empty", "Full" or "Seeds", so a picture must exist under each of these
    /// names.
    /// </summary>
    const string CartPicture = $"{YardPictures.Elements}/Cart_";
    const int ChainOpensAfter = 12;

    /// <summary>Ads of the chain after which it is full.</summary>
    const long FullChain = 6;

    /// <summary>
    /// Measured within the cart, which drives to the left, so a negative x puts the tractor in
    /// front.
    /// </summary>
    static readonly Vector2 tractorBeforeCart = new(-300, 10);

    /// <summary>
    /// True until the first plant has landed; only that landing swaps the empty cart for the full
    /// one. BringCart sets it again for each harvest.
    /// </summary>
    bool firstHarvestAnimation = true;
    /// <summary>
    /// True while the next departure is the one with the harvest, false when it is the one with the
    /// seeds.
    /// </summary>
    bool firstAnimation = true;
    int harvestedSlots;
    /// <summary>
    /// Set in Init, like bonusRain, so the handlers that read them may only be joined there or
    /// later.
    /// </summary>
    DataSilos silos = null!;
    DataTimeBonus bonusRain = null!;
    SoundSource? sourceRain;
    SoundSource? sourceMain;

    public RectTransform CartParent { get; set; } = null!;

    public RectTransform Tractor { get; set; } = null!;

    /// <summary>Where the tractor stands while there is nothing to carry.</summary>
    public RectTransform TractorHome { get; set; } = null!;

    public Button BtnSilo { get; set; } = null!;

    public Button BtnDoghouse { get; set; } = null!;

    public Button BtnChain { get; set; } = null!;

    public QeltView BtnSiloView { get; set; } = null!;

    /// <summary>The cart.</summary>
    public QeltView View { get; set; } = null!;

    public QeltView ViewCat { get; set; } = null!;

    public QeltView ViewTractor { get; set; } = null!;

    public QeltView ViewDoghouse { get; set; } = null!;

    public Image CartIcon { get; set; } = null!;

    /// <summary>Stands in the sky while everything earns twice as much.</summary>
    public SceneObject Rainbow { get; set; } = null!;

    /// <summary>There is gold in the silo.</summary>
    public Image SiloMoneyIcon { get; set; } = null!;

    public Image SiloIcon { get; set; } = null!;

    public int CartReached { get; set; } = -1;

    public int CartDeparture { get; set; } = -1;

    public int CartArrival { get; set; } = -1;

    public int SoundDoghouse { get; set; } = -1;

    public int SoundRain { get; set; } = -1;

    public int SoundAmbient { get; set; } = -1;

    public int SoundSiloFall { get; set; } = -1;

    public int SoundSiloBounce { get; set; } = -1;

    public int SoundSiloBoxOpen { get; set; } = -1;

    public override void Reaction(Message message, params object?[] parameters)
    {
        // With Permanent set, WindowGrovil doesn't pass the message on to Window, yet the cases
        // below still run.
        base.Reaction(message, parameters);
        switch (message)
        {
            case Message.TutorialStepComplete when parameters.Get<long>() == ChainOpensAfter:
                BtnChain.Interactable = true;
                break;
            case Message.ToHarvest:
                BringCart();
                break;
            case Message.HarvestAnimation:
                Load(parameters.Get<PlantPair>()!);
                break;
            case Message.SlotHarvested when parameters.Get<bool>():
                CountHarvested();
                break;
            case Message.NextSeason:
                BringSeeds();
                break;
            case Message.SiloOffer:
                BtnSiloView.Object.Active = true;
                Sounds?.Play(SoundSiloFall);
                BtnSiloView.PlayAnimation(Enable);
                break;
            case Message.SiloReceived:
                DelayedAction(0.5f, OpenSilo);
                break;
        }
    }

    protected override void Init()
    {
        base.Init();
        silos = Grovil.Silos;
        // The garden is watched more than it is touched.
        Display.StaysOn = true;
        Repeat(Update1s, 1);
        ShowSilo();
        Listen(silos.OnIdle, ShowSiloMoney);
        Listen(silos.OnCollected, ShowSiloMoney);
        Listen(silos.OnLevelBought, UpdateSiloIcon);
        View.OnAnimationCompleted.Add(OnViewAnimationCompleted);
        BtnSiloView.OnAnimationCompleted.Add(OnViewAnimationCompleted);
        // If the game was left while the harvest was at the market, the first departure is already
        // over: the next one brings seeds, and the tractor must wait at the cart instead of at
        // home.
        firstAnimation = !Grovil.HarvestModeEnabled;
        if (Grovil.HarvestModeEnabled)
            HarnessTractor();
        BtnChain.Interactable = Grovil.Tutorial.Step > ChainOpensAfter;
        BtnChain.Clicked.Add(OnChainClick);
        BtnSilo.OnPress(SiloClicked);
        BtnDoghouse.Clicked.Add(OnDoghouseClick);
        foreach (var view in (QeltView[])[ViewTractor, ViewCat, ViewDoghouse])
            view.PlayAnimation(Open);
        bonusRain = Records.Rain.Data!;
        Listen(bonusRain.OnChangedItem, CheckRainBonus);
        CheckRainBonus();
    }

    /// <summary>
    /// Each call counts as one second of play time, so the interval given to Repeat in Init must
    /// stay 1. The time stamp written here is what DataGrovil.ChooseStartPage measures an absence
    /// from.
    /// </summary>
    void Update1s()
    {
        Grovil.UpdateNonIdleTimeStamp();
        Grovil.ChainAdsCheck();
        Grovil.QuestsCheck(Payer!);
        Records.PlayTime.Data?.Increment(1);
        CallForChain(Grovil.Chain.Counter == FullChain);
        Rainbow.Active = Records.Rainbow.Data!.IsRunning;
    }

    // The tractor hops while all gifts of the chain wait, and otherwise only hums.
    void CallForChain(bool isFull)
    {
        // The playing animation itself is the state, so a call each second neither restarts the
        // hop nor stops it twice. A tractor harnessed to the cart doesn't start hopping.
        var isCalling = ViewTractor.GetSet(Custom1)!.IsPlaying;
        if (isFull && !isCalling && Tractor.Object.Parent != CartParent.Object)
        {
            ViewTractor.PlayAnimation(Custom1);
        }
        else if (!isFull && isCalling)
        {
            ViewTractor.StopCyclicAnimations();
            ViewTractor.PlayAnimation(Open);
        }
        // Rewrites the height of the hum's squash in place: 0.98 is a slightly deeper dip than the
        // usual 0.99. The Open set must therefore contain a Scale item.
        ViewTractor.GetSet(Open)!.SetValueForFirst(QeltAnimation.Type.Scale, new Vector4(1, isFull ? 0.98f : 0.99f, 0, 0));
    }

    void OnChainClick()
    {
        if (!Grovil.IsBonusSunActive && !IsAtMarket)
            StaticType.UI.Reaction(Message.RequestPage, Page.Chain);
    }

    void OnDoghouseClick()
    {
        // Clicks during the dog's jump are dropped, so the counter rises once for each jump and
        // not for each click.
        if (ViewDoghouse.GetSet(Custom1)!.IsPlaying)
            return;
        Sounds?.Play(SoundDoghouse);
        ViewDoghouse.PlayAnimation(Custom1);
        Records.Doghouse.Data?.Increment(1);
    }

    // Rain is heard in place of the birds.
    void CheckRainBonus()
    {
        var isRaining = bonusRain.IsRunning;
        if (isRaining)
            Change(ref sourceMain, ref sourceRain, SoundRain);
        else
            Change(ref sourceRain, ref sourceMain, SoundAmbient);
    }

    /// <summary>
    /// Stops one source and forgets it, then starts the other unless it is playing already.
    /// Repeated calls with the same weather thus leave the sound running without a break.
    /// </summary>
    static void Change(ref SoundSource? from, ref SoundSource? to, int sound)
    {
        from?.Stop();
        from = null;
        if (to is not { IsPlaying: true })
            to = Sounds?.Play(sound);
    }

    // The silo falls from the sky when it is offered.

    void ShowSilo()
    {
        UpdateSiloIcon();
        ShowSiloMoney();
        // A silo that is offered but not yet received stays hidden here; Message.SiloOffer shows
        // it and lets it fall.
        BtnSiloView.Object.Active = silos.SiloReceived;
    }

    void ShowSiloMoney() => SiloMoneyIcon.Object.Active = silos.IdleProfit > 0;

    void UpdateSiloIcon()
    {
        // Grades count from 0 and pictures from 1: grade 0 shows "_1" at scale 0.8, grade 5 shows
        // "_6" at scale 1.
        SiloIcon.Picture = ResourcesLoader?.Load<Picture>($"{((ReferenceSilos)silos.Reference!).SiloIconsPath}_{silos.CurrentGrade + 1}");
        SiloIcon.Rect.LocalScale = new Vector3(silos.CurrentGrade / 25f + 0.8f);
    }

    void OpenSilo()
    {
        BtnSiloView.PlayAnimation(Custom2);
        Sounds?.Play(SoundSiloBoxOpen);
    }

    void SiloClicked()
    {
        if (UI?.CurrentPage != Page.Base)
            return;
        // The order matters: an offered silo must be received before its gold or its own page can
        // be asked for. The coin's visibility stands for "there is gold", so ShowSiloMoney has to
        // keep it up to date.
        if (!silos.SiloReceived)
            StaticType.UI.Reaction(Message.RequestPage, Page.SiloReceived);
        else if (SiloMoneyIcon.Object.Active)
            StaticType.UI.Reaction(Message.RequestPage, Page.SiloCollect, BtnSilo);
        else
            StaticType.UI.Reaction(Message.RequestPage, Page.Silo);
    }

    // The end of a season: the cart comes, is loaded, leaves, and returns with seeds.

    void BringCart()
    {
        firstHarvestAnimation = true;
        harvestedSlots = 0;
        Sounds?.Play(CartArrival);
        ShowCart("Empty");
        HarnessTractor();
        View.PlayAnimation(Open);
    }

    /// <summary>
    /// Running animations are ended before the tractor changes its parent, as a drive home still
    /// under way would go on setting its position. That stops the hum too, so it is started again
    /// last.
    /// </summary>
    void HarnessTractor()
    {
        ViewTractor.StopCyclicAnimations();
        ViewTractor.CompleteAnimations();
        Tractor.Object.SetParent(CartParent.Object);
        Tractor.AnchoredPosition = tractorBeforeCart;
        ViewTractor.PlayAnimation(Open);
    }

    void ShowCart(string load) => CartIcon.Picture = ResourcesLoader?.Load<Picture>(CartPicture + load);

    /// <summary>
    /// The plant joins the cart first, so its target is measured within the cart and it keeps up if
    /// the cart moves. At the back of the cart's children it is drawn behind the picture and seems
    /// to drop in.
    /// </summary>
    void Load(PlantPair plant)
    {
        plant.Object.SetParent(CartParent.Object);
        plant.Object.MoveToBack();
        var place = new Vector2(0, 20 + ExtensionMethods.GetRandom(80));
        var flight = plant.Rect.FlyTo(place, 0.5f + ExtensionMethods.GetRandomF(0.2f), Ease.OutCubic);
        TweenEngine!.OnComplete(flight, () => Arrive(plant));
    }

    void Arrive(PlantPair plant)
    {
        if (firstHarvestAnimation)
            ShowCart("Full");
        firstHarvestAnimation = false;
        plant.Object.Destroy();
        View.PlayAnimation(Custom1);
        Sounds?.Play(CartReached);
    }

    void CountHarvested()
    {
        // With six planted beds the first five reports return here and the sixth sends the cart
        // off. The test is for equality, so OpenedSlots must not change between BringCart and the
        // last report.
        if (++harvestedSlots != Grovil.OpenedSlots)
            return;
        StaticType.UI.Event(Message.AllSlotsHarvested);
        firstAnimation = true;
        View.PlayAnimation(Custom2);
        Sounds?.Play(CartDeparture);
    }

    void BringSeeds()
    {
        ShowCart("Seeds");
        View.PlayAnimation(Open);
        // The cart's drive in takes 1.4 seconds, so at 2 it is standing when the seeds fly out,
        // and they have two more seconds before it leaves.
        DelayedAction(2, () => StaticType.UI.Reaction(Message.SeedsAnimation, CartParent));
        DelayedAction(4, () => View.PlayAnimation(Custom2));
    }

    /// <summary>
    /// Serves the cart and the silo alike, so both the view and the finished set are checked. A
    /// silo that has landed goes on to its bounce.
    /// </summary>
    void OnViewAnimationCompleted(QeltView view, UIAnimationEvent completed)
    {
        if (view == BtnSiloView && completed == Enable)
        {
            Sounds?.Play(SoundSiloBounce);
            BtnSiloView.PlayAnimation(Custom1);
        }
        else if (view == View && completed == Custom2)
        {
            FinishDeparture();
        }
    }

    /// <summary>
    /// After the harvest the tractor stays with the cart, since both return with the seeds. After
    /// the seeds it is handed back to its home before Custom3 fades the cart, because that fade
    /// covers everything still hanging under the cart.
    /// </summary>
    void FinishDeparture()
    {
        if (firstAnimation)
        {
            StaticType.UI.Reaction(Message.RequestPage, Page.NextSeason, true);
        }
        else
        {
            Tractor.Object.SetParent(TractorHome.Object);
            ViewTractor.PlayAnimation(Custom2);
        }
        firstAnimation = false;
        // In a very wide window the end of its way can be seen.
        View.PlayAnimation(Custom3);
    }
}
