namespace Fairground.Fusemark;

// What the tutorials hear: what begins one of them, and what the present step waits for.
public sealed partial class PanelTutorial
{
    /// <summary>Who has such a ship can spare the smallest.</summary>
    const long LevelToSpare = 6;

    /// <summary>What is said when the player sees a page for the first time.</summary>
    static readonly Dictionary<Page, string> remarks = new()
    {
        [Page.Roulette] = "tutorials.roulette",
        [Page.Tournament] = "tutorials.tournament",
        [Page.BoostShop] = "tutorials.timeWarps",
        [Page.Quests] = "tutorials.quests",
    };

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.SetPage)
            pageStart = Time.Now;
        // Another device's game may have come in place of this one, and it is at another step.
        if (message == Message.ProfileLoaded)
        {
            hasChanged = true;
            ChangeTutorial(tutorials.CurrentTutorialID);
        }
        // A remark goes with its page.
        if (message == Message.SetPage && remarks.ContainsValue(current?.ReferenceId ?? "") && RemarkOn(parameters) != current!.ReferenceId)
            current.IncrementStep();
        if (current is null or { IsCompleted: true })
            ChangeTutorial(Main);
        if (TriggeredBy(message, parameters) is { } tutorial)
            ChangeTutorial(tutorial);
        if (isWaitingForMain && message == Message.SetPage && parameters.Get<Page>() is Page.Main or Page.Base)
        {
            isWaitingForMain = false;
            current?.IncrementAmount();
        }
        else if (current?.CurrentStep is { } awaiting && awaiting.Message == message)
        {
            Count(awaiting, parameters);
        }
    }

    string? TriggeredBy(Message message, object?[] parameters) => message switch
    {
        Message.SetPage => RemarkOn(parameters),
        Message.RankUp when tutorials.GetItem<DataTutorial>("tutorials.final")?.CurrentStep is { } final
            && parameters.Get<IRank>()?.Level >= final.Count => "tutorials.final",
        Message.ReturnUnit or Message.OpenBox or Message.NoMoreSlots when IsHome && CanSpareShip => DeleteShip,
        _ => null,
    };

    static string? RemarkOn(object?[] parameters) => remarks.GetValueOrDefault(parameters.Get<Page>());

    bool CanSpareShip => tutorials.GetItem<DataTutorial>(DeleteShip) is { IsCompleted: false } && Records.Slots.Data is { } slots
        && slots.GetFree() is null && (Records.Units.Data?.CurrentUnit?.Level > LevelToSpare || NextMove.IsStuck)
        && slots.All.Where(static slot => slot.State == UnitState.Normal && slot.DataUnit?.Level > 0)
            .Select(static slot => slot.UnitId).Distinct().Count() > 1;

    void Count(ReferenceTutorialStep awaiting, object?[] parameters)
    {
        var page = parameters.Get<Page>();
        switch (awaiting.Message)
        {
            case Message.WindowClosed or Message.SetPage when awaiting.Page != Page.None && awaiting.Page != page:
                break;
            case Message.MergeUnit:
                if (awaiting.Count == -1 || parameters.Get<long>() >= awaiting.Count)
                    current!.IncrementStep();
                break;
            // What it counts has made him speak: once is enough for his words.
            case Message.NextItem:
                current!.IncrementStep();
                break;
            case Message.OpenBox:
                DelayedAction(BoxSeconds, () => CountIfStill(awaiting));
                break;
            case Message.RandomBonusSpawn when !IsHome:
                isWaitingForMain = true;
                break;
            default:
                current!.IncrementAmount();
                break;
        }
    }

    void CountIfStill(ReferenceTutorialStep awaiting)
    {
        if (current?.CurrentStep == awaiting)
            current.IncrementAmount();
    }
}
