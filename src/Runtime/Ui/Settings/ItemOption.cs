using System.Numerics;

namespace Fairground.Runtime;

/// <summary>One option: its name, its picture and the control that sets it.</summary>
public sealed class ItemOption : UIBase, IItemOption, IUIItem, ISender
{
    /// <summary>There is a template for each kind of control.</summary>
    const string Templates = "UI/Items/ItemOption/";

    const string Pictures = "Textures/OptionItems/";

    /// <summary>Between rows where no layout places them.</summary>
    const float Gap = 12;

    OptionsGroupType groupType = OptionsGroupType.Empty;
    OptionType optionType = OptionType.None;

    public int ID { get; set; }

    public Label? Title { get; set; }

    public Image? Icon { get; set; }

    public Image? Border { get; set; }

    public IItemOptionElement? UiElement { get; set; }

    public Subscribers Subscribers { get; } = new();

    [NotAuthored]
    public string Description { get => $"[ItemOption] {Name}"; set => Object.Name = value; }

    public OptionsGroupType GroupType => groupType;

    public OptionType OptionItemType => optionType;

    public UIItemType ItemType => UIItemType.ItemOption;

    [NotAuthored]
    string IItemOption.Name { get => Name; set => Object.Name = value; }

    /// <summary>A row that suits the option: a list for choices, a switch for yes or no, else a slider.</summary>
    public static ItemOption? Create(SceneObject parent, int index, IOptionEntity option)
    {
        var kind = option switch
        {
            { Type: OptionType.About } => "Textbox",
            { Values.Length: > 0 } => "Dropdown",
            { Value: { Min: 0, Max: 1 } } => "Toggle",
            _ => "Slider",
        };
        var (name, icon) = ($"{option.Type}", (option as OptionEntity)?.Icon ?? "");
        object?[] parameters = [index, index, name, icon, option.Title, option];
        var row = ItemsFactory.Instance?.Create(Templates + kind, parent, parameters) as ItemOption;
        row?.Object.Name = name;
        return row;
    }

    public void Initialize(object?[] parameters)
    {
        if (parameters.Get<IOptionEntity>() is not { } option)
            return;
        var (icon, title) = (parameters.Get<string>(1) ?? "", parameters.Get<string>(2) ?? "");
        Init(parameters.Int(), parameters.Get<int>(1), icon, title, option);
    }

    public void Move(int index) => Rect.AnchoredPosition = new Vector2((Width + Gap) * index, 0);

    public void Active(bool enable)
    {
        Object.Active = enable;
        if (enable)
            SetOptionValue(GetOptionValue());
    }

    public float GetOptionValue() => UiElement?.GetValue() ?? 0;

    public void SetOptionValue(float value) => UiElement?.SetValue(value);

    /// <summary>Takes the value of its own option; those of others don't concern it.</summary>
    public void SetOptionValue(OptionEntity e)
    {
        if (e.Type == optionType)
            SetOptionValue(e.Value.Current);
    }

    /// <summary>The row was clicked.</summary>
    public void OnClick() => ChangeParameter();

    /// <summary>Its option is told again.</summary>
    public void ChangeParameter() => Subscribers.Tell(Message.OptionSave, [this]);

    public void DestroySelf() => Object.Destroy();

    void Init(int index, int id, string icon, string title, IOptionEntity option)
    {
        if (StaticType.UI.Instance() is ISubscriber hub)
            Subscribers.Add(hub, this);
        Move(index);
        ID = id;
        Title?.ShowKey(title);
        if (icon.Length > 0)
            Icon?.Picture = ResourcesLoader?.Load<Picture>(Pictures + icon);
        (groupType, optionType) = (option.GroupType, option.Type);
        (UiElement as IUIItem)?.Initialize(Describe(option));
    }

    // Each control picks out what it needs, by type and place.
    static object?[] Describe(IOptionEntity option)
    {
        var choices = option.Values?.Select(choice => (object?)$"{choice}").ToList();
        var (min, now, max) = (option.Value.Min, option.Value.Current, option.Value.Max);
        return [option.Type, choices, (int)now, min, max, now, now != 0, choices?.FirstOrDefault()];
    }
}
