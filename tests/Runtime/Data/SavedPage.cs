/*
 * Builds a page with a loading bar, a name field and a gold counter, and the panel that brings it
 * to life. SavedPanel hides the content on waking, moves the bar with each progress message and
 * swaps the two when the profile is loaded. It finds both by the names "Loading" and "Content"
 * given in Page, so they have to be changed together.
 */
using static Fairground.Engine.Widgets;

namespace Fairground.Runtime.Tests;

/// <summary>What a player would miss first: his name and his gold, with a bar while they are on their way.</summary>
static class SavedPage
{
    public static SceneObject Page() => new("Saved")
    {
        new Canvas(),
        Background(),
        Card(860, 0,
            Title("Welcome back"),
            Bar(0).Named("Loading"),
            Column(
                Row(Text("Your name").Left(), Field("nobody yet", limit: 24)).Grows(1, 0),
                Row(Text("Your gold").Left(), Counter(Icons.Coin, 0)).Grows(1, 0),
                MainButton("Find gold").Runs<SavedPanel>(panel => panel.FindGold())).Named("Content"))
            .With(new SavedPanel()),
    };
}

/// <summary>Shows the loading until the profile is there, and then the profile.</summary>
sealed class SavedPanel : BehaviourBase, ISubscriber
{
    public string Description { get; set; } = "";

    DataString? PlayerName => ReferenceType.Strings.GetData<DataString>("strings.login");

    DataResource? Gold => ReferenceType.Resources.GetData<DataResource>("resources.gold");

    /// <summary>
    /// Needs a loaded profile; its button lies in the content, which is hidden until then.
    /// </summary>
    public void FindGold() => Gold!.Increment(25);

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.LoadingProgress)
            GetBelow<BarGauge>()!.Value = parameters.Get<float>();
        else if (message == Message.ProfileLoaded)
            Show();
    }

    protected override void OnWake()
    {
        Object.Descendant("Content")!.Active = false;
        StaticType.UI.AddSubscriber(this);
    }

    void Show()
    {
        Object.Descendant("Loading")!.Active = false;
        Object.Descendant("Content")!.Active = true;
        var field = GetBelow<TextField>()!;
        // Filled in before the handler is added, so that showing the name doesn't write it back.
        field.Text = PlayerName!.Value;
        field.Changed.Add(PlayerName.Set);
        Listen(Gold!.OnChangedItem, ShowGold);
        // Listening covers later changes; the first amount has to be shown by hand.
        ShowGold();
    }

    void ShowGold() => GetBelow<CountingLabel>()!.Value = Gold!.Value;
}
