using System.Numerics;

namespace Fairground.Valdren;

/// <summary>Lets coins fly over the screen.</summary>
public sealed class PanelCoins : UIBase, ISubscriber
{
    const float SecondsBetween = 0.007f;

    readonly List<Routine> spawns = [];

    /// <summary>How long they fall before they fly.</summary>
    public Clamper ShowTime { get; init; } = new(0, 0.45f, 0.75f);

    public SoundGetter SoundOnSpownCoin { get; set; } = new();

    [NotAuthored]
    public string Description { get => $"[PanelCoins] {Name}"; set { } }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        Listen(Game.PauseChanged, _ => spawns.ForEach(static spawn => spawn.Stop()));
    }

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
        spawns.Add(
            Run(Spawn(parameters.Get<long>(), target, parameters.Get<DataResource>(), parameters.Get<Vector2>(), ShowTime.RandomValue())));
    }

    IEnumerator<Wait> Spawn(long count, RectTransform? target, DataResource? resource, Vector2 start, float seconds)
    {
        var place = new Vector3(start, 0);
        try
        {
            while (count > 0)
            {
                count--;
                UIItemType.ItemCoin.Create(Object, place, target, resource, seconds);
                SoundOnSpownCoin.Play(Transform, place);
                yield return Wait.Seconds(SecondsBetween);
            }
        }
        finally
        {
            // The game may be closing: they are his without having jumped out.
            if (count > 0)
                resource?.Increment(count);
        }
    }
}
