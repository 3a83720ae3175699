using System.Numerics;

namespace Fairground.Shooter;

/// <summary>Floats up from where somebody was hit, and says what it has cost him.</summary>
public sealed class Damage : ItemContext, IUIItem
{
    /// <summary>Ways to float.</summary>
    const int Ways = 4;

    const float RoomToFloat = 340;

    public Label? Label { get; set; }

    /// <summary>Plays the way that its "State" names, and then calls <see cref="DestroySelf"/>.</summary>
    public Animator? Animator { get; set; }

    /// <summary>Of a hit in the head.</summary>
    public Color HeadColor { get; set; } = Color.White;

    /// <summary>Of one in an arm or a leg.</summary>
    public Color LimbColor { get; set; } = Color.White;

    [NotAuthored]
    public int ID { get; set; }

    public UIItemType ItemType => UIItemType.ItemDamageContext;

    public void Initialize(object?[] parameters)
    {
        Label?.Tint = parameters.Get<ColliderType>() switch
        {
            ColliderType.Head => HeadColor,
            ColliderType.Arm or ColliderType.Leg or ColliderType.Hand or ColliderType.Foot => LimbColor,
            _ => Label.Tint,
        };
        Init(parameters.Get<Vector3>(), parameters.Get<Camera>(), parameters.Get<float>(), parameters.Get<Transform>());
    }

    public void Init(Vector3 position, Camera? camera, float damage, Transform? target)
    {
        if (camera is not null && GetAbove<Canvas>() is { } canvas)
            Rect.AnchoredPosition = camera.ToScreen(position + LocalOffset).AsVector2() / canvas.K;
        Label?.Text = $"{(int)damage}";
        SetTarget(target);
    }

    public void DestroySelf() => Object.Destroy();

    protected override void OnUpdate()
    {
        base.OnUpdate();
        Rect.StayInView(RoomToFloat);
    }

    protected override void OnStart() => Animator?.Set("State", Chance.Range(1, Ways + 1));
}
