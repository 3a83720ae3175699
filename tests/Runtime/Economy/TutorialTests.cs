/*
 * Drives the main tutorial through its step and action counters and checks what listeners hear,
 * where a restart resumes and when a new version ends the tutorial. The constructor designs the
 * tutorials and starts the game. Restart keeps the same SavedGame, so what was recorded before it
 * is read after it, and Start subscribes a fresh listener each time.
 */
namespace Fairground.Runtime.Tests;

public sealed class TutorialTests : IDisposable
{
    readonly SavedGame game = new() { MakeProfile = () => new SavedGame.OwnProfile(new DataTutorials()) };
    readonly List<string> heard = [];

    public TutorialTests()
    {
        game.Design(new ReferenceTutorials
        {
            ["tutorials.main"] = new()
            {
                Steps = { new() { Count = 3 }, new() { Item = "shop" }, new() { StepToSave = 1 }, new() },
            },
            ["tutorials.merge"] = new() { Steps = { new() } },
        });
        Start();
    }

    public void Dispose() => game.Dispose();

    static DataTutorial Main => ReferenceType.Tutorials.GetData<DataTutorial>("tutorials.main")!;

    void Start()
    {
        game.Start();
        StaticType.UI.AddSubscriber(new Listener("", heard));
    }

    void Restart()
    {
        game.Test.Restart();
        Start();
    }

    [Fact]
    public void Steps_count_their_actions_and_the_end_is_told()
    {
        Main.IncrementAmount();
        Main.IncrementAmount();
        Assert.Equal((0, 2), (Main.Step, Main.Amount));
        Assert.Empty(heard);
        // Two of step 0's three actions are already counted. The first pass ends step 0, the next
        // three end steps 1 to 3, and the fifth comes after the end and tells nothing.
        for (var i = 0; i < 5; i++)
            Main.IncrementAmount();
        Assert.Equal([" TutorialStepComplete", " TutorialStepComplete", " TutorialStepComplete", " TutorialStepComplete", " TutorialCompleted"], heard);
        Assert.True(Main.IsCompleted);
        // Stepping back from the end leads to the last step, index 3, and takes the completion
        // back.
        Main.DecrementStep();
        Assert.Equal((3, false), (Main.Step, Main.IsCompleted));
    }

    [Fact]
    public void The_next_start_goes_on_where_a_step_says()
    {
        // Step 2 names step 1 in StepToSave, so a player who has reached step 3 resumes at 1, the
        // shop.
        for (var i = 0; i < 3; i++)
            Main.IncrementStep();
        Assert.Equal(3, Main.Step);
        Restart();
        Assert.Equal((1, "shop"), (Main.Step, Main.CurrentStep!.Item));
    }

    [Theory]
    [InlineData(0, "1.0.1", false)]
    [InlineData(1, "1.0.1", true)]
    [InlineData(1, "1.0.0", false)]
    public void Who_has_begun_the_main_tutorial_never_sees_it_again_after_an_update(int steps, string version, bool completed)
    {
        Platform.Version = "1.0.0";
        for (var i = 0; i < steps; i++)
            Main.IncrementStep();
        // Restart and Start are called apart here so that the version can change between them. The
        // second round repeats the version, which shows that the outcome was stored and not merely
        // worked out once.
        game.Test.Restart();
        Platform.Version = version;
        Start();
        Assert.Equal(completed, Main.IsCompleted);
        game.Test.Restart();
        Platform.Version = version;
        Start();
        Assert.Equal(completed, Main.IsCompleted);
    }
}
