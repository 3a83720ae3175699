/*
 * Checks for each window with a film button that the film brings its reward. A row holds the
 * button's path, the way to its window, a value to read and the value expected. The ways there
 * fill the fields ship and earned, which the reading functions use later, so a row's steps must
 * run in that order.
 */
namespace Fairground.Fusemark.Tests;

public sealed class FilmOfferTests : Harbour
{
    const int Ordered = 20;

    DataSlot ship = null!;
    double earned;

    [Fact]
    public void Each_film_brings_what_its_button_promises() => new Films(Test, static () => new Fusemark())
    {
        { "WindowSpeedBoost/ads", () => Open(Page.SpeedBoost), static () => Records.SpeedBoost.Data!.IsRunning, static _ => true },
        {
            "WindowRandomBonus/ads", () => Open(Page.RandomBonus, Records.EarningGift.Data),
            static () => Records.EarningBoost.Data!.IsRunning, static _ => true
        },
        { "WindowUnitFreeUpgrade/ads", OfferBetterShip, () => ship.DataUnit!.Level > Ordered, static _ => true },
        { "WindowOfflineEarning/ads", ComeBack, () => Math.Round(Gold / earned), static _ => 2 },
        {
            "WindowRoulette/ads", () => Open(Page.Roulette),
            static () => BehaviourBase.UI!.CurrentPage, static _ => Page.CongratulationRoulette
        },
    }.Check();

    void Open(Page page, params object?[] more)
    {
        StaticType.UI.Reaction(Message.PrivatePolicyAgreed);
        foreach (var tutorial in ReferenceType.Tutorials.GetDatas<DataTutorials>()!.Items)
            ((DataTutorial)tutorial).IsCompleted = true;
        Test.Seconds(1);
        StaticType.UI.Reaction(Message.RequestPage, [page, Page.Base, .. more]);
        Test.Seconds(1);
    }

    void OfferBetterShip()
    {
        Reach(Ordered);
        // The slot is kept so that the row can read its ship's level again, which must then be
        // above 20.
        ship = Put(Ordered);
        Open(Page.UnitFreeUpgrade, ship);
    }

    void ComeBack()
    {
        Open(Page.Base);
        Reach(8);
        Put(8, onTrack: true);
        Leave(7200);
        // Gold divided by this must round to 2, so the film doubles the earnings; rounding leaves
        // room for a little other gold.
        earned = Slots.GetOfflineEarningValue();
    }
}
