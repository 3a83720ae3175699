namespace Fairground.Grovil;

/// <summary>A quest that asks each time for something else.</summary>
public sealed class DataQuestGrovil : DataQuest
{
    /// <summary>What the watched resource must reach.</summary>
    [Saved("targetAmount")]
    public double TargetAmount { get; private set; }

    internal void Begin(double amount, double target)
    {
        TargetAmount = target;
        SetAmount(amount);
        SetState(QuestState.Started);
    }
}

/// <summary>One of the places for a quest, with what was drawn for it.</summary>
sealed class QuestPlace
{
    /// <summary>The quest; empty while there is none.</summary>
    public string Id = "";

    public long Gems;
    public long Experience;

    /// <summary>How much more it asks for.</summary>
    public double Amount;

    /// <summary>And with it the value that must be reached.</summary>
    public double Target;
}

/// <summary>Three quests at a time, drawn from all that there are.</summary>
public sealed class DataQuestsGrovil : DataQuests
{
    readonly QuestPlace[] places = [new(), new(), new()];

    /// <summary>The ids of the quests under way. Those of empty places are empty.</summary>
    public IReadOnlyList<string> ActiveItems => [.. places.Select(static place => place.Id)];

    /// <summary>The quest at a place; null while there is none.</summary>
    public DataQuestGrovil? At(int place) => GetItem<DataQuestGrovil>(places[place].Id);

    /// <summary>Draws a quest for a place and begins it. False when each one is under way somewhere.</summary>
    public bool GetInactiveQuest(int place, IPayer payer)
    {
        var free = Items.Cast<DataQuestGrovil>().Where(quest => !ActiveItems.Contains(quest.ReferenceId)).ToList();
        if (free.RandomElement() is not { } quest)
            return false;
        ActivateQuest(quest, place, payer);
        return true;
    }

    public void ActivateQuest(DataQuestGrovil quest, int place, IPayer payer)
    {
        if (quest.Reference is not ReferenceQuestResourceRandomized design)
            return;
        var drawn = places[place];
        drawn.Id = quest.ReferenceId;
        drawn.Amount = DrawAmount(design);
        drawn.Target = drawn.Amount + (design.Resource.GetData<DataResource>()?.Value ?? 0);
        drawn.Gems = 2 + ExtensionMethods.GetRandom(5);
        drawn.Experience = 200 + 50 * ExtensionMethods.GetRandom((int)Math.Clamp(Records.Grovil.RankLevel - 4, 0, 12));
        Prepare(drawn);
        Log.Info($"Activate {quest.ReferenceId} amount {drawn.Amount}; target amount: {drawn.Target}");
        quest.Begin(drawn.Amount, drawn.Target);
        StaticType.UI.Reaction(Message.QuestsNotification);
        quest.Init(payer);
        Send();
    }

    /// <summary>Only those under way watch anything.</summary>
    public override void Attach(IPayer payer)
    {
        foreach (var place in places)
            GetItem<DataQuestGrovil>(place.Id)?.Init(payer);
    }

    public override void Extract(Dictionary<string, object?>? data)
    {
        base.Extract(data);
        if (data is null)
            return;
        foreach (var (index, place) in places.Index())
        {
            var number = index + 1;
            place.Id = data.Extract<string>($"active{number}") ?? "";
            place.Gems = Math.Max(0, data.Extract<long>($"gems{number}"));
            place.Experience = Math.Max(0, data.Extract<long>($"exp{number}"));
            place.Amount = data.Extract<double>($"amount{number}");
            place.Target = data.Extract<double>($"targetAmount{number}");
            Prepare(place);
        }
    }

    public override Dictionary<string, object?> Serialize()
    {
        var data = base.Serialize();
        Write("active", static place => place.Id);
        Write("gems", static place => place.Gems);
        Write("exp", static place => place.Experience);
        Write("amount", static place => place.Amount);
        Write("targetAmount", static place => place.Target);
        return data;

        void Write(string key, Func<QuestPlace, object?> value)
        {
            foreach (var (index, place) in places.Index())
                data[$"{key}{index + 1}"] = value(place);
        }
    }

    protected override DataQuest Make() => new DataQuestGrovil();

    /// <summary>A part of all gold or seeds that the player ever had, or a number from the design.</summary>
    static double DrawAmount(ReferenceQuestResourceRandomized design)
    {
        if (design.Id is QuestTable.Gold or QuestTable.Seeds)
            return Math.Round((design.Resource.GetData<DataResource>()?.Value ?? 0) / (0.8 + ExtensionMethods.GetRandomF(2.4f)) + 20);
        return design.MinValue + ExtensionMethods.GetRandom((int)(design.MaxValue - design.MinValue) + 1);
    }

    /// <summary>What was drawn stands in the design, where the shared quests look for it.</summary>
    void Prepare(QuestPlace place)
    {
        if (GetItem<DataQuestGrovil>(place.Id)?.Reference?.Grades.Records is not [var grade, ..])
            return;
        grade.Amount = place.Target;
        grade.Rewards.Records[0].Amount = place.Gems;
        grade.Rewards.Records[1].Amount = place.Experience;
    }
}
