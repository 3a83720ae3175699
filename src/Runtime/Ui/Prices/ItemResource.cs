using System.Numerics;

namespace Fairground.Runtime;

/// <summary>How much the player has of a resource. A click leads to where there is more of it.</summary>
public sealed class ItemResource : ItemNoxhall, IResourceCounter
{
    const int UsualDigits = 6;

    /// <summary>The tutorial points at the counter and doesn't want the player to leave.</summary>
    const long StepWithoutPages = 31;

    DataResource? resource;
    int formatDigitsCount;
    double withheld;

    /// <summary>Called by each click, before it leads anywhere.</summary>
    [NotAuthored]
    public Action? OnClick { get; set; }

    public Image? Image { get; set; }

    public Label? Value { get; set; }

    /// <summary>Only there for resources that have a page.</summary>
    public Button? Button { get; set; }

    /// <summary>The same on the whole counter.</summary>
    public Button? ButtonMain { get; set; }

    public int SoundButtonClick { get; set; } = SoundId.Resource;

    public override UIItemType ItemType => UIItemType.ItemResource;

    /// <summary>Who is quick has spent some of his reward before it has flown here.</summary>
    double Seen => Math.Max(0, (resource?.Value ?? 0) - withheld);

    /// <summary>Takes the number there step by step, where the label can count.</summary>
    CountingLabel? Counting => Value?.Get<CountingLabel>();

    /// <summary>Takes the resource, its place among its neighbours, and how many digits there is room for.</summary>
    public override void Initialize(params object?[] parameters)
    {
        if (parameters.Get<DataResource>() is not { } next)
            return;
        resource?.OnChangedItem.Remove(OnChanged);
        resource = next;
        Object.Name = $"ItemResource [{resource.ReferenceId}]";
        // Rewards of these fly here.
        if (resource.ReferenceId.Contains("gem"))
            StaticType.UI.Reaction(Message.RegisterResourceElements, resource, Value, Image);
        resource.OnChangedItem.Add(OnChanged);
        Prepare(parameters.Get<int>(1));
        OnChanged();
        Image.Show(resource.Reference?.Icon ?? "");
        Button?.Object.Active = resource.Reference is { PageOnClick: not Page.None };
        Object.SiblingIndex = parameters.Get<int>();
    }

    public void Withhold(double amount)
    {
        withheld += amount;
        OnChanged();
        // A counter that has just opened would fall back from the whole sum.
        if (amount > 0 && Counting is { } counting)
            counting.Show(counting.Value);
    }

    public override void DestroySelf() => Object.Destroy();

    protected override void OnStart()
    {
        Button?.Clicked.Add(Click);
        ButtonMain?.Clicked.Add(Click);
    }

    protected override void OnDestroy() => resource?.OnChangedItem.Remove(OnChanged);

    void OnChanged()
    {
        if (resource is null)
            return;
        if (Counting is { } counting)
            counting.Value = Seen;
        else
            Value?.Says(() => Seen.ToFormatNumber(formatDigitsCount));
        if (Image is { Picture: null })
            Image.Show(resource.Reference?.Icon ?? "");
    }

    // What the player sees for the first time doesn't count up to there.
    void Prepare(int digits)
    {
        formatDigitsCount = digits < 1 ? UsualDigits : digits;
        Counting?.Format = value => value.ToFormatNumber(formatDigitsCount);
        Counting?.Show(resource?.Value ?? 0);
    }

    void Click()
    {
        OnClick?.Invoke();
        if (resource?.Reference is not { PageOnClick: not Page.None } design || DataTutorial is { Step: StepWithoutPages })
            return;
        StaticType.UI.Reaction(Message.RequestPage, design.PageOnClick, UI?.CurrentPage ?? Page.None, resource, design.Id);
        Sounds?.Play(SoundButtonClick, Vector3.Zero);
    }
}
