/*
 * Keeps a counter for each resource that was ever asked for, and shows those of the present list.
 * Set creates or renews the counters and stores the list; Reveal then switches each on or off by
 * that list and by the tutorial's step. Reaching the Main or Base page brings the default list
 * back.
 */
namespace Fairground.Fusemark;

/// <summary>What the player has beside gold: one counter for each resource. A shop shows those that it takes.</summary>
public sealed class PanelPlayer : UIBase, ISubscriber
{
    /// <summary>Stardust is no word for a newcomer.</summary>
    const long StepBeforePremium = 27;

    const long StepBefore = 1;

    /// <summary>
    /// By resource id. Counters that leave the list are hidden and kept, ready for the next time.
    /// </summary>
    readonly Dictionary<string, ItemResource> resourceItems = [];
    List<string> shown = [];

    public static PanelPlayer? Instance => Scenes.First<PanelPlayer>();

    public SceneObject? ResourcesRoot { get; set; }

    string ISubscriber.Description { get => Name; set => Object.Name = value; }

    static ReferenceResources? Design => GetRefs<ReferenceResources>(ReferenceType.Resources);

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.SetPage && parameters.Get<Page>() is Page.Main or Page.Base)
            Set(Design?.DefaultFilter);
    }

    /// <summary>Shows these, in their order; without a list all that can be seen.</summary>
    public void Set(List<string>? filter)
    {
        // Only null means all visible ones: an empty list shows nothing.
        shown = filter ?? [.. (Design?.Records ?? []).Where(static design => design.IsVisible).Select(static design => design.Id)];
        foreach (var (index, id) in shown.Index())
        {
            // An id without data gets no counter, and those after it keep their index.
            if (GetData<DataResource>(ReferenceType.Resources, id) is not { Reference: { } design } resource)
                continue;
            if (resourceItems.TryGetValue(id, out var item))
                item.Initialize(resource, index);
            else
                resourceItems.Add(id, design.ItemType.Create<ItemResource>(ResourcesRoot, resource, index)!);
        }
        // Comes last, because the counters just created must be judged by list and step too.
        Reveal();
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        Set(Design?.DefaultFilter);
        if (DataTutorial is { } tutorial)
            Listen(tutorial.OnChangedItem, Reveal);
    }

    void Reveal()
    {
        foreach (var (id, item) in resourceItems)
        {
            // Premium appears from step 28 and the others from step 2; without tutorial data the
            // list alone decides.
            item.Object.Active = shown.Contains(id)
                && (DataTutorial is not { } tutorial || tutorial.Step > (id == CommonRecords.Premium ? StepBeforePremium : StepBefore));
        }
    }
}
