namespace Fairground.Runtime;

/// <summary>Makes rows from templates, for as long as the game runs.</summary>
public sealed class ItemsFactory : BehaviourBase
{
    static readonly PerRun<ItemsFactory?> instance = new(() => null);

    List<SceneObject>? templates;

    public static ItemsFactory? Instance => instance.Value.Alive();

    [Template("SystemInstantiator/ItemsFactory")]
    static SceneObject Service() => [new ItemsFactory()];

    public string PathToItems { get; set; } = "UI/Items";

    protected override void OnWake()
    {
        instance.Value = this;
        Object.SurviveSceneChanges();
    }

    protected override void OnDestroy()
    {
        if (instance.Value == this)
            instance.Value = null;
    }

    /// <summary>Null when there is no such row.</summary>
    public T? Create<T>(UIItemType type, SceneObject? parent, params object?[] parameters) where T : class =>
        Create(type, parent, parameters) as T;

    public IUIItem? Create(UIItemType type, SceneObject? parent, params object?[] parameters) =>
        Create($"{PathToItems}/ItemType/{NameOf(type)}", parent, parameters);

    public IUIItem? Create(string path, SceneObject? parent, params object?[] parameters)
    {
        if (Resources.Load<SceneObject>(path) is not { } template)
        {
            Log.Error($"{Name}: Path '{path}' is not found", this);
            return null;
        }
        if (template.Copy(parent).Get<IUIItem>() is not { } row)
        {
            Log.Error($"{Name}: Type of 'IItems' in path '{path}' is not found", this);
            return null;
        }
        row.Initialize(parameters);
        return row;
    }

    string NameOf(UIItemType type)
    {
        // A game's own types have no names: the row itself says which of them it is.
        if (!Enum.IsDefined(type))
        {
            templates ??= Resources.LoadAll<SceneObject>($"{PathToItems}/ItemType");
            return templates.Find(template => template.Get<IUIItem>()?.ItemType == type)?.Name ?? $"{type}";
        }
        // Two kinds of rows share a number: a game has one or the other.
        if (type != UIItemType.ItemOfferView)
            return type.ToString();
        const string offer = nameof(UIItemType.ItemOfferView);
        return Resources.Load<SceneObject>($"{PathToItems}/ItemType/{offer}") is null ? nameof(UIItemType.ItemRankView) : offer;
    }
}
