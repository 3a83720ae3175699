namespace Fairground.Runtime;

/// <summary>
/// Shows what a new rank gives: pictures of it pop up in the middle, scatter and fly to where it is counted. The player
/// has it when the last one lands, and at the latest when there is nobody left to show it.
/// </summary>
public sealed partial class PanelAddResources : UIBase, ISubscriber
{
    readonly Dictionary<DataResource, ResourceElements> dict = [];

    /// <summary>Those that haven't landed, in the order in which they began.</summary>
    readonly List<Flight> flights = [];

    /// <summary>Each flying picture is a copy of this one.</summary>
    public Image? Template { get; set; }

    /// <summary>Seconds before a flight.</summary>
    public ReferenceGetter Delay { get; set; } = new(ReferenceType.Longs, "");

    /// <summary>Seconds of the way to the counter, shared out among the pictures of a flight.</summary>
    public ReferenceGetter Time { get; set; } = new(ReferenceType.Longs, "");

    /// <summary>Pictures of a flight.</summary>
    public ReferenceGetter Sprites { get; set; } = new(ReferenceType.Longs, "");

    public Particles? Part { get; set; }

    [NotAuthored]
    public string Description
    {
        get => $"[PanelAddResources] {Name}";
        set => Object.Name = value;
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.RegisterResourceElements && parameters.Get<DataResource>() is { } resource)
            Register(resource, new ResourceElements(parameters.Get<Label>(), parameters.Get<Image>()));
        else if (message == Message.AnimateResources && parameters.Get<ReferenceRank>() is { } rank)
            Animate(rank.Rewards);
    }

    // Not with the start: counters of the same screen start before this panel.
    protected override void OnWake()
    {
        base.OnWake();
        StaticType.UI.AddSubscriber(this);
        StaticType.NetEventsDispatcher.AddSubscriber(this);
        // The game may end here, and its tables go before this panel does.
        Listen(Game.PauseChanged, isPaused => LandAll());
    }

    // Whatever a flight flies to can go while it is on its way.
    protected override void OnUpdate()
    {
        for (var i = flights.Count - 1; i >= 0; i--)
        {
            if (!flights[i].Target.Image.IsAlive())
                Land(flights[i]);
        }
    }

    protected override void OnDisable() => LandAll();

    protected override void OnDestroy()
    {
        StaticType.UI.RemoveSubscriber(this);
        StaticType.NetEventsDispatcher.RemoveSubscriber(this);
    }

    void Register(DataResource resource, ResourceElements elements)
    {
        dict[resource] = elements;
        Log.Info($"registered for {resource.ReferenceId}", this);
    }

    void Animate(ReferenceRewardsUniversal prices)
    {
        foreach (var price in prices.Records)
        {
            if (Plan(price) is { } flight)
                Begin(flight);
            else if (Payer is { } payer)
                price.Pay(payer);
        }
    }

    /// <summary>Null for what isn't counted on the screen.</summary>
    Flight? Plan(IPrice price)
    {
        if (price.ResourceType != ReferenceType.Resources || !IsRunning || Template is null || TweenEngine is null)
            return null;
        if (GetData<DataResource>(ReferenceType.Resources, price.ResourceId) is { } resource
            && dict.GetValueOrDefault(resource) is { Image: { } image } target && image.IsAlive())
            return new Flight(price, resource, target);
        Log.Info($"not found res {price.ResourceId}", this);
        return null;
    }

    void Begin(Flight flight)
    {
        flights.Add(flight);
        Run(Fly(flight));
    }

    void LandAll()
    {
        while (flights.Count > 0)
            Land(flights[0]);
    }

    void Land(Flight flight)
    {
        if (flights.Remove(flight) && Payer is { } payer)
            flight.Price.Pay(payer);
    }
}
