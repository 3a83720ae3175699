namespace Fairground.Runtime.Tests;

/// <summary>
/// A player who does nothing but buy and save, in a process of his own that can be killed. He tells how many things he
/// has when he comes, and again whenever one more is safe.
/// </summary>
static class Shopper
{
    /// <summary>Answers when somebody else is shopping with the same purse.</summary>
    public const int Refused = 2;

    const double Budget = 1_000_000;
    const double Price = 10;

    static int Main(string[] arguments)
    {
        Environment.SetEnvironmentVariable("FAIRGROUND_DATA", arguments[0]);
        LeaveWithTheTest();
        using var game = new SavedGame();
        Platform.Connect("shopping");
        if (PlayerFiles.Obstacle == FilesObstacle.InUse)
        {
            game.Test.TakeFaults();
            return Refused;
        }
        game.Design(
            new ReferenceResources { ["resources.gold"] = new() { DefaultValue = Budget } },
            new ReferenceLongs { ["longs.things"] = new() });
        game.Begin();
        while (game.Heard is not [.., "loaded"])
            game.Test.Frames(1);
        var gold = SavedGame.Balance("resources.gold");
        var things = ReferenceType.Longs.GetData<DataLong>("longs.things")!;
        if (gold.Value + things.Value * Price != Budget)
            return 1;
        while (true)
        {
            Console.WriteLine(things.Value);
            things.Increment(1);
            game.Profile.SaveImmediate();
            gold.Increment(-Price);
            game.Test.Frames(1);
            SpinWait.SpinUntil(static () => PlayerFiles.AreSafe);
        }
    }

    // Nobody ever writes to him: the line ends when whoever listens does, however that came about.
    static void LeaveWithTheTest() => Task.Run(static () =>
    {
        Console.In.ReadToEnd();
        Environment.Exit(0);
    });
}
