/*
 * Plays Fusemark as a simulated person of one of three kinds, who differ in whether they watch ads
 * or buy gems. Act first sits through due lessons, then tries its actions in order of priority
 * until one succeeds, and otherwise idles. Actions change the game's own records and spend hand
 * time through Do. Wait also pays the ships on the track and lets LookAround report new ships,
 * slots, places and ranks. The fields hold what has been reported or paid, while the game's state
 * stays in Records and CommonRecords.
 */
using Fairground.Fusemark;

namespace Fairground.Trials;

/// <summary>How somebody pays for what gold doesn't buy.</summary>
sealed record Kind(string Name, bool WatchesAds = false, int GemsAWeek = 0);

/// <summary>Plays Fusemark.</summary>
sealed class Captain(Kind kind) : Person
{
    // What a hand needs for it, in seconds.
    const double Tap = 0.45;
    const double Drag = 1;
    const double Look = 2.5;
    const double Walk = 3;

    const double Week = 7 * 86400;

    /// <summary>From then on he knows where stardust is spent, and takes what costs an ad.</summary>
    const double FirstBonuses = 400;
    const double FirstGifts = 240;

    /// <summary>When the tutorial keeps him from playing, and for how long.</summary>
    static readonly (double At, double Seconds)[] lessons =
        [(14, 2), (24, 2), (38, 3), (55, 3), (80, 3), (110, 3), (140, 6), (175, 5), (215, 10), (255, 10), (290, 3)];

    /// <summary>
    /// Index of the next entry in lessons; it only grows, so no lesson comes twice.
    /// </summary>
    int lesson;
    /// <summary>
    /// Highest ship level reported so far. It also decides which gifts, bonuses and removals come
    /// into question.
    /// </summary>
    long best;
    /// <summary>
    /// This and the next two count what has been told already. They begin with what needs no
    /// report, so the first slot told is the fifth.
    /// </summary>
    long slots = 4;
    long places = 2;
    long rank = 1;
    /// <summary>
    /// The lowest value makes Haste 1 until he idles for the first time.
    /// </summary>
    double lastTap = double.MinValue;
    double lastPaid;

    public static Kind[] Kinds => [new("never pays"), new("watches ads", WatchesAds: true), new("buys gems", GemsAWeek: 400)];

    public override string Name => kind.Name;

    public override bool IsDone => best == ShipTable.Ships;

    public override string Summary =>
        $"ship {best}, {Slots.Items.Count} slots, {Slots.Spawns} places, rank {rank}, {Gold.ToFormatNumber()} gold, "
        + $"{CommonRecords.Gems.Data!.Value} gems.";

    /// <summary>
    /// Null as long as all amounts and ship prices are finite and not negative; otherwise the text
    /// lists them all, so that an overflow or an overdrawn account shows.
    /// </summary>
    public override string? Fault
    {
        get
        {
            var prices = Ships.ItemsByLevel.Values.Where(static ship => ship.Level > 0)
                .Select(static ship => ship.Reference!.Price.GetAmount(Payer));
            double[] numbers =
            [
                Gold, CommonRecords.Gems.Data!.Value, CommonRecords.Premium.Data!.Value, CommonRecords.Experience.Data!.Value,
                Slots.EarningInSecond, .. prices,
            ];
            return numbers.All(static number => double.IsFinite(number) && number >= 0)
                ? null
                : $" OUT OF BOUNDS: {string.Join(", ", numbers)}";
        }
    }

    protected override Edition Edition => new Fusemark.Fusemark();

    static DataSlots Slots => Records.Slots.Data!;

    /// <summary>
    /// Ships out of their box that are not on the track: Hidden ones are still boxes, Busy ones are
    /// sailing.
    /// </summary>
    static IEnumerable<DataSlot> Waiting => Slots.All.Where(static slot => slot is { IsFree: false, State: UnitState.Normal });

    static DataUnitsMerge Ships => Records.Units.Data!;

    static double Gold => CommonRecords.Gold.Data!.Value;

    protected override SceneObject Scene() => [new ProfileFusemark()];

