using Fairground.Engine;
using Fairground.Runtime;

namespace Fairground.Harness;

/// <summary>
/// Somebody with one account who plays now on this device and now on that, with and without a connection, hours and weeks apart.
/// He closes the game, or it is killed. When he is asked which of two games goes on he takes either, or leaves first. Like a
/// <see cref="WildPlayer"/> he does the same again with the same seed, and can play longer.
/// </summary>
/// <param name="make">Makes the game anew for each start.</param>
public sealed class TwoDevices(TestGame game, Func<Edition> make, int seed = 1) : ISubscriber
{
    const string Player = "ann", Account = "Custom" + Player, Purchases = "purchases";

    readonly Random random = WildPlayer.RandomOf(seed);
    readonly Device[] devices = [new(), new()];
    Service service = new();
    Device? last;
    Message answer;
    Dictionary<string, string>? chosen;
    int visit;

    /// <summary>Something that he does at home.</summary>
    public required Action<Random> Deed { get; init; }

    /// <summary>Takes whatever waits for him there.</summary>
    public required Action Take { get; init; }

    /// <summary>How far he has come, in numbers that never fall, by the tables of a copy.</summary>
    public required Func<Dictionary<string, object?>, double[]> Reached { get; init; }

    /// <summary>What a game works out anew as it is read, by the clock or from something else.</summary>
    public required string[] Passing { get; init; }

    public string Description { get; set; } = nameof(TwoDevices);

    public void Play(int visits)
    {
        for (visit = 1; visit <= visits * WildPlayer.Times; visit++)
        {
            game.Skip(TimeSpan.FromHours(200 * Math.Pow(random.NextDouble(), 3)));
            Visit(devices[random.Next(devices.Length)], isOffline: random.Next(4) == 0);
        }
    }

    /// <summary>Before anybody else: nobody has done anything yet with the game that goes on.</summary>
    void ISubscriber.Reaction(Message message, params object?[] parameters)
    {
        if (message is Message.LocalClick or Message.ServerClick)
            answer = message;
        // The server's game is there when it is announced.
        if (message == Message.LocalClick || answer == Message.ServerClick && message == Message.ProfileLoaded)
            chosen ??= Here;
    }

    void Visit(Device device, bool isOffline)
    {
        var (begin, former, other) = (game.Now, service.Copy(), last?.Files.Copy());
        Start(device.Files, isOffline);
        var copy = OnServer;
        Check(!IsAsked || last != device, "He is asked although he has played here last.");
        double[]? taken = null;
        if (random.Next(6) > 0)
        {
            ComeHome(choice: random.Next(2));
            taken = answer == Message.ServerClick ? TakeAll() : null;
            for (var deeds = random.Next(20); deeds > 0; deeds--)
            {
                Deed(random);
                game.Seconds(2 * random.NextDouble());
            }
            // The server hears of changes by and by.
            game.Seconds(random.Next(2) * 11);
        }
        if (answer == default && copy.Count > 0)
            CheckOrder(Reached(Read(copy)), Reached(Read(OnServer)), "Nobody has asked him, and on the server he falls back");
        game.Restart(kill: random.Next(2) == 0);
        device.Files = (FilesInMemory)PlayerFiles.Folder.Store;
        if (!copy.SequenceEqual(OnServer))
            last = device;
        if (taken is not null)
            CheckOrder(taken, TakenThere(begin, former, other!), "The game that goes on here has given him more than it would have there");
    }

    /// <summary>The same game goes on where it comes from, at the same time.</summary>
    double[] TakenThere(DateTime begin, Service former, FilesInMemory files)
    {
        var (now, present) = (game.Now, service);
        game.Skip(begin - now);
        service = former;
        Start(files, isOffline: false);
        ComeHome(choice: 0);
        var taken = TakeAll();
        service = present;
        game.Skip(now - game.Now);
        return taken;
    }

    void Start(FilesInMemory files, bool isOffline)
    {
        game.Restart(kill: true);
        Chance.Seed(1);
        PlayerFiles.Folder = new PlayerFolder(files, hasThread: false);
        PlayerFiles.Write("device.id", Player);
        (BackendSdk.Folder, StoreReceipts.Folder, BackendSdk.IsOffline) = (service.Accounts, service.Store, isOffline);
        if (isOffline)
            game.Expect("There is no connection to the server.");
        (answer, chosen) = (default, null);
        game.Play(make());
        game.Seconds(1);
        Server.Timer = 1;
        HearFirst();
        game.Seconds(4);
    }

