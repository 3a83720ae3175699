using System.Numerics;

namespace Fairground.Quiblo;

/// <summary>All levels, to play any of them.</summary>
public sealed class WindowLevels : Window
{
    /// <summary>The first that isn't done: whoever has played an old one again finds his place by it.</summary>
    public static DataLevel? Next => Records.Levels.Data is { } levels
        ? levels.ItemsSorted.OfType<DataLevel>().FirstOrDefault(level => !level.Completed) ?? levels.CurrentLevel
        : null;

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        GetBelow<PanelCollection>()!.UpdateAll();
        ShowNext();
    }

    // Whoever is far into the game needn't look for where he is: his row is in the middle, unless the list ends before.
    void ShowNext()
    {
        if (GetBelow<ScrollView>() is not { Content: { } content } list || Next?.Reference is not { } next)
            return;
        Layout.Run();
        var rows = MathF.Ceiling(Records.Levels.Data!.Items.Count / (float)LevelCards.LevelsInARow);
        var middle = (next.Order / LevelCards.LevelsInARow + 0.5f) / rows * content.Height;
        list.Position = new Vector2(0, 1 - (middle - list.Rect.Height / 2) / MathF.Max(1, content.Height - list.Rect.Height));
    }
}

/// <summary>A level in the list.</summary>
public sealed class ItemLevelQuiblo : UIBase, IUIItem
{
    DataLevel? dataLevelQuiblo;

    public Button? Button { get; set; }

    public Label? Text { get; set; }

    /// <summary>The mark of a level that is done.</summary>
    public SceneObject? Toggle { get; set; }

    /// <summary>The mark of the level that is the player's next.</summary>
    public SceneObject? Here { get; set; }

    public UIItemType ItemType => UIItemType.ItemLevel;

    public void Initialize(params object?[] parameters)
    {
        if (dataLevelQuiblo is null && parameters.Get<DataLevel>() is { } level)
        {
            dataLevelQuiblo = level;
            Button?.OnPress(OnClick);
            Object.Name = $"{level.Reference?.Order + 1}";
            Text?.Text = Object.Name;
        }
        Toggle?.Active = dataLevelQuiblo?.Completed == true;
        Here?.Active = dataLevelQuiblo == WindowLevels.Next;
    }

    public void DestroySelf() => Object.Destroy();

    void OnClick()
    {
        // The one that is next keeps its number: after the last level the best ones come again, and go on counting.
        if (Records.Levels.Data is { } levels && dataLevelQuiblo?.Reference is { } design && levels.CurrentLevel != dataLevelQuiblo)
            levels.Current = design.Order;
        Scenes.First<GameControllerQuiblo>()?.StartGame();
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
    }
}
