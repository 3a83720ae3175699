using System.Numerics;

namespace Fairground.Valdren;

/// <summary>Jumps out, falls and spins, and then flies to where it is counted.</summary>
public sealed class ItemCoin : UIBase, IUIItem
{
    /// <summary>Canvas units in a metre: what falls on a screen has to fall visibly.</summary>
    const float Metre = 110;

    const float Gravity = 9.81f;

    DataResource? coinResource;
    Body? body;

    public Image? CoinImage { get; set; }

    public SoundGetter CoinFlySound { get; set; } = new();

    public float GravityScale { get; set; } = 3;

    /// <summary>Seconds before it flies.</summary>
    public float CollectTime { get; set; } = 1;

    public float MaxTimeToCollect { get; set; } = 2;

    /// <summary>Where it flies; without one it is counted where it is.</summary>
    [NotAuthored]
    public RectTransform? Target { get; set; }

    public UIItemType ItemType => UIItemType.ItemCoin;

    /// <summary>Takes what it counts for, where it flies and after how long, and its start as parts of the parent's size.</summary>
    public void Initialize(params object?[] parameters)
    {
        coinResource = parameters.Get<DataResource>();
        Target = parameters.Get<RectTransform>();
        if (parameters.Get<float>() is > 0 and var seconds)
            CollectTime = seconds;
        if (Object.Parent?.Rect is { } parent)
            Rect.AnchoredPosition = parameters.Get<Vector3>().AsVector2() * parent.Size;
        CoinImage.Show(coinResource?.Reference?.GetSprite(""));
        body = Get<Body>();
        body?.Velocity = new Vector3(Chance.Range(-2f, 2f), Chance.Range(2f, 5f), 0) * Metre;
        body?.AngularVelocity = new(0, 0, float.DegreesToRadians(Chance.Range(-500f, 500f)));
        Run(Collect());
    }

    public void DestroySelf() => Object.Destroy();

    protected override void OnDestroy() => Count();

    protected override void OnStep() => body?.Velocity -= new Vector3(0, GravityScale * Gravity * Metre * Time.Step, 0);

    IEnumerator<Wait> Collect()
    {
        yield return Wait.Seconds(CollectTime);
        GravityScale = 0;
        body?.Velocity = Vector3.Zero;
        Get<Collider>()?.IsTrigger = true;
        for (var time = Time.Step; Target.IsAlive() && IsFar(Target) && time < MaxTimeToCollect; time += Time.Step)
        {
            Transform.Position = Vector3.Lerp(Transform.Position, Target.Position, Math.Min(time, 1));
            yield return Wait.Seconds(Time.Step);
        }
        Count();
        CoinFlySound.Play(PlayerData?.TransformPlayer, PlayerData?.TransformPlayer.Position ?? default);
        Object.Destroy();
    }

    void Count()
    {
        if (coinResource is not null)
            PanelCoins.Land(Target, 1);
        coinResource = null;
    }

    bool IsFar(RectTransform target) => Math.Abs(target.Position.Y - Transform.Position.Y) > 1;
}
