using System.Numerics;

namespace Fairground.Runtime;

/// <summary>
/// Shows what a new rank gives: pictures of it pop up in the middle, scatter and fly to where it is counted. The player
/// has it from the beginning; what he sees of his riches grows when the last picture lands.
/// </summary>
public sealed class PanelAddResources : UIBase, ISubscriber
{
    /// <summary>Twice so long a flight waits for each one before it, unless that has landed meanwhile.</summary>
    const float SecondsBetween = 2;

    const float PopSeconds = 1.5f;
    const float ApproachAfter = 0.02f;
    const float PopSize = 0.7f, LandingSize = 0.4f;

    /// <summary>How far it drifts, in canvas units.</summary>
    const int Scatter = 100;

    /// <summary>How far beside its straight way the control point of the arc lies, as a part of that way.</summary>
    const float Bend = 0.35f;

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
        this.Hear(StaticType.UI);
        this.Hear(StaticType.NetEventsDispatcher);
    }

    protected override void OnDisable()
    {
        while (flights.Count > 0)
            Land(flights[0]);
    }

    void Register(DataResource resource, ResourceElements elements)
    {
        dict[resource] = elements;
        Log.Info($"registered for {resource.ReferenceId}", this);
    }

    void Animate(ReferenceRewardsUniversal prices)
    {
        if (Payer is not { } payer)
            return;
        foreach (var price in prices.Records)
        {
            var flight = Plan(price);
            var before = flight?.Resource.Value ?? 0;
            price.Pay(payer);
            if (flight is not null)
                Begin(flight, flight.Resource.Value - before);
        }
    }

    /// <summary>Null for what isn't counted on the screen.</summary>
    Flight? Plan(IPrice price)
    {
        if (price.ResourceType != ReferenceType.Resources || !IsRunning || Template is null || TweenEngine is null)
            return null;
        if (ReferenceType.Resources.GetData<DataResource>(price.ResourceId) is { } resource
            && dict.GetValueOrDefault(resource) is { Image: { } image } target && image.IsAlive())
            return new Flight(resource, target);
        Log.Info($"not found res {price.ResourceId}", this);
        return null;
    }

    void Begin(Flight flight, double amount)
    {
        flight.Amount = amount;
        flight.Counter?.Withhold(amount);
        flights.Add(flight);
        Run(Fly(flight));
    }

    void Land(Flight flight)
    {
        if (flights.Remove(flight))
            flight.Counter.Alive()?.Withhold(-flight.Amount);
    }

    // The way of the pictures. Chance makes each a little different: how long it takes, where it drifts, how it turns.

    sealed class Flight(DataResource resource, ResourceElements target)
    {
        public DataResource Resource => resource;

        public ResourceElements Target => target;

        /// <summary>Null where a game counts in a way of its own: that number grows at once.</summary>
        public IResourceCounter? Counter { get; } = target.Image?.GetAbove<IResourceCounter>();

        public double Amount { get; set; }
    }

    IEnumerator<Wait> Fly(Flight flight)
    {
        yield return Wait.Seconds(0.1f);
        while (UI is { IsAtHome: false })
            yield return Wait.Seconds(1);
        var pause = ValueOf(Delay, 0) / 2f;
        yield return Wait.Seconds(pause + SecondsBetween * flights.IndexOf(flight));
        yield return Wait.Seconds(SecondsBetween * flights.IndexOf(flight));
        // The counter may have gone meanwhile.
        if (!flight.Target.Image.IsAlive())
            Land(flight);
        if (!flights.Contains(flight))
            yield break;
        Part?.Play();
        yield return Wait.Seconds(pause);
        var count = Math.Max(1, ValueOf(Sprites, 12));
        var seconds = ValueOf(Time, 8) / (float)count;
        for (var i = 0; i < count; i++)
        {
            Send(flight, i, seconds, isLast: i == count - 1);
            yield return Wait.Seconds(0.02f + Chance.Range(0, 0.02f));
        }
    }

    // Games that have no such record get along with a usual value.
    static long ValueOf(ReferenceGetter getter, long usual) =>
        getter.ReferenceId.Length > 0 && getter.GetData<DataLong>() is { } data ? data.Value : usual;

    void Send(Flight flight, int number, float seconds, bool isLast)
    {
        var (engine, extra) = (TweenEngine!, Chance.Range(0, 0.4f));
        var popping = PopSeconds + extra;
        var icon = MakeIcon(flight.Resource, number);
        Tune(engine.Scale(icon, new Vector3(PopSize + extra, PopSize + extra, 1), popping), Ease.OutBack);
        Tune(engine.LocalRotate(icon, Turn(720), popping * 2 / 3, RotateMode.FastBeyond360), Ease.OutSine);
        var drifting = engine.LocalMove(icon, new Vector3(Around(Scatter), Around(Scatter), 0), popping);
        Tune(drifting, Ease.OutSine);
        engine.OnComplete(drifting, () => Approach(flight, icon, seconds, isLast));
    }

    RectTransform MakeIcon(DataResource resource, int number)
    {
        var icon = Template!.Copy(Object);
        icon.Object.Name = $"{resource.ReferenceId} {number}";
        icon.Object.Active = true;
        icon.Tint = Color.White;
        icon.Show(resource.Reference?.GetSprite());
        icon.Show(resource.Reference?.GetSprite("noBorder"));
        icon.Rect.AnchorMin = icon.Rect.AnchorMax = new Vector2(0.5f);
        icon.Rect.AnchoredPosition = Vector2.Zero;
        icon.Rect.LocalEulerAngles = Turn(180);
        return icon.Rect;
    }

    void Approach(Flight flight, RectTransform icon, float seconds, bool isLast)
    {
        if (TweenEngine is not { } engine || flight.Target.Image.Alive() is not { } counter)
        {
            icon.Object.Destroy();
            Land(flight);
            return;
        }
        icon.Object.SetParent(counter.Object, keepWorldPlace: true);
        Tune(engine.Scale(icon, new Vector3(LandingSize, LandingSize, 1), seconds), Ease.OutSine, ApproachAfter);
        Tune(engine.LocalRotate(icon, Turn(1800), seconds, RotateMode.FastBeyond360), Ease.OutSine, ApproachAfter);
        var arc = new Arc(icon, new Vector3(50 + ExtensionMethods.GetRandom(50), 0, 0), Bend);
        var flying = engine.To(static () => 0f, arc.Move, 1, seconds);
        Tune(flying, Ease.OutSine, ApproachAfter);
        engine.SetTarget(flying, icon);
        engine.OnComplete(flying, () => Arrive(flight, icon, isLast));
    }

    void Arrive(Flight flight, RectTransform icon, bool isLast)
    {
        icon.Object.Destroy();
        flight.Target.Label.Alive()?.Transform.TweenScale(null, 1.15f, 0.05f, TweenMode.PingPong, 1, false);
        Sounds?.Play(SoundId.Count, Vector3.Zero);
        if (isLast)
            Land(flight);
    }

    static void Tune(string tween, Ease ease, float delay = 0)
    {
        TweenEngine?.SetEase(tween, ease);
        TweenEngine?.SetDelay(tween, delay);
    }

    static Vector3 Turn(int most) => new(0, 0, Around(most));

    static int Around(int most) => ExtensionMethods.GetRandom(most, bothSignes: true);
}
