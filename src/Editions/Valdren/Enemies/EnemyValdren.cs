/*
 * Shows one foe of the battle and carries hits on him back to the rules. His state lives in
 * Level.Battle.Foes at Index; kept here are only the scene objects that picture it. Make builds
 * the root with its targets, and Follow then copies place and state in each late update, dresses
 * him anew when his kind changes and lets Move animate him. Damage goes through GetDamage to the
 * level, while Shield destroys thrown weapons before they do any. Index must be set, and the
 * object be below a LevelValdren, before Foe is read.
 */
using System.Numerics;

namespace Fairground.Valdren;

/// <summary>Somebody in the player's way as one sees him, and where weapons meet him. What he does is up to the rules.</summary>
public class EnemyValdren : BehaviourBase, IEnemyValdren
{
    LevelValdren? level;
    /// <summary>
    /// The kind he is dressed as; null at first, so the first Follow always dresses him.
    /// </summary>
    EnemyKind? shown;
    SceneObject figure = null!, shadow = null!;
    SceneObject? hand, sign;
    SpriteDrawer picture = null!;

    /// <summary>His number in the rules.</summary>
    public int Index { get; set; }

    public EnemyTypeValdren Type => Foe.Kind.Type;

    [NotAuthored]
    public bool IsAttacking
    {
        get => Foe.State is FoeState.Sign or FoeState.Strike;
        // Writes into the rules, so it changes what he does and not just how he looks; true begins
        // with the sign, not with the strike.
        set => Foe.State = value ? FoeState.Sign : FoeState.Rest;
    }

    public bool IsDead => Foe.State == FoeState.Dead;

    public Transform TransformEmemy => Transform;

    public int InstanceNumber => Index;

    internal EnemyKind Kind => Foe.Kind;

    private protected LevelValdren Level => level ??= GetAbove<LevelValdren>()!;

    /// <summary>
    /// By reference, so that the setter of IsAttacking reaches the battle's own entry.
    /// </summary>
    ref Foe Foe => ref Level.Battle.Foes[Index];

    public T? FindComponent<T>() where T : class => GetBelow<T>();

    /// <summary>
    /// The cast drops the fraction: 1.7 hurts as 1, and 0.9 as 0.
    /// </summary>
    public void GetDamage(float damage) => Level.Damage(Index, (int)damage);

    public void Kill() => GetDamage(Foe.Health);

    public void OnHitByPlayerWeapon(float damage) => GetDamage(damage);

    public void OnHitByThrowingWeapon(float damage)
    {
        // Told before the damage, while his health is still that from before the hit.
        Level.Battle.Struck(Index);
        GetDamage(damage);
    }

    public void AskForEmotion(EnemyEmotionTypeValdren type, int posibilityPercent)
    {
        if (!IsDead && Chance.Range(0, 100) < posibilityPercent)
            StaticType.UI.Reaction(Message.ShowEmotion, Emotions.Of(type), Transform, 0f);
    }

    /// <summary>Whoever is still there after a blow may show what he thinks of it.</summary>
    internal void FeelHit()
    {
        // Big comes first, so he shows pain even with one health left. FullHealth above 1 keeps
        // out those who start with a single hit and would otherwise always count as near death.
        if (Kind.Type == EnemyTypeValdren.Big)
            AskForEmotion(EnemyEmotionTypeValdren.BigPunched, 50);
        else if (Foe is { Health: 1, FullHealth: > 1 })
            AskForEmotion(EnemyEmotionTypeValdren.NearDeath, 30);
    }

    protected override void OnStart() => Follow();

    protected override void OnLateUpdate() => Follow();

