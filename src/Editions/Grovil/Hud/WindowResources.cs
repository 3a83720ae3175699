/*
 * Keeps the counters over the garden up to date and starts the flights towards them. Init
 * subscribes to the records behind each number and then draws everything once; from then on
 * changes in the records call the matching Update method. Reaction handles what comes as a
 * message: a new rank, tutorial steps and things earned, whose flights are in the other half of
 * the class. The counters are also buttons that request pages, and the tutorial step decides which
 * of them are shown.
 */
using static Fairground.Runtime.ExtensionMethods;

namespace Fairground.Grovil;

/// <summary>What the player has, over the garden: and where everything flies to that he earns.</summary>
public sealed partial class WindowResources : WindowGrovil
{
    /// <summary>Of the shop.</summary>
    const int GemsTab = 4;

    /// <summary>
    /// Known only after a SeedsAnimation message has brought a place; until then no seed is
    /// spawned.
    /// </summary>
    RectTransform? cart;
    IRank? rank;

    public Label GoldValue { get; set; } = null!;

    public Label GemsValue { get; set; } = null!;

    public Label SeedsValue { get; set; } = null!;

    public Label PlantsValue { get; set; } = null!;

    public Label LevelValue { get; set; } = null!;

    public Label IpsValue { get; set; } = null!;

    /// <summary>How far it is to the next level.</summary>
    public RingGauge LevelBar { get; set; } = null!;

    /// <summary>What the garden earns in a second.</summary>
    public SceneObject IPSRect { get; set; } = null!;

    public Button SeedsButton { get; set; } = null!;

    public Button PlantsButton { get; set; } = null!;

    public Button GemsButton { get; set; } = null!;

    public Button StatButton { get; set; } = null!;

    // Marks that tell that a counter can be pressed.

    public SceneObject GemsHelp { get; set; } = null!;

    public SceneObject SeedsHelp { get; set; } = null!;

    public SceneObject PlantsHelp { get; set; } = null!;

    /// <summary>
    /// Asks the rank system on first use and keeps the answer. While there is none it stays null
    /// and is asked for again next time.
    /// </summary>
    public IRank? Rank => rank ??= RankSystem?.Current;

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        switch (message)
        {
            case Message.RankUp:
                // Must come first, as the next line reads Rank and would otherwise still see the
                // old one. Gems can be pressed from level 2 on.
                UpdateExp(parameters.Get<IRank>());
                GemsButton.Object.Active = Rank?.Level > 1;
                break;
            case Message.TutorialStepComplete:
                // The record still stands at the step that is done.
                ShowByStep(Grovil.Tutorial.Step + 1);
                break;
            // While the sun bonus is active, or when the message carries no picture, no coin
            // flies.
            case Message.IncomeCollected when !Grovil.IsBonusSunActive && parameters.Get<Image>() is { } coin:
                CoinAnimation(coin);
                break;
            case Message.ExpCollected when parameters.Get<Image>() is { } star:
                ExpAnimation(star);
                break;
            case Message.SiloCollect when parameters.Get<RectTransform>() is { } silo:
                SiloAnimation(silo);
                break;
            // One message does two jobs: with a place it tells where the cart stands, without one
            // it asks for a seed to fly from there. The case with the place has to stand first,
            // since the other takes whatever is left.
            case Message.SeedsAnimation when parameters.Get<RectTransform>() is { } place:
                cart = place;
                break;
            case Message.SeedsAnimation:
                SpawnSeed();
                break;
        }
    }

    protected override void Init()
    {
        base.Init();
        this.Hear(StaticType.RankSystem);
        // Earnings depend on each bed's own bonuses, profits and intervals, and further down on
        // the tables and the garden-wide modifiers. A new influence on earnings needs its own
        // Listen here, or the number goes stale.
        foreach (var bed in Grovil.Slots.Beds)
        {
            Listen(bed.OnLocalBonusesModChanged, UpdateIncomePerSecond);
            Listen(bed.OnLocalProfitsModChanged, UpdateIncomePerSecond);
            Listen(bed.OnLocalIntervalModChanged, UpdateIncomePerSecond);
        }
        Listen(CommonRecords.Experience.Data!.OnChangedItem, () => UpdateExp(null));
        Listen(ReferenceType.Resources.GetDatas<DataResources>()!.OnChangedCollection, UpdateResources);
        foreach (var table in (DataCollection[])[Grovil.Slots, ReferenceType.TimeBonuses.GetDatas<DataTimeBonuses>()!, Grovil.Bonuses])
            Listen(table.OnChangedCollection, UpdateIncomePerSecond);
        Listen(Grovil.Plants.OnProfitGlobalModChanged, UpdateIncomePerSecond);
        Listen(Grovil.Plants.OnIntervalGlobalModChanged, UpdateIncomePerSecond);
        // The subscriptions only report changes, so the first values are drawn by hand.
        UpdateExp(null);
        UpdateResources();
        UpdateIncomePerSecond();
        GemsButton.Object.Active = Grovil.RankLevel > 1;
        // Nothing has just been completed here, so the step goes in as it is, without the 1 that
        // Reaction adds.
        ShowByStep(Grovil.Tutorial.Step);
        Opens(StatButton, Page.Stat);
        Opens(SeedsButton, Page.SeedsInfo);
        Opens(PlantsButton, Page.Crops, 0);
        Opens(GemsButton, Page.Shop, GemsTab);
    }

    /// <summary>
    /// The market is checked at each press, not when the button is set up. The page goes first and
    /// its parameters after it, so gems send Shop and 4, while the level sends Stat alone.
    /// </summary>
    void Opens(Button button, Page page, params object?[] parameters) => button.OnPress(() =>
    {
        if (!IsAtMarket)
            StaticType.UI.Reaction(Message.RequestPage, [page, .. parameters]);
    });

    // Everything that a new player doesn't need yet comes with the tutorial.
    void ShowByStep(long step)
    {
        // Completing step 7 passes 8 and shows these; after a restart the record itself has to be
        // above 7. Earnings per second follow two steps later. For seeds and plants the button's
        // object is the whole counter, so the number goes with it.
        foreach (var part in (SceneObject[])[SeedsButton.Object, PlantsButton.Object, GemsHelp, SeedsHelp, PlantsHelp])
            part.Active = step > 7;
        IPSRect.Active = step > 9;
    }

    void UpdateExp(IRank? rank)
    {
        // Null means that only the experience has changed, and the rank known so far stays. If
        // none is known yet, the property fetches it below; without any rank the text is empty and
        // the ring stands at 0.
        this.rank = rank ?? this.rank;
        LevelValue.Text = $"{Rank?.Level}";
        LevelBar.Value = Rank?.Expa?.Percent ?? 0;
    }

    void UpdateResources()
    {
        GoldValue.Text = Grovil.Gold.Value.ToFormatNumberGrovil(4);
        GemsValue.Text = Grovil.Gems.Value.ToFormatNumberGrovil(3);
        // Seeds can be fractions, so they are rounded before they are formatted: 2.6 shows as 3.
        SeedsValue.Text = Math.Round(Records.Seeds.Data!.Value).ToFormatNumberGrovil(3);
        PlantsValue.Text = $"{Grovil.OpenedPlants}/{Grovil.Plants.Items.Count}";
    }

    /// <summary>
    /// The words around the number come from the translation, which has to hold a placeholder for
    /// the earnings.
    /// </summary>
    void UpdateIncomePerSecond() => IpsValue.Says(() =>
        string.Format("stuff_incomePerSecondShort".Translate(), Grovil.Slots.EarningPerSecond.ToFormatNumberGrovil(4)));
}