    protected override void Begin(bool isFirst)
    {
        GameComponent.isVideoAvailable = kind.WatchesAds;
        // Time away is paid by the offline earning below, so the ships' next round counts from
        // now.
        lastPaid = Now;
        // IsReady is asked even at the first start, because isFirst is tested last, but gems come
        // only at later ones.
        if (kind.GemsAWeek > 0 && IsReady("gems", Week) && !isFirst)
            CommonRecords.Gems.Data!.Increment(kind.GemsAWeek);
        if (isFirst)
        {
            // The first start gets two cases and ends here, since there is no absence to pay for.
            BehaviourBase.CaseGenerator!.Generate();
            BehaviourBase.CaseGenerator.Generate();
            return;
        }
        Slots.GetOfflineEarningValue();
        // Tries gems, then an ad, as far as his kind allows. The usual earning is taken only if
        // neither succeeded, so one absence is not collected twice.
        if (!(kind.GemsAWeek > 0 && Slots.GetOfflineEarning(Payer, OfflineEarningGettingType.Gems))
            && !(kind.WatchesAds && Slots.GetOfflineEarning(Payer, OfflineEarningGettingType.Ads)))
            Slots.GetOfflineEarning(Payer, OfflineEarningGettingType.Usual);
    }

    protected override void Act()
    {
        Learn();
        // The first action that returns true ends the turn. Boxes go before merging, which ignores
        // hidden ships, and MakeRoom comes last because it gives a ship away.
        if (OpenBox() || Merge() || FillTrack() || TakeGifts() || Improve() || Buy() || MakeRoom())
            return;
        // Idle time goes into tapping. Set before the wait, it lets a payment at the end of these
        // 1.5 seconds count with a Haste of 3.25.
        lastTap = Now;
        Wait(1.5);
    }

    protected override void Wait(double seconds)
    {
        base.Wait(seconds);
        if (Now - lastPaid > 2)
        {
            lastPaid = Now;
            // Haste is 4 up to half a second after the last tap and falls to 1 at 4.5 seconds.
            foreach (var slot in Slots.Busy)
                slot.Earning(Haste);
        }
        LookAround();
    }

    /// <summary>What his taps on the track make of the ships' speed.</summary>
    float Haste => (float)Math.Clamp(4 - 0.75 * (Now - lastTap - 0.5), 1, 4);

    void Learn()
    {
        // A long action can pass several starting times, so all lessons due are made up for here.
        // The index moves on before the wait begins.
        while (lesson < lessons.Length && Played >= lessons[lesson].At)
            Wait(lessons[lesson++].Seconds);
        // By then boxes come by themselves.
        if (lesson > 2 && Records.Tutorial.Data is { IsCompleted: false } tutorial)
            tutorial.IsCompleted = true;
    }

    void LookAround()
    {
        // Goes up level by level, so a jump from 3 to 5 reports 4 and 5 with the features of both.
        // Without a current unit the comparison is false and nothing is told.
        while (Ships.CurrentUnit?.Level > best)
        {
            best++;
            Tell($"ship {best}");
            foreach (var feature in ReferenceType.Features.GetRefs<ReferenceFeaturesMerge>()!.Records)
            {
                // The range cuts off "features.", which is 9 characters long.
                if (feature.Requirement.UnitLevel == best && feature.Id is not ("features.randomBonuses" or "features.tops"))
                    Tell(feature.Id[9..]);
            }
        }
        // In the game he closes the card that shows it.
        StaticType.RankSystem.Instance<RankSystem>()?.PayWaiting();
        for (; slots < Slots.Items.Count; slots++)
            Tell($"slot {slots + 1}");
        for (; places < Slots.Spawns; places++)
            Tell($"place {places + 1}");
        for (; BehaviourBase.RankSystem?.Current?.Level > rank; rank++)
            Tell($"rank {rank + 1}");
    }

    // The harbour.

    bool OpenBox()
    {
        if (Slots.All.FirstOrDefault(static slot => !slot.IsFree && slot.State == UnitState.Hidden) is not { } box)
            return false;
        Do(Tap);
        box.SetState(UnitState.Normal);
        return true;
    }

