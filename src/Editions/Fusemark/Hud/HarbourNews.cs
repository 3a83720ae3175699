namespace Fairground.Fusemark;

/// <summary>
/// Tells the player one thing after the other. It waits until he is in the harbour, nobody speaks and no advertisement runs:
/// whatever opened then would lie under something else, or close it. And he sees a new ship before he is told of it.
/// </summary>
public sealed class HarbourNews : EventsQueue
{
    PanelTutorial? tutorial;
    PanelSlots? slots;

    // It is asked in every frame while something waits.
    PanelTutorial? Tutorial => tutorial.Alive() ?? (tutorial = Scenes.First<PanelTutorial>());

    PanelSlots? Slots => slots.Alive() ?? (slots = Scenes.First<PanelSlots>());

    bool IsQuiet => UI is { IsAtHome: true } && !AdSdk.IsShowing && Tutorial is not { IsSpeaking: true }
        && DragAndDrop is not { IsOnDrag: true } && Slots is not { IsCelebrating: true };

    protected override EventData? Next => IsQuiet ? base.Next : null;

    protected override void OnUpdate()
    {
        if (HasWaiting)
            SendFromQueue();
    }

    // By now something else may have opened: then its turn comes again.
    protected override void Deliver(EventData chosen)
    {
        if (IsQuiet)
            base.Deliver(chosen);
    }

    [Template("SystemInstantiator/EventsQueue")]
    static SceneObject Service() => [new HarbourNews()];
}
