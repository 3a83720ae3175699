/*
 * Waits for the message it is set to, makes the model that the parameters name, and passes it on
 * as ModelInstantiated. Reaction asks Check, then Show calls SetModel and tells the subscribers;
 * derived classes can replace Check, SetModel and the copying. It remembers its senders, so that
 * OnEnable can subscribe again and OnDestroy can unsubscribe.
 */
namespace Fairground.Shooter;

/// <summary>Shows a model when a message names one, and tells its listeners of it.</summary>
public class ModelSwitcher : BehaviourBase, ISender, ISubscriber
{
    readonly List<ISender> senders = [];
    List<Model>? models;

    /// <summary>The folder of the models.</summary>
    public string Path { get; set; } = "Models/Units/";

    /// <summary>Brings a new model.</summary>
    public Message Message { get; set; } = Message.None;

    /// <summary>Models hang below it: by default, below the switcher itself.</summary>
    public Transform Root { get => field.Alive() ?? Transform; set; } = null!;

    public Subscribers Subscribers { get; } = new();

    [NotAuthored]
    public string Description { get => $"[ModelSwitcher] {Name}"; set => Object.Name = value; }

    public void SetSender(ISender? sender)
    {
        if (sender is null)
            return;
        // A sender is listed once, however often it is given, so OnEnable and OnDestroy handle it
        // once.
        if (!senders.Contains(sender))
            senders.Add(sender);
        sender.AddSubscriber(this);
    }

    public virtual void Reaction(Message message, params object?[] parameters)
    {
        // The pattern takes both messages together, so the base page is required for SetPage as
        // well as for SignIn.
        if (message is Message.SetPage or Message.SignIn && parameters.Get<Page>() == Page.Base)
            Object.Active = true;
        if (Check(message, parameters))
            Show(parameters);
    }

    public virtual bool Check(Message message, params object?[] parameters) => message == Message;

    /// <summary>Null when the parameters name no model, or one that there isn't.</summary>
    public virtual Model? SetModel(params object?[] parameters) =>
        parameters.Get<IWeaponEntity>() is { } entity ? InstantiateModel(entity) : null;

    /// <summary>All models of the folder, once.</summary>
    public void InstantiateModels()
    {
        // An empty folder also leaves a list behind, so it is not searched again.
        if (models is not null)
            return;
        var templates = Resources.LoadAll<Model>(Path);
        Log.Info($"{Name} models is null, load from {templates.Count}", this);
        models = [.. templates.Select(InstantiateModel).OfType<Model>()];
    }

    protected virtual Model? InstantiateModel(Model template) => template.Copy(Root.Object);

    protected Model? InstantiateModel(IWeaponEntity entity)
    {
        // The slash at the end of Path is cut off, so "Models/Units/" and "Models/Units" lead to
        // the same place.
        var path = $"{Path.TrimEnd('/')}/{entity.Slot}/{entity.TemplateBase}";
        if (ResourcesLoader?.Load<Model>(path) is { } template)
            return InstantiateModel(template);
        Log.Error($"Model '{path}' is not found!", this);
        return null;
    }

    /// <summary>
    /// Listeners are told even when no model was made, and must be ready for null.
    /// </summary>
    protected void Show(params object?[] parameters) => Subscribers.Tell(Message.ModelInstantiated, [SetModel(parameters)]);

    protected void Join(object? listener)
    {
        if (listener is ISubscriber subscriber)
            Subscribers.Add(subscriber, this);
    }

    [MustCallBase]
    protected override void OnStart()
    {
        // With FighterChase the whole folder is copied at the start, and the switcher is visible
        // only if the base page is open; without a UI it is hidden.
        if (Message == Message.FighterChase)
        {
            InstantiateModels();
            Object.Active = UI?.CurrentPage == Page.Base;
        }
        // Follows the copying above, so that an IK controller inside one of the new models can be
        // found too.
        Join(GetBelow<IIKController>(alsoInactive: true));
        SetSender(StaticType.UI.Instance() as ISender);
    }

    protected override void OnEnable() => senders.ForEach(sender => sender.AddSubscriber(this));

    /// <summary>
    /// A sender may be gone before the switcher is, hence the check for life.
    /// </summary>
    [MustCallBase]
    protected override void OnDestroy() => senders.ForEach(sender => sender.Alive()?.RemoveSubscriber(this));
}