    bool Merge()
    {
        // Takes the lowest level that is there twice. Ships of the top level are left out, as
        // nothing follows them. Without such a pair the result is null, which the pattern below
        // turns down too.
        var pair = Slots.All.Where(static slot => !slot.IsFree && slot.State != UnitState.Hidden).GroupBy(static slot => slot.UnitId)
            .Where(static same => same.Count() > 1 && same.First().DataUnit!.Level < ShipTable.Ships)
            .MinBy(static same => same.First().DataUnit!.Level)?.OrderBy(static slot => slot.State).Take(2).ToList();
        if (pair is not [var one, var other])
            return false;
        // A ship on the track has to be called back first, at the cost of one tap each.
        foreach (var slot in pair.Where(static slot => slot.IsBusy))
        {
            Do(Tap);
            slot.SetState(UnitState.Normal);
        }
        // Must be asked while both slots still hold their ships; the next line empties one.
        var next = one.MergesInto(other)!;
        one.SetUnit("", UnitAction.Removed);
        Do(Drag);
        other.Merge(next, Payer);
        // The first ship of its kind costs him a longer look.
        if (next.Data!.OwnNumber == 1)
            Wait(Look);
        return true;
    }

    bool FillTrack()
    {
        if (Waiting.MaxBy(static slot => slot.DataUnit!.Level) is not { } good)
            return false;
        if (Slots.HasFreeWay)
        {
            Do(Drag);
            good.SetState(UnitState.Busy);
            return true;
        }
        // An exchange needs two levels of gain: against a worst ship of level 5, level 6 keeps
        // waiting and level 7 goes.
        if (Slots.Busy.MinBy(static slot => slot.DataUnit!.Level) is not { } worst || good.DataUnit!.Level <= worst.DataUnit!.Level + 1)
            return false;
        Do(Tap);
        // Only clears the way. The better ship sails in a later turn, when HasFreeWay holds.
        worst.SetState(UnitState.Normal);
        return true;
    }

    bool Buy()
    {
        if (Slots.GetFree() is not { } slot || ReferenceSettingsLevelHelper.CurrentSettings is not { } settings)
            return false;
        // The quick button takes one tap of 0.45 seconds, the detour for the lower level 1.2. With
        // prices of 300 and 100 he takes the detour, as 300 is more than 260.
        var (level, seconds) = (settings.FastBuyLevel, Tap);
        // One level lower is worth the way to the shop when it costs far less than half.
        if (level > 1 && PriceOf(level) > 2.6 * PriceOf(level - 1))
            (level, seconds) = (level - 1, Walk / 4 + Tap);
        var ship = Ships.ItemsByLevel[level];
        // Only prices of this type are paid here; ships offered at another price are left to
        // TakeShip.
        if (ship.Reference!.GetPrice(Payer) is not ReferencePriceGeometryProgression price || !price.Check(Payer))
            return false;
        Do(seconds);
        return ship.Buy(Payer, slot, fastBuy: true);
    }

    bool MakeRoom()
    {
        // Gives up a waiting ship only when no slot is free and it is at least four levels behind:
        // with a best of 10, level 6 goes and level 7 stays.
        if (Slots.GetFree() is not null
            || Waiting.MinBy(static slot => slot.DataUnit!.Level) is not { } least || least.DataUnit!.Level >= best - 3)
            return false;
        Do(Drag);
        least.SetUnit("", UnitAction.Removed);
        return true;
    }

    static double PriceOf(long level) => Ships.ItemsByLevel[level].Reference!.Price.GetAmount(Payer);

    // What makes it better.

