/*
 * Puts design tables, files and a profile into a test game and leads it through one run after
 * another. Begin builds new Files and profile objects and adds a listener, Start also lets the
 * second pass in which the profile loads, and Restart ends the run and calls Start. Only the
 * tables and Heard outlast a run, so Files, Profile and balances have to be fetched anew after a
 * restart.
 */
namespace Fairground.Runtime.Tests;

/// <summary>A game with some design tables and a profile, which can be closed or killed and started again.</summary>
sealed class SavedGame : IDisposable
{
    readonly List<ReferenceCollection> tables =
    [
        new ReferenceResources
        {
            ["resources.gold"] = new() { DefaultValue = 100 },
            ["resources.gems"] = new(),
            ["resources.registrationDate"] = new(),
        },
        new ReferenceStrings { ["strings.login"] = new() { DefaultValue = "Player" } },
        new ReferencePurchases { ["purchases.chest"] = new() },
        new ReferenceBools { ["bools.rated"] = new() },
        new ReferenceLongs { ["longs.sessions"] = new() { MaxValue = 5 } },
    ];

    public readonly List<string> Heard = [];

    public TestGame Test { get; }

    /// <summary>
    /// A test game that is handed in is ended by Dispose just like one made here.
    /// </summary>
    public SavedGame(TestGame? test = null) => Test = test ?? new TestGame();

    public ProfileBase Profile { get; private set; } = null!;

    public Files Files { get; private set; } = null!;

    /// <summary>Games have profiles of their own.</summary>
    public Func<ProfileBase> MakeProfile { get; init; } = () => new ProfileBase();

    public double Gold => Balance("resources.gold").Value;

    public static DataResource Balance(string id) => ReferenceType.Resources.GetData<DataResource>(id)!;

    /// <summary>Replaces the design table of that type; the present run keeps its own.</summary>
    public void Design(params ReferenceCollection[] changed)
    {
        // Tables are matched by type, and the new ones go to the end of the list.
        tables.RemoveAll(table => changed.Any(other => other.Type == table.Type));
        tables.AddRange(changed);
    }

    /// <summary>Begins the game and waits until the profile is there.</summary>
    public void Start()
    {
        Begin();
        Test.Seconds(1);
    }

    public void Begin()
    {
        (Files, Profile) = (new Files(), MakeProfile());
        var container = new ReferencesContainerBase();
        // Copies the list's entries, which is why a later Design doesn't reach the run in
        // progress.
        container.Tables.AddRange(tables);
        Test.Add(new SceneObject("data")
        {
            new Canvas(), new ItemsFactory(), new UIMain { PathToLoading = "" }, Files, container, Profile,
        });
        // Comes after the object with UIMain was added.
        StaticType.UI.AddSubscriber(new Hearing(Heard));
    }

    public void Restart(bool kill = false)
    {
        Heard.Clear();
        Test.Restart(kill);
        Start();
    }

    public void Dispose() => Test.Dispose();

    sealed class Hearing(List<string> heard) : ISubscriber
    {
        public string Description { get; set; } = "";

        public void Reaction(Message message, params object?[] parameters)
        {
            // OfType drops the null put in front of a progress value, so 0.1 is kept as "0.1" and
            // a loaded profile begins with "loaded".
            if (message is Message.LoadingProgress or Message.ProfileLoaded)
                heard.Add(string.Join(" ", parameters.Prepend(message == Message.ProfileLoaded ? "loaded" : null).OfType<object>()));
        }
    }
}
