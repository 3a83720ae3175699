/*
 * Lists the steps of the main tutorial and of the smaller ones, each tutorial under its id. Table
 * puts them together from small helpers, which fill in the message of a common kind of step and
 * the button or window path that goes with it. Of then numbers the steps in the order written and
 * works number and tutorial id into each step's id. Position is therefore part of the data: a step
 * put in, taken out or moved renames those after it.
 */
namespace Fairground.Fusemark;

/// <summary>
/// What new players are shown. Whoever draws the game goes by the numbers of the main tutorial's steps, so none may move. The
/// id of a step in which somebody speaks is the key of what is said.
/// </summary>
static class TutorialTable
{
    /// <summary>
    /// Each read builds the whole table anew. The numbers given as backTo and StepToSave are
    /// positions in the main list, counted from 0: 24 is the hidden RandomBonusSpawn step, 29 the
    /// opening of CurrencyExchange, 32 that of the shop. They are plain literals, so a step added
    /// before them means moving them by hand.
    /// </summary>
    public static ReferenceTutorials Table => new()
    {
        [Records.Tutorial] = Of(Records.Tutorial,
            OpenBox(isGiven: true),
            OpenBox(isGiven: true),
            Merge(2),
            Close(Page.NewResearch),
            ToTrack(),
            Say(),
            Buy(2),
            Merge(2),
            new() { Message = Message.ReturnUnit, FindUnit = true },
            Merge(3),
            Close(Page.NewResearch),
            ToTrack(),
            Say(),
            OpenBox(2),
            Merge(4),
            Say(),
            Buy(3),
            Merge(5),
            Say(),
            Open(Page.SpeedBoost, "ButtonBoost"),
            Press(Message.SpeedUpButton, "WindowSpeedBoost/gems", "buySpeedUp"),
            Close(Page.SpeedBoost),
            Merge(6),
            Say(),
            new() { Message = Message.RandomBonusSpawn, HiddenStep = true, StepToSave = 24 },
            Say(backTo: 24),
            new() { Message = Message.SetPage, Page = Page.RandomBonus, FindBox = true },
            Close(Page.RandomBonus),
            Say(),
            Open(Page.CurrencyExchange, "ItemResource [resources.premium]"),
            Press(Message.Exchange, "WindowCurrencyExchange/exchange", "exchange", backTo: 29),
            Close(Page.CurrencyExchange),
            Open(Page.Shop, "ButtonShop", backTo: 32),
            Say(backTo: 32, page: Page.Shop),
            Press(Message.OthersClick, "WindowShop/others", backTo: 32),
            Press(Message.ItemShopBuy, "WindowShop/Bonuses/buy"),
            Say()),
        ["tutorials.roulette"] = Of("tutorials.roulette", Say(page: Page.Roulette)),
        ["tutorials.tournament"] = Of("tutorials.tournament", Say(page: Page.Tournament)),
        ["tutorials.timeWarps"] = Of("tutorials.timeWarps", Say(page: Page.BoostShop)),
        ["tutorials.quests"] = Of("tutorials.quests", Say(page: Page.Quests)),
        ["tutorials.final"] = Of("tutorials.final", Say(rank: 100)),
        ["tutorials.deleteShip"] = Of("tutorials.deleteShip",
            Say(),
            Say(),
            new() { Id = "Trash", Message = Message.UnitTrashed, Item = "ButtonRemoveUnit", PutIntoWay = true },
            Say()),
    };

    /// <summary>
    /// Needs steps made for this call alone, since it writes into them: one passed twice would get
    /// the prefix twice.
    /// </summary>
    static ReferenceTutorial Of(string id, params ReferenceTutorialStep[] steps)
    {
        var tutorial = new ReferenceTutorial { IsFree = true };
        foreach (var (number, step) in steps.Index())
        {
            // The step's own id becomes a tail: the first step of tutorials.deleteShip ends up as
            // tutorials.deleteShip.0, the third as tutorials.deleteShip.2Trash.
            step.Id = $"{id}.{number}{step.Id}";
            tutorial.Steps.Add(step);
        }
        return tutorial;
    }

    /// <param name="isGiven">One lands at once.</param>
    static ReferenceTutorialStep OpenBox(int count = 1, bool isGiven = false) =>
        new() { Message = Message.OpenBox, Count = count, FindBox = true, GetCase = isGiven };

    /// <summary>Waits for that ship or a better one.</summary>
    static ReferenceTutorialStep Merge(int level) => new() { Message = Message.MergeUnit, Count = level, Merge = true };

    static ReferenceTutorialStep ToTrack() => new() { Message = Message.PutUnitToWay, PutIntoWay = true };

    static ReferenceTutorialStep Buy(int count) => new() { Message = Message.ItemShopBuy, Count = count, Item = "ButtonFastBuy" };

    /// <summary>
    /// The default of -1 can't be taken for a position, as 0 is already the first step.
    /// </summary>
    static ReferenceTutorialStep Open(Page page, string item, int backTo = -1) =>
        new() { Message = Message.SetPage, Page = page, Item = item, StepToSave = backTo };

    /// <summary>
    /// The path comes from the page's name: NewResearch gives WindowNewResearch/Close, so renaming
    /// a page changes the path too.
    /// </summary>
    static ReferenceTutorialStep Close(Page page) => new() { Message = Message.WindowClosed, Page = page, Item = $"Window{page}/Close" };

    /// <summary>
    /// The name only lengthens the id that Of makes: "exchange", at position 30, gives an id ending
    /// in .30exchange.
    /// </summary>
    static ReferenceTutorialStep Press(Message message, string item, string name = "", int backTo = -1) =>
        new() { Id = name, Message = message, Item = item, StepToSave = backTo };

    /// <param name="rank">The one that begins the tutorial, for that which waits for a rank.</param>
    /// <param name="page">Where it is said; without one, in the harbour.</param>
    static ReferenceTutorialStep Say(int backTo = -1, int rank = 1, Page page = Page.None) =>
        new() { Message = Message.NextItem, Character = true, StepToSave = backTo, Count = rank, Page = page };
}