    /// <summary>A bonus when it is cheap for what he has.</summary>
    bool Improve()
    {
        if (Played < FirstBonuses || !IsReady("bonuses", 30))
            return false;
        // Below ship 15 only bonuses sold in the shop count.
        var isWorkshopOpen = best >= 15;
        var cheapest = ReferenceType.PermatentBonuses.GetDatas<DataPermanentBonuses>()!.Items.Cast<DataPermanentBonus>()
            .Where(bonus => bonus.NextGrade is not null && (isWorkshopOpen || bonus.Reference!.Place == BonusPlace.Shop))
            .MinBy(static bonus => bonus.NextGrade!.Price.Amount);
        if (cheapest is null)
            return false;
        var (stardust, gold) = (cheapest.NextGrade!.Price.Amount, cheapest.NextGrade.Price.Amount * BonusTable.GoldForOne);
        // The stardust would cost more than three tenths of his gold, so he saves on.
        if (gold > 0.3 * Gold)
            return false;
        Do(2 * Walk);
        // Changes gold into just the stardust needed, which must be there before Buy spends it.
        CommonRecords.Gold.Data!.Increment(-gold);
        CommonRecords.Premium.Data!.Increment(stardust);
        cheapest.Buy(Payer);
        // Grade is read after the purchase, so 1 means a new bonus and anything higher an
        // improvement.
        Tell(cheapest.Grade == 1 ? cheapest.ReferenceId[17..] : $"{Person.More}{cheapest.ReferenceId[17..]} {cheapest.Grade}");
        Repeat("bonuses");
        return true;
    }

    bool TakeGifts() => Played > FirstGifts && (Collect() || TakeHelicopter() || TakeShip() || Spin() || Hurry());

    bool Collect()
    {
        if (best < 8 || !IsReady("quests", 60))
            return false;
        var quests = ReferenceType.Quests.GetDatas<DataQuests>()!;
        // Renewed first, so that HasCompleted speaks of the current quests.
        quests.Renew();
        if (!quests.HasCompleted)
            return false;
        Do(Walk);
        foreach (var quest in quests.Items.Cast<DataQuest>())
            quest.Collect(Payer);
        return true;
    }

    bool TakeHelicopter()
    {
        // Without ads he needs to be a buyer of gems with at least 20 left. The pause is drawn
        // anew at each call from the design's period, plus 15 seconds.
        if (!kind.WatchesAds && (kind.GemsAWeek == 0 || CommonRecords.Gems.Data!.Value < 20)
            || !IsReady("helicopter", Records.RandomBonuses.Data!.Design.Period.RandomValue() + 15))
            return false;
        Do(Walk);
        return Records.RandomBonuses.Data.GetBonus()?.Data is DataRandomBonus gift && gift.Buy(Payer, kind.WatchesAds, null);
    }

    /// <summary>The best ship that an ad or gems buy now.</summary>
    bool TakeShip()
    {
        if (best < 4 || Slots.GetFree() is not { } slot || !IsReady("ship", 5))
            return false;
        // Ships whose requirement he meets and whose price is not the rising one that Buy pays,
        // provided he can pay it.
        var offer = Ships.ItemsByLevel.Values.Where(ship => ship.Level > 0 && ship.Reference!.Requirement.Check(Payer))
            .Where(static ship =>
                ship.Reference!.GetPrice(Payer) is not ReferencePriceGeometryProgression and var price && price.Check(Payer))
            .MaxBy(static ship => ship.Level);
        // With a best of 20, level 13 is still worth the walk and level 12 is not.
        if (offer is null || offer.Level < best - 7)
            return false;
        Do(Walk);
        return offer.Buy(Payer, slot, fastBuy: true);
    }

    bool Spin()
    {
        // Buy stands last in the condition, so no ad is used up unless all else allows the spin.
        if (!kind.WatchesAds || best < 10 || !IsReady("wheel", 60) || !Records.Roulette.Data!.Buy(Payer, ads: true, null))
            return false;
        Do(8);
        Records.Roulette.Data.GetReward()?.Pay(Payer);
        return true;
    }

    bool Hurry()
    {
        // A running boost is left to end before another ad is spent on it.
        if (!kind.WatchesAds || Records.SpeedBoost.Data!.IsRunning || !IsReady("boost", 5)
            || !Records.SpeedBoost.Data.Buy(Payer, ads: true, null))
            return false;
        Do(Walk);
        return true;
    }
}
