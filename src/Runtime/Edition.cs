using System.Reflection;

namespace Fairground.Runtime;

/// <summary>The face of one game: what the shared program must know to play it.</summary>
public abstract class Edition
{
    static readonly PerRun<IReadOnlyList<ReferenceCollection>> tables = new(() => []);
    static readonly PerRun<string> name = new(() => "");
    static readonly PerRun<string> title = new(() => "");
    static readonly PerRun<Picture?> emblem = new(() => null);
    static readonly PerRun<IReadOnlyList<Assembly>> assemblies = new(() => [typeof(Edition).Assembly]);

    /// <summary>Stands on the window, and in small letters on the command line.</summary>
    public abstract string Name { get; }

    /// <summary>The game whose progress this one shares: a game can have two names.</summary>
    public virtual string SavedAs => Name;

    /// <summary>The name as the player first sees it, large and perhaps in colours.</summary>
    public virtual string Title => Name;

    /// <summary>Stands over the name while the game loads: it is the first that a player sees.</summary>
    public virtual Picture? Emblem => null;

    /// <summary>The path of the scene that the game begins with.</summary>
    public abstract string FirstScene { get; }

    /// <summary>
    /// What it stands on between itself and the runtime, from the top down, each named by one of its types: there too
    /// its templates and texts are found.
    /// </summary>
    public virtual IReadOnlyList<Type> Layers => [];

    /// <summary>Designed for wide windows: most games are upright.</summary>
    public virtual bool IsWide => false;

    /// <summary>Goes on while the player looks at another window. Otherwise the game rests until he is back.</summary>
    public virtual bool RunInBackground => false;

    /// <summary>Shared resources that this game does without, by their paths.</summary>
    public virtual IReadOnlyList<string> LeftOut => [];

    /// <summary>
    /// All that there is in this game: its design tables, made anew at each call. Each is written beside the feature
    /// that it belongs to.
    /// </summary>
    public virtual IEnumerable<ReferenceCollection> Tables => [];

    /// <summary>The tables of the running game, which <see cref="ReferencesContainerBase"/> answers from.</summary>
    internal static IReadOnlyList<ReferenceCollection> TablesInPlay => tables.Value;

    /// <summary>Those of the runtime, of the running game's layers and of the game itself, in that order.</summary>
    internal static IReadOnlyList<Assembly> AssembliesInPlay => assemblies.Value;

    /// <summary>Of the running game, for whoever must tell it from others, as a server does.</summary>
    internal static string NameInPlay => name.Value;

    internal static string TitleInPlay => title.Value;

    internal static Picture? EmblemInPlay => emblem.Value;

    /// <summary>
    /// The whole program of one or several games: plays the one that the player names, else the first, and answers
    /// with the program's exit code.
    /// </summary>
    public static int Play(string[] arguments, params Edition[] editions)
    {
        var names = string.Join(", ", editions.Select(edition => edition.Name));
        if (arguments.Length == 0 && editions.Length > 1)
            Console.WriteLine($"There are {names}: name one to play it. This is {editions[0].Name}.");
        var wanted = arguments.FirstOrDefault() ?? editions[0].Name;
        var chosen = Array.Find(editions, edition => edition.Name.Equals(wanted, StringComparison.OrdinalIgnoreCase));
        if (chosen is null)
            Console.Error.WriteLine($"There is no game '{wanted}'. There are: {names}.");
        else if (!chosen.Play())
            Console.Error.WriteLine("There is no screen to open a window on: run this from a desktop, or set DISPLAY.");
        else if (PlayerFiles.Obstacle == FilesObstacle.None)
            return 0;
        return 1;
    }

    /// <summary>Before the first scene: the game's own things come first, then the shared ones.</summary>
    [MustCallBase]
    public virtual void Begin()
    {
        Type[] layers = [GetType(), .. Layers, typeof(Edition)];
        Resources.Use(layers.Append(typeof(Game)).Select(layer => layer.Namespace!), LeftOut);
        tables.Value = CommonRecords.Complete(Tables);
        (name.Value, title.Value, emblem.Value) = (SavedAs, Title, Emblem);
        assemblies.Value = [.. layers.Select(layer => layer.Assembly).Distinct().Reverse()];
        Game.RunsInBackground = RunInBackground;
        Scenes.Main.Add(CommonServices.All());
    }

    /// <summary>Opens the game in a window and comes back when it has ended. False where there is no screen.</summary>
    public bool Play() => GameLoop.Play(Name, IsWide, () =>
    {
        if (PlayerFiles.Obstacle == FilesObstacle.None)
            Enter();
        else
            Scenes.Main.Add(new SceneObject("Obstacle") { new ObstaclePage { Done = Enter } });
    }, SavedAs);

    void Enter()
    {
        Begin();
        Scenes.Load(FirstScene);
    }
}
