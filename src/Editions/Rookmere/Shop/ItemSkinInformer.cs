using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Says of the chosen thing whether it is in use, and how to get it when a quest unlocks it.</summary>
public sealed class ItemSkinInformer : UIBase, IUIItem
{
    DataObjectPellix? dataObject;
    bool isShowing;

    /// <summary>There for what the player has.</summary>
    public SceneObject SelectedContainer { get; set; } = null!;

    /// <summary>There while its quest isn't done.</summary>
    public SceneObject UnawailableContainer { get; set; } = null!;

    public Gauge ProgressSlider { get; set; } = null!;

    public Label ProgressText { get; set; } = null!;

    public Label TaskCaptionText { get; set; } = null!;

    /// <summary>Takes it into use.</summary>
    public Toggle SelectionToggle { get; set; } = null!;

    public SceneObject SelectCaption { get; set; } = null!;

    public SceneObject SelectedCaption { get; set; } = null!;

    /// <summary>A number of the sound library; -1 for none.</summary>
    public int SoundOnClick { get; set; } = -1;

    public UIItemType ItemType => UIItemType.ItemSkinInformer;

    protected override void OnStart() => SelectionToggle.Changed.Add(_ => ChangeSelectionText(withSound: true));

    public void Initialize(params object?[] parameters) => UpdateItem(parameters.Get<DataObjectPellix>());

    public void UpdateItem(DataObjectPellix? next)
    {
        if (next is null)
            return;
        dataObject = next;
        // Showing how it stands is no choice of the player's.
        isShowing = true;
        SelectionToggle.IsOn = next.IsCurrent;
        SelectionToggle.Interactable = !next.IsCurrent;
        isShowing = false;
        UpdateData();
    }

    public void DestroySelf() => Object.Destroy();

    void UpdateData()
    {
        if (dataObject is not { Reference: { } design } || Payer is not { } payer)
            return;
        var isOwned = dataObject.Available(payer);
        SelectedContainer.Active = isOwned;
        UnawailableContainer.Active = !isOwned && design.Requirement?.Check(payer) == false;
        if (UnawailableContainer.Active && design.Requirement is { } quest)
        {
            ProgressSlider.Value = (float)quest.Percent(payer);
            ProgressText.Text = quest.Text(payer);
            TaskCaptionText.Text = quest.Description;
        }
        ShowCaptions();
    }

    void ChangeSelectionText(bool withSound)
    {
        ShowCaptions();
        if (!isShowing && SelectionToggle.IsOn)
            SelectSkin(withSound);
    }

    void ShowCaptions()
    {
        SelectCaption.Active = !SelectionToggle.IsOn;
        SelectedCaption.Active = SelectionToggle.IsOn;
    }

    void SelectSkin(bool withSound)
    {
        if (withSound)
            Sounds?.Play(SoundOnClick, Vector3.Zero);
        if (dataObject is { DataCollection: DataObjectsPellix all })
            all.SetCurrent(dataObject);
    }
}