    void Follow()
    {
        ref readonly var foe = ref Foe;
        if (foe.State == FoeState.Dead)
        {
            Object.Active = false;
            return;
        }
        // Also catches a foe whose kind changes while he lives, as Below allows. Figure, hand,
        // sign and shadow are replaced; the targets from Make stay.
        if (foe.Kind != shown)
            Dress(shown = foe.Kind);
        Transform.LocalPosition = new(foe.X, foe.Y, 0.02f);
        // The place is set even when nobody sees him, so that he can come into view; only the
        // animation is saved. During the sign drawnBack grows from 0 to 1, otherwise it is 0.
        if (picture.WasSeen)
            Move(foe, foe.State == FoeState.Sign ? Math.Min(1, foe.Clock / Level.Battle.SignOf(foe.Kind)) : 0);
    }

    void Move(in Foe foe, float drawnBack)
    {
        var time = (float)Time.Now;
        // Trembles fast during the sign, else breathes slowly; X shifts the phase so that
        // neighbours don't breathe in step.
        var height = drawnBack > 0 ? 1.06f + 0.05f * drawnBack * MathF.Sin(30 * time) : 1 + 0.035f * MathF.Sin(4 * time + foe.X);
        if (foe.Hurt > 0)
            height = foe.Kind.IsBoss ? 0.93f : 0.8f;
        // Width makes up for height: squashed to 0.8, he is 1.2 wide.
        figure.Transform.LocalScale = new(2 - height, height, 1);
        figure.Transform.LocalEulerAngles = new(0, 0, foe.State == FoeState.Strike ? 22 : -14 * drawnBack);
        // The nearer the blow, the redder he is.
        var heat = drawnBack * (0.6f + 0.4f * MathF.Sin(24 * time));
        picture.Tint = foe.Hurt > 0 ? new(1, 0.55f, 0.55f) : Color.Lerp(Color.White, new(1, 0.62f, 0.55f), heat);
        // The shadow hangs on him, so his own height is taken off again to leave it on the ground
        // while he hovers.
        shadow.Transform.LocalPosition = new(0, Level.Battle.Course.TopNear(Course.PlaceAt(foe.X)) - foe.Y + 0.1f, 0);
        if (hand is not null)
            Swing(hand, foe);
        if (sign is null)
            return;
        sign.Active = foe.State == FoeState.Sign;
        sign.Transform.LocalScale = new(Easing.At(Ease.OutBack, Math.Min(1, 6 * foe.Clock)) * (1 + 0.1f * MathF.Sin(18 * time)));
    }

    // Up and behind him, so that one sees it coming; then down before him.
    static void Swing(SceneObject hand, in Foe foe)
    {
        // The hand is up after about 0.45 seconds, and waits there for the rest of a longer sign.
        var raised = foe.State == FoeState.Sign ? Easing.At(Ease.OutBack, Math.Min(1, 2.2f * foe.Clock)) : 0;
        var rest = HandOf(foe.Kind);
        // Fully raised, it is halfway back to his middle and half his height further up: for
        // Simple from about (-0.66, 0.45) to (-0.33, 1.2).
        hand.Transform.LocalPosition = rest + new Vector3(-0.5f * rest.X * raised, 0.5f * foe.Kind.Height * raised, 0);
        hand.Transform.LocalEulerAngles = new(0, 0, foe.State == FoeState.Strike ? 108 : 26 - 62 * raised);
    }

    static Vector3 HandOf(EnemyKind kind) => new(kind.IsBoss ? -1.7f : -0.06f - kind.HalfWidth, 0.3f * kind.Height, -0.05f);

    void Dress(EnemyKind kind)
    {
        // Null on the first call in spite of the declared type. Hand and sign are children of the
        // figure and go with it.
        figure?.Destroy();
        shadow?.Destroy();
        var height = kind.Height * EnemyPictures.Height;
        figure = Theme.Standing("Figure", PictureOf(kind), height, 2);
        // Relies on Theme.Standing putting the drawn picture in as first child.
        picture = figure.ChildAt(0).Get<SpriteDrawer>()!;
        hand = WeaponOf(kind.Type) is { } weapon ? Theme.Held(WeaponTable.PictureOf(weapon), kind.IsBoss ? 2.4f : 1.15f, 4) : null;
        sign = kind.Sign > 0 ? Theme.Standing("Sign", Things.Alarm, 0.95f, 9).Put(new(0, height + 0.12f, -0.1f)) : null;
        figure.Add(hand);
        figure.Add(sign);
        Object.Add(figure);
        Object.Add(shadow = Theme.Shadow(2.4f * kind.HalfWidth));
    }

