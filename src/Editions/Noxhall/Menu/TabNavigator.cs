/*
 * Switches between tabs through one shared callback. A click makes a tab send its id through the
 * navigator's OnSelect, and each tab compares that id with its own to show or hide its page.
 * Nobody stores which tab is chosen.
 */
namespace Fairground.Noxhall;

/// <summary>Shows one of several pages in a window. Others may listen to which one it is.</summary>
public sealed class TabNavigator
{
    public List<TabItem> Tabs { get; init; } = [];

    /// <summary>
    /// The tabs subscribe here as well, so others have to add with +=; a plain assignment after
    /// Init would cut the tabs off.
    /// </summary>
    [NotAuthored]
    public Action<string>? OnSelect { get; set; }

    public void Init()
    {
        // All tabs have to subscribe before the first is chosen, or the later ones wouldn't hide
        // their pages.
        foreach (var tab in Tabs)
            tab.Init(this);
        if (Tabs is [var first, ..])
            first.OnPageClick();
    }
}

public sealed class TabItem
{
    TabNavigator? parent;

    public string Id { get; set; } = "";

    public SceneObject PagePlace { get; set; } = null!;

    public Button ButtonSelector { get; set; } = null!;

    /// <summary>There while the tab is chosen.</summary>
    public SceneObject SelectorView { get; set; } = null!;

    /// <summary>There while another one is.</summary>
    public SceneObject? Disabler { get; set; }

    public bool ChangeTextColor { get; set; }

    public Label? ButtonCaption { get; set; }

    public Color SelectedTextColor { get; set; } = Color.White;

    public Color UnselectedTextColor { get; set; } = new(0.5f, 0.5f, 0.5f);

    public void Init(TabNavigator parent)
    {
        this.parent = parent;
        // A second Init would subscribe the tab again, so it should run once.
        parent.OnSelect += OnSelectOwn;
        ButtonSelector.Clicked.Add(OnPageClick);
    }

    /// <summary>
    /// Before Init there is no parent, and a call does nothing.
    /// </summary>
    public void OnPageClick() => parent?.OnSelect?.Invoke(Id);

    public void OnSelectOwn(string id)
    {
        // Ids have to differ: two tabs with the same one would show both pages.
        var isSelected = id == Id;
        SelectorView.Active = PagePlace.Active = isSelected;
        Disabler?.Active = !isSelected;
        if (ChangeTextColor)
            ButtonCaption?.Tint = isSelected ? SelectedTextColor : UnselectedTextColor;
    }
}
