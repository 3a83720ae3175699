namespace Fairground.Fusemark;

/// <summary>What a ship is good for: a number, and beside it a bar that compares it with the player's best.</summary>
public sealed class ItemCharacterFusemark : UIBase, IUIItem
{
    const string Folder = "UI/Items/ItemType";

    public Label? CharacterName { get; set; }

    public Label? CharacterValueCaption { get; set; }

    public BarGauge? CharacterSlider { get; set; }

    /// <summary>Marks the ships that can't be had yet.</summary>
    public SceneObject? UnavailablePlacer { get; set; }

    public UIItemType ItemType => UIItemType.ItemCharacterView;

    /// <summary>
    /// Takes its name, its value, whether it can't be had, the key of the time that it takes for the value, and its share of the best.
    /// </summary>
    public void Initialize(params object?[] parameters)
    {
        CharacterName?.ShowKey(parameters.Str());
        CharacterName?.Object.Active = parameters.Str() is { Length: > 0 };
        var (value, time) = (parameters.Get<double>(), parameters.Get<string>(1) ?? "");
        CharacterValueCaption?.Says(() => $"+{value.ToFormatNumber()}/{time.Translate()}");
        CharacterSlider?.Value = parameters.Get<float>();
        CharacterSlider?.Object.Active = parameters.Get<float>() > 0;
        UnavailablePlacer?.Active = parameters.Get<bool>();
    }

    public void DestroySelf() => Object.Destroy();

    [Template($"{Folder}/ItemEarningView")]
    static SceneObject WithShare()
    {
        var bar = Bar(0).As(out BarGauge share).Size(240, 18).AtLeast(60, 18).Grows(0, 0);
        var locked = Picture(Icons.Lock, 34);
        var words = Row(locked, Text("", 38).As(out Label name), Text("", 36).As(out Label value)).Spaced(10);
        return Column(words, bar).Spaced(4).Gathered(Spot.Left).OnPanel().With(new ItemCharacterFusemark
        {
            CharacterName = name,
            CharacterValueCaption = value,
            CharacterSlider = share,
            UnavailablePlacer = locked,
        });
    }

    [Template($"{Folder}/ItemEarningViewC")]
    static SceneObject Alone() => Row(Text("", 38).As(out Label name), Caption("", 46).As(out Label value)).Spaced(14).OnPanel()
        .With(new ItemCharacterFusemark { CharacterName = name, CharacterValueCaption = value });
}
