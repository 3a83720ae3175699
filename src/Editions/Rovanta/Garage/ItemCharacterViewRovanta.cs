namespace Fairground.Rovanta;

/// <summary>How a certain value of a vehicle looks.</summary>
/// <param name="PercentFill">From 0 to 3 bars, in steps of a half.</param>
public sealed record FillOption(SettingName ParamName, float Value, float PercentFill, Color ColorFill);

/// <summary>What a vehicle can do, as three bars. A tap tells what they stand for.</summary>
public sealed class ItemCharacterViewRovanta : UIBase, IUIItem, ISubscriber
{
    const float LongestHint = 2;
    const float HintSecondsPerLetter = 0.6f;

    Routine? hint;

    /// <summary>For values that have no look of their own.</summary>
    public FillOption DefaultOption { get; set; } = new(SettingName.Speed, 0, 1, Color.White);

    public List<FillOption> FillOptions { get; } = [];

    public Image? Image { get; set; }

    public List<Gauge> ValueThings { get; } = [];

    public Button? ItemButton { get; set; }

    public SceneObject? HintPlace { get; set; }

    public Label? HintCharacterName { get; set; }

    public float ShowTime { get; set; } = LongestHint;

    public UIItemType ItemType => UIItemType.ItemCharacterView;

    [NotAuthored]
    public string Description { get => $"[ItemCharacterView] {Name}"; set { } }

    protected override void OnStart()
    {
        ItemButton?.Clicked.Add(OnItemClick);
        this.Hear(StaticType.UI);
    }

    public void Initialize(params object?[] parameters) =>
        UpdateData(parameters.Get<string>() ?? "", parameters.Get<float>(), parameters.Get<string>(1) ?? "", parameters.Get<SettingName>());

    public void DestroySelf() => Object.Destroy();

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ItemClick || message == Message.HideHint && parameters.Int() != Object.GetHashCode())
            HintPlace?.Active = false;
    }

    public void UpdateData(string icon, float value, string hintKey, SettingName setting)
    {
        if (icon.Length > 0)
            Image.Show(icon);
        var option = FillOptions.Find(option => option.ParamName == setting && option.Value == value) ?? DefaultOption;
        for (var i = 0; i < ValueThings.Count; i++)
        {
            ValueThings[i].Tint = option.ColorFill;
            // The first bar is always full: nobody wants a vehicle that can do nothing.
            ValueThings[i].Value = i == 0 ? 1 : MathF.Ceiling(2 * Math.Clamp(option.PercentFill - i, 0, 1)) / 2;
        }
        if (hintKey.Length == 0 || HintCharacterName is null)
            return;
        HintCharacterName.Key = hintKey;
        ShowTime = MathF.Min(LongestHint, HintSecondsPerLetter * hintKey.Length);
    }

    void OnItemClick()
    {
        StaticType.UI.Reaction(Message.HideHint, Object.GetHashCode());
        hint?.Stop();
        hint = Run(ShowHint());
    }

    IEnumerator<Wait> ShowHint()
    {
        HintPlace?.Active = true;
        yield return Wait.Seconds(ShowTime);
        HintPlace?.Active = false;
    }
}