    void HearFirst()
    {
        var hub = (ISender)BehaviourBase.UI!;
        foreach (var other in hub.Subscribers.Prepend(this).ToList())
        {
            hub.RemoveSubscriber(other);
            hub.AddSubscriber(other);
        }
    }

    void ComeHome(int choice)
    {
        for (var tries = 0; tries < 20 && (IsAsked || BehaviourBase.UI!.CurrentPage != Page.Base); tries++)
        {
            if (BehaviourBase.UI!.CurrentPage == Page.ServerData)
                Choose(choice);
            else
                GoOn();
        }
        Check(!IsAsked, "The question never comes.");
    }

    /// <summary>Enter takes what a page is about, if there is something to take.</summary>
    void GoOn()
    {
        var page = BehaviourBase.UI!.CurrentPage;
        game.Press(Key.Enter);
        game.Seconds(1);
        if (page is not (Page.Base or Page.ServerData or Page.LoadingScreen) && page == BehaviourBase.UI.CurrentPage)
            StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        game.Seconds(0.5);
    }

    /// <summary>From that moment on there is one game, the same here and on the server.</summary>
    void Choose(int choice)
    {
        var copy = OnServer;
        game.Find("ServerData").GetAllBelow<Button>()[choice].Click();
        for (var frames = 0; frames < 300 && chosen is null; frames++)
            game.Frames(1);
        var (here, there) = (ValuesOf(chosen!), ValuesOf(answer == Message.LocalClick ? OnServer : copy));
        var differences = here.Keys.Union(there.Keys)
            .Where(place => here.GetValueOrDefault(place) != there.GetValueOrDefault(place))
            .Select(place => $"{place} is {here.GetValueOrDefault(place)}, and there {there.GetValueOrDefault(place)}");
        Check(!differences.Any(), $"After {answer} there are two games:\n{string.Join('\n', differences)}");
    }

    double[] TakeAll()
    {
        for (var pages = 0; pages < 6; pages++)
            GoOn();
        Take();
        game.Seconds(1);
        return Reached(Read(Here));
    }

    static bool IsAsked => BehaviourBase.EventsQueue!.Awaits(Page.ServerData) || BehaviourBase.UI!.CurrentPage == Page.ServerData;

    static BackendAPI Server => Scenes.First<BackendAPI>()!;

    // The tables that travel, by their keys.

    static Dictionary<string, string> Here => Server.Senders.ToDictionary(static sender => sender.Id, static sender => sender.Copy!);

    Dictionary<string, string> OnServer => ServerAccount.Read(service.Accounts.Read(Account))?.Data ?? [];

    static Dictionary<string, object?> Read(Dictionary<string, string> copy) =>
        copy.ToDictionary(static table => table.Key, static object? (table) => JsonHelper.FromJSON(table.Value));

    Dictionary<string, string> ValuesOf(Dictionary<string, string> copy) =>
        SavedValue.In(Server.Senders.ToDictionary(static sender => $"{sender.Id}.json", sender => copy[sender.Id]))
            .Where(value => !Passing.Any(value.Place.Contains)).ToDictionary(static value => value.Place, static value => value.Text);

    void CheckOrder(double[] less, double[] more, string fault) => Check(less.Zip(more).All(static pair => pair.First <= pair.Second),
        $"{fault}: {string.Join(' ', less)}, and {string.Join(' ', more)}.");

    void Check(bool isRight, string fault)
    {
        if (!isRight)
            throw new InvalidOperationException($"Visit {visit}: {fault}");
    }

    sealed class Device
    {
        public FilesInMemory Files = new();
    }

    /// <summary>What outlasts the devices.</summary>
    sealed class Service
    {
        public readonly ServerFolder Accounts = new(path: null), Store = new(path: null);

        public Service Copy()
        {
            var copy = new Service();
            if (Accounts.Read(Account) is { } account)
                copy.Accounts.Write(Account, account);
            if (Store.Read(Purchases) is { } purchases)
                copy.Store.Write(Purchases, purchases);
            return copy;
        }
    }
}
