namespace Fairground.Fusemark;

/// <summary>Drops boxes with ships into free slots: ordinary ones now and then, golden ones when somebody has won them.</summary>
public sealed class CaseGenerator : StaticBehaviour, ICaseGenerator
{
    const int UsualBox = 0;
    const int GoldBox = 1;

    /// <summary>Between two landings.</summary>
    const float QueueSeconds = 0.667f;

    /// <summary>More than that no file can mean.</summary>
    const int MostGoldBoxes = 1000;

    readonly List<int> unitsQueue = [];
    bool inited;

    /// <summary>The step of the tutorial from which on boxes come by themselves.</summary>
    public int MinTutorialStep { get; set; } = 6;

    public override StaticType StaticType => StaticType.CaseGenerator;

    /// <summary>One golden box more; an ordinary one only when no other waits.</summary>
    public void AddToQueue(int unitType)
    {
        if (unitType == GoldBox || unitType == UsualBox && unitsQueue.Count == 0)
            unitsQueue.Add(unitType);
        SaveGoldBoxes();
    }

    /// <summary>An ordinary box at once, where there is room.</summary>
    public void Generate() => Generate(goldenBox: false);

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ProfileLoaded)
            Init();
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.ProfileCommon);
        if (Profile is { IsLoaded: true })
            Init();
    }

    [Template("SystemInstantiator/Boxes")]
    static SceneObject Service() => [new CaseGenerator()];

    void Init()
    {
        // Another device's game has its own.
        unitsQueue.Clear();
        unitsQueue.AddRange(Enumerable.Repeat(GoldBox, (int)Math.Min(Records.RandomBonuses.Data?.GoldBoxes ?? 0, MostGoldBoxes)));
        if (inited)
            return;
        inited = true;
        Run(WaitForBoxes());
        Run(LandBoxes());
        Log.Told("Case generator inited!");
    }

    IEnumerator<Wait> WaitForBoxes()
    {
        while (true)
        {
            yield return Wait.Seconds(ReferenceSettingsLevelHelper.CurrentSettings?.UsualTimer ?? 1);
            if (Records.Tutorial.Data?.Step >= MinTutorialStep || UI?.CurrentPage == Page.LevelUp)
                AddToQueue(UsualBox);
        }
    }

    IEnumerator<Wait> LandBoxes()
    {
        while (true)
        {
            yield return Wait.Seconds(QueueSeconds);
            // A free slot may wait for the ship that an advertisement pays for.
            if (!AdSdk.IsShowing && unitsQueue is [var first, ..] && Generate(first == GoldBox))
            {
                unitsQueue.RemoveAt(0);
                SaveGoldBoxes();
            }
        }
    }

    // They are won: whoever closes the game before they have landed finds them again.
    void SaveGoldBoxes()
    {
        var count = unitsQueue.Count(static box => box == GoldBox);
        if (inited && Records.RandomBonuses.Data is { } gifts && gifts.GoldBoxes != count)
            gifts.SetGoldBoxes(count);
    }

    /// <summary>Whether that box is done with. Else it waits for a free slot.</summary>
    static bool Generate(bool goldenBox)
    {
        if (ReferenceSettingsLevelHelper.CurrentSettings is not { GeneratorEnabled: true } settings)
            return false;
        if (settings.Generate(goldenBox) is not { } content)
        {
            Log.Error("Case is null!");
            return true;
        }
        if (Records.Slots.Data?.GetFree() is not { } slot
            || ReferenceType.Units.GetRefs<ReferenceUnits>()?.ItemsByLevel.GetValueOrDefault(content.Level) is not { } unit)
            return false;
        slot.SetUnit(unit.Id, goldenBox ? UnitAction.GeneratedGold : UnitAction.Generated);
        return true;
    }
}
