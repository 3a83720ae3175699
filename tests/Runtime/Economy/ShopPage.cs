/*
 * Builds a shop page from widgets and ties it to the economy. Small behaviours on the purses, the
 * rank bar and the offers copy the present state into their widgets on each update, so nothing has
 * to tell the page of a change. A button goes the other way: it runs the action of its row's
 * Offer, and the result shows at a later update.
 */
using static Fairground.Engine.Widgets;

namespace Fairground.Runtime.Tests;

/// <summary>A small shop on one page: a row for each thing that the economy offers.</summary>
static class ShopPage
{
    public static SceneObject Page() => new("Shop")
    {
        new Canvas(),
        Background(),
        Screen(
            Row(Purse(Icons.Coin, "gold"), Purse(Icons.Gem, "gems"), Spacer()).Grows(1, 0),
            Panel(
                Title("Shop"),
                Bar(0).Named("Rank").With(new RankBar()),
                List(
                    Offer(Icons.Cart, "Chest", () => "30 gold", () => Goods.Chest.Buy(Goods.Payer)),
                    Offer(Icons.Palette, "Skin", () => "5 gems", () => Goods.Skin.Buy(Goods.Payer)),
                    Offer(Icons.Film, "Film", () => "6 gems for watching", Goods.WatchFilm),
                    Offer(
                        Icons.Star, "Boost", () => Goods.Boost.Left.Current.ToTime(), () => Goods.Boost.Buy(Goods.Payer, ads: false, null)),
                    Offer(Icons.Lock, "Box", Goods.BoxState, Goods.OpenBox),
                    Offer(Icons.Trophy, "Quest", () => $"{Goods.Quest.Amount} of 2 films", () => Goods.Quest.Collect(Goods.Payer)),
                    Offer(Icons.Heart, "Daily", () => Goods.Day.Reference!.Requirement.Left.ToTime(), Goods.TakeDaily))).Grows()),
    };

    /// <summary>
    /// The balance's short name serves twice: as the object's name, and as the end of the resource
    /// id that Purse looks up.
    /// </summary>
    static SceneObject Purse(Picture icon, string balance) => Counter(icon, 0).Named(balance).With(new Purse { Balance = balance });

    /// <summary>
    /// The name is both caption and object name, so a row's parts are reached by paths such as
    /// "Chest/Take" and "Chest/State". The dots stand only until the first update.
    /// </summary>
    static SceneObject Offer(Picture icon, string name, Func<string> says, Action takes) => Slot(
        Picture(icon),
        Column(Caption(name).Left(), Text("...", 34).Left().Named("State")).Grows(1, 0),
        Button("Take").Size(200, 100).Grows(0, 0).Runs<Offer>(offer => offer.Takes!()))
        .Named(name).With(new Offer { Says = says, Takes = takes });
}

/// <summary>One row: says how things stand, and does what its button is for.</summary>
sealed class Offer : BehaviourBase
{
    public Func<string>? Says { get; set; }

    public Action? Takes { get; set; }

    /// <summary>
    /// Needs Says to be set before the first update. Asking again each time is what makes the
    /// remaining times count down.
    /// </summary>
    protected override void OnUpdate() => Object.Descendant("State")!.Get<Label>()!.Text = Says!();
}

sealed class Purse : BehaviourBase
{
    public string Balance { get; set; } = "";

    /// <summary>
    /// The resource has to exist in the profile, as a missing one would give a null here.
    /// </summary>
    protected override void OnUpdate() =>
        GetBelow<CountingLabel>()!.Value = ReferenceType.Resources.GetData<DataResource>($"resources.{Balance}")!.Value;
}

sealed class RankBar : BehaviourBase
{
    /// <summary>
    /// The bar stays at 0 while any link is missing, such as before a rank is known.
    /// </summary>
    protected override void OnUpdate() => Get<BarGauge>()!.Value = RankSystem?.Current?.Expa?.Percent ?? 0;
}
