namespace Fairground.Runtime;

/// <summary>
/// Sends an effect back to the pool some time after it has appeared. Who wants to keep one longer disables this, and
/// gives it back himself.
/// </summary>
public sealed class PutIntoPullByTimer : BehaviourBase
{
    /// <summary>The effect's number.</summary>
    public int Id { get; set; } = -1;

    /// <summary>In seconds.</summary>
    public float Timer { get; set; } = 1.5f;

    protected override void OnEnable() => Put();

    /// <summary>Begins to count, anew if it already did.</summary>
    public void Put() => Coroutines?.StartStaticCoroutine(this, Return());

    IEnumerator<Wait> Return()
    {
        yield return Wait.Seconds(Timer);
        if (Enabled && !IsLeaving)
            Effects?.PutIntoPool(Id, Get<Particles>());
    }
}

/// <summary>Lets its object go after some seconds.</summary>
public sealed class DestroyByTimer : Component
{
    public float Timer { get; set; } = 1.5f;

    protected override void OnStart() => Object.Destroy(Timer);
}
