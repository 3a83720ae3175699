using static Fairground.Runtime.UIAnimationEvent;

namespace Fairground.Grovil;

/// <summary>The way to the market, and what a touch does to a bed: pick it or add plants, and how many.</summary>
public sealed class WindowBotLeft : WindowGrovil
{
    const int BedsForMarket = 6;

    GardenMode mode = GardenMode.Income;
    PlantCountMode pcmMode = PlantCountMode.PCM_1;

    /// <summary>What the garden was told last.</summary>
    GardenMode told = GardenMode.Income;

    public Button BtnMarket { get; set; } = null!;

    public QeltView BtnMarketView { get; set; } = null!;

    /// <summary>The market waits for more beds.</summary>
    public SceneObject MarketQuestion { get; set; } = null!;

    /// <summary>Looks on while plants are added.</summary>
    public QeltView Grower { get; set; } = null!;

    public Button ModeButton { get; set; } = null!;

    public QeltView ModeButtonView { get; set; } = null!;

    public Image ModeBgr { get; set; } = null!;

    public Image ModeSign { get; set; } = null!;

    public Label ModeText { get; set; } = null!;

    public Button PcmModeButton { get; set; } = null!;

    public QeltView PcmModeButtonView { get; set; } = null!;

    public Label PcmModeButtonText { get; set; } = null!;

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        switch (message)
        {
            case Message.SetPage:
                mode = parameters.Get<Page>() == Page.Plant ? GardenMode.AddPlants : GardenMode.Income;
                Slide(BtnMarketView, isIn: mode == GardenMode.Income);
                break;
            case Message.TutorialStepComplete when parameters.Get<long>() is 10:
                DelayedAction(1.8f, () => BtnMarket.Object.Active = true);
                break;
            case Message.TutorialStepComplete when parameters.Get<long>() is 1:
                DelayedAction(1.8f, () => ModeButton.Object.Active = true);
                break;
            case Message.GardenModeChanged:
                ShowMode(parameters.Get<GardenMode>());
                break;
            case Message.SlotOpened:
                ShowMarketQuestion();
                break;
        }
    }

    protected override void Init()
    {
        base.Init();
        ShowMarketQuestion();
        BtnMarket.Object.Active = Grovil.Tutorial.Step > 10;
        ModeButton.Object.Active = Grovil.Tutorial.Step > 1;
        BtnMarket.OnPress(OnMarketClick);
        ModeButton.Clicked.Add(PressMode);
        PcmModeButton.OnPress(OnChangePCMMode);
        Repeat(CheckButtonAnimation, 1, 1);
    }

    // Other ways than the button lead out of planting too: the back key, or the end of the sun.
    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (told != mode)
            TellMode();
    }

    void TellMode()
    {
        told = mode;
        Slide(Grower, isIn: mode == GardenMode.AddPlants);
        StaticType.UI.Event(Message.GardenModeChanged, mode);
    }

    static void OnMarketClick() => StaticType.UI.Reaction(Message.RequestPage, Page.Market, true);

    // A card that comes while the button springs back has changed the mode already.
    void PressMode()
    {
        var seen = mode;
        ModeButton.Transform.TweenScale(() =>
        {
            if (mode == seen)
                OnChangeMode();
        });
    }

    // The new page tells the mode, before the garden hears of it.
    void OnChangeMode()
    {
        StaticType.UI.Reaction(Message.RequestPage, mode == GardenMode.AddPlants ? Page.Base : Page.Plant);
        TellMode();
    }

    void OnChangePCMMode()
    {
        pcmMode = pcmMode switch
        {
            PlantCountMode.PCM_1 => PlantCountMode.PCM_10,
            PlantCountMode.PCM_10 => PlantCountMode.PCM_Max,
            _ => PlantCountMode.PCM_1,
        };
        PcmModeButtonText.Says(() => pcmMode switch
        {
            PlantCountMode.PCM_1 => "1x",
            PlantCountMode.PCM_10 => "10x",
            _ => "stuff_max".Translate(),
        });
        StaticType.UI.Event(Message.GardenPCMModeChanged, pcmMode);
    }

    void ShowMode(GardenMode shown)
    {
        var isIncome = shown == GardenMode.Income;
        Slide(PcmModeButtonView, isIn: !isIncome);
        ModeBgr.Picture = ResourcesLoader?.Load<Picture>($"{YardPictures.Elements}/button_square_{(isIncome ? "yellow" : "green")}");
        ModeSign.Picture = isIncome ? DockIcons.Sprout : ResourcesLoader?.Load<Picture>($"{YardPictures.Elements}/icon_sickle");
        ModeText.Key = isIncome ? "garden_add" : "garden_pick";
    }

    void ShowMarketQuestion() => MarketQuestion.Active = Grovil.OpenedSlots < BedsForMarket;

    // It pulses while some bed could have more plants.
    void CheckButtonAnimation()
    {
        var calls = Grovil.Tutorial.Step > 6 && mode == GardenMode.Income && Grovil.CanAddCrops(Payer!);
        if (!calls)
            ModeButtonView.StopCyclicAnimations();
        else if (!ModeButtonView.GetSet(Open)!.IsPlaying)
            ModeButtonView.PlayAnimation(Open);
    }
}
