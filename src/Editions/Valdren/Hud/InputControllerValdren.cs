/*
 * Turns presses and keys into the hero's movement. Both ways end in CheckTouch, which asks
 * PlayerData to move unless content is being shown or input is blocked. The block follows the
 * page: OnStart reads the current one, and Reaction keeps it up to date from then on.
 */
namespace Fairground.Valdren;

/// <summary>The one input of the game: a press anywhere, or a key that leads on.</summary>
public sealed class InputControllerValdren : UIBase, IPointerDown, ISubscriber
{
    const string APPLICATION_HOLDER_PREFS = "applicationStart";

    bool inputBlocked;

    /// <summary>
    /// Made from the name; whatever is assigned is dropped.
    /// </summary>
    [NotAuthored]
    public string Description { get => $"[InputController] {Name}"; set { } }

    /// <summary>In the menu the pointer reaches the tower behind it.</summary>
    bool IPointerHandler.IsListening => !inputBlocked;

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        inputBlocked = UI?.CurrentPage == Page.Base;
        Listen(Game.PauseChanged, static _ => Preferences.Set(APPLICATION_HOLDER_PREFS, 0));
    }

    protected override void OnUpdate()
    {
        // Keys count on the GameMode page alone, while a press depends on inputBlocked.
        if ((this.Hears(Key.Space) || this.Hears(Key.Right) || this.Hears(Key.Up)) && UI?.CurrentPage == Page.GameMode)
            CheckTouch();
    }

    public void OnPointerDown(PointerEvent pointer) => CheckTouch();

    public void CheckTouch()
    {
        if (PlayerData is null)
            Log.Error("PlayerData == null!", this);
        else if (CameraController is { ShowingContent: true })
            Log.Told("CameraController.ShowingContent!", this);
        else if (!inputBlocked)
            PlayerData.PerformMovement();
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        // Base blocks and GameMode frees; any other page leaves the state as it was.
        if (message == Message.SetPage && parameters.Get<Page>() is var page and (Page.Base or Page.GameMode))
            inputBlocked = page == Page.Base;
    }
}
