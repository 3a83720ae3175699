/*
 * Lists the stages behind a button that appears only when the game controller is in DevMode.
 * OnStart wires the button and fills the list with one ItemDevLevel per stage; UpdateData fills it
 * again. A press on a stage makes it the current one and asks for a reload.
 */
namespace Fairground.Valdren;

/// <summary>For developers: leads to any stage.</summary>
public sealed class PanelDevelopment : UIBase
{
    readonly Rows<IUIItem> levels = new();

    public Button? OpenDevPanelButton { get; set; }

    public SceneObject? DevContent { get; set; }

    public RectTransform? LevelsElementsPlacer { get; set; }

    protected override void OnStart()
    {
        var isOpen = GameController is { DevMode: true };
        OpenDevPanelButton?.Object.Active = isOpen;
        // The list starts closed in either mode; without DevMode no press is wired to open it.
        DevContent?.Active = false;
        if (!isOpen)
            return;
        OpenDevPanelButton?.OnPress(() => DevContent?.Active = !DevContent.Active);
        UpdateLevels();
    }

    public void UpdateData() => UpdateLevels();

    void UpdateLevels()
    {
        levels.Clear();
        levels.Fill(UIItemType.ItemDevLevel, LevelsElementsPlacer?.Object, Records.Stages.Data?.Items ?? []);
    }
}

/// <summary>One stage in that list.</summary>
public sealed class ItemDevLevel : UIBase, IUIItem
{
    DataStageValdren? stage;

    public Label? LevelName { get; set; }

    public Button? Button { get; set; }

    public UIItemType ItemType => UIItemType.ItemDevLevel;

    public void Initialize(params object?[] parameters)
    {
        stage = parameters.Get<DataStageValdren>();
        LevelName?.Text = $"[{stage?.Reference?.Order}] {stage?.Reference?.Name.Translate()}";
        Button?.OnPress(Choose);
    }

    public void DestroySelf() => Object.Destroy();

    void Choose()
    {
        // Set before the message goes out, so that whoever reloads finds the new stage already
        // chosen.
        Records.Stages.Data?.Current = stage;
        StaticType.UI.Reaction(Message.Reload);
    }
}
