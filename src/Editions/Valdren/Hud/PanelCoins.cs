using System.Numerics;

namespace Fairground.Valdren;

/// <summary>Lets coins fly over the screen. They are the player's already; the counters go up as they land.</summary>
public sealed class PanelCoins : UIBase, ISubscriber
{
    const float SecondsBetween = 0.007f;

    readonly List<Routine> spawns = [];

    /// <summary>How long they fall before they fly.</summary>
    public Clamper ShowTime { get; init; } = new(0, 0.45f, 0.75f);

    public SoundGetter SoundOnSpownCoin { get; set; } = new();

    [NotAuthored]
    public string Description { get => $"[PanelCoins] {Name}"; set { } }

    protected override void OnStart() => this.Hear(StaticType.UI);

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.SpawnCoin)
            return;
        spawns.RemoveAll(static spawn => !spawn.IsRunning);
        if (parameters.Get<bool>())
        {
            spawns.ForEach(static spawn => spawn.Stop());
            return;
        }
        var target = parameters.Get<RectTransform>();
        if (target is null)
            Log.Error("Coins have no place to fly to: name the counter.", this);
        var (count, resource) = (parameters.Get<long>(), parameters.Get<DataResource>());
        if (GameController is GameControllerValdren controller)
        {
            controller.SessionSpawnedCoins += count;
            controller.FlyingCoins += count;
        }
        // In this order: the counter falls back by what it withholds.
        resource?.Increment(count);
        target?.Object.GetBelow<ItemResource>()?.Withhold(count);
        spawns.Add(Run(Spawn(count, target, resource, parameters.Get<Vector2>(), ShowTime.RandomValue())));
    }

    /// <summary>Some coins have come to their counter, or will never fly there.</summary>
    internal static void Land(RectTransform? target, long count)
    {
        target.Alive()?.Object.GetBelow<ItemResource>(alsoInactive: true)?.Withhold(-count);
        if (GameController is GameControllerValdren controller)
            controller.FlyingCoins -= count;
    }

    IEnumerator<Wait> Spawn(long count, RectTransform? target, DataResource? resource, Vector2 start, float seconds)
    {
        var place = new Vector3(start, 0);
        try
        {
            while (count > 0)
            {
                // Several at once in a late frame.
                for (var due = MathF.Ceiling(Time.Delta / SecondsBetween); due > 0 && count > 0; due--, count--)
                    UIItemType.ItemCoin.Create(Object, place, target, resource, seconds);
                SoundOnSpownCoin.Play(Transform, place);
                yield return Wait.Frame;
            }
        }
        finally
        {
            if (count > 0)
                Land(target, count);
        }
    }
}
