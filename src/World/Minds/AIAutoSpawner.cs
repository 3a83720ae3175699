namespace Fairground.World;

/// <summary>Sends so many newcomers on ways of their own, one after the other. Who they are, others say. No game uses it yet.</summary>
public sealed class AIAutoSpawner : Component
{
    const float SecondsBetween = 10;

    public int Count { get; set; } = 5;

    /// <summary>The next one takes this way.</summary>
    public SceneEvent<Way> Came { get; } = new();

    public static AIAutoSpawner Create(SceneObject thing) => thing.Add<AIAutoSpawner>();

    protected override void OnStart() => Run(Spawn());

    IEnumerator<Wait> Spawn()
    {
        while (Count >= 1)
        {
            yield return Wait.Seconds(SecondsBetween);
            Count--;
            if (StaticType.Ways.Instance<IWays>()?.GetRandom() is { } way)
                Came.Raise(this, way);
        }
    }
}