    static Picture PictureOf(EnemyKind kind) => kind.Chest switch
    {
        ChestType.None => EnemyPictures.Of(kind.Type),
        ChestType.Weapon => Things.SmithsChest,
        _ => Things.GoldChest,
    };

    static string? WeaponOf(EnemyTypeValdren type) => type switch
    {
        EnemyTypeValdren.Simple or EnemyTypeValdren.Helmet or EnemyTypeValdren.Big => "club",
        EnemyTypeValdren.Sword or EnemyTypeValdren.KinHelmet => "sword",
        EnemyTypeValdren.Spear => "spear",
        EnemyTypeValdren.Axe or EnemyTypeValdren.Boss1 or EnemyTypeValdren.Boss4 or EnemyTypeValdren.Boss5 => "axe",
        EnemyTypeValdren.Bomber or EnemyTypeValdren.Boss3 => "bomb",
        EnemyTypeValdren.Mace or EnemyTypeValdren.Boss2 => "mace",
        _ => null,
    };

    internal static SceneObject Make(in Foe foe, int index)
    {
        var kind = foe.Kind;
        EnemyValdren enemy = kind switch
        {
            { IsChest: true } => new ChestValdren(),
            { Attack: Attack.Burst or Attack.Charge } => new EnemyBombValdren(),
            _ => new(),
        };
        enemy.Index = index;
        // For Shielder, whose shield is as high as he is, only a strip of WeaponRadius above his
        // head stays open. A chest's ShieldHeight of 9 is cut to top, so it is all shield; without
        // a shield there is one open target from the feet up.
        var top = kind.Height + Battle.WeaponRadius;
        var root = new SceneObject(kind.IsChest ? $"{kind.Chest}" : $"{kind.Type}", new(foe.X, foe.Y, 0)) { enemy };
        // What looks over his shield can be hit; the shield itself turns weapons away.
        if (kind.ShieldHeight > 0)
            root.Add(Target(kind, 0, Math.Min(kind.ShieldHeight, top)).With(new Shield()));
        if (kind.ShieldHeight < top)
            root.Add(Target(kind, kind.ShieldHeight, top).Tagged(Tags.ENEMY_TAG));
        return root;
    }

    static SceneObject Target(EnemyKind kind, float from, float to)
    {
        var box = new BoxCollider { IsTrigger = true, Size = new(2 * kind.HalfWidth, to - from, 2) };
        return new("Target", new(0, (from + to) / 2, 0)) { box };
    }
}

/// <summary>Springs open when somebody runs into it or lands on it.</summary>
public sealed class ChestValdren : EnemyValdren, IChestValdren;

/// <summary>A keg, or somebody with a fuse on his head.</summary>
public sealed class EnemyBombValdren : EnemyValdren, IEnemyBombValdren
{
    public Transform TransformEmemyBomb => Transform;

    public void CallExplode(float delay) => Run(Explode(delay));

    IEnumerator<Wait> Explode(float delay)
    {
        // Kill reads his health after the wait, so hits in between are counted.
        yield return Wait.Seconds(delay);
        Kill();
    }
}

/// <summary>Weapons break on it.</summary>
public sealed class Shield : Component, ITriggerEnter
{
    public void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag != Tags.THROWING_WEAPON_TAG)
            return;
        // Reported before the weapon is destroyed, because the place is read from it.
        GetAbove<LevelValdren>()?.Battle.Turned(other.Transform.Position.X, other.Transform.Position.Y);
        other.Object.Destroy();
    }
}
