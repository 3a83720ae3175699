/*
 * Shows the hero as the battle's rules have him and carries his choices of hero and weapon back to
 * them. OnWake builds the figure, OnStart finds the level, and Begin arms him for each attempt
 * once the level is built. In every frame OnLateUpdate reads the state, power, reload and shield
 * of the battle's hero and eases squash, lean, swing and the shown power towards them. The methods
 * that tell of blows only push such a value away, and the same easing brings it back. A weapon
 * reaches the rules by way of TakeInHand, which sets the battle's Arm.
 */
using System.Numerics;

namespace Fairground.Valdren;

/// <summary>The hero as one sees him, with what he wears and carries. How he moves is up to the rules.</summary>
public sealed class PlayerValdren : StaticBehaviour, IPlayerValdren
{
    const float Height = 2.02f;
    const int BlowVibration = 80;

    /// <summary>He is red from a blow and black from a blast, until he has got over it.</summary>
    static readonly Color hit = new(1, 0.45f, 0.45f), soot = new(0.3f, 0.25f, 0.35f);

    LevelValdren level = null!;
    SceneObject figure = null!, hand = null!, bubble = null!, shadow = null!;
    SpriteDrawer weaponPicture = null!;
    SceneObject[] feathers = [];
    Ghosts ghosts = null!;
    Body body = null!;
    /// <summary>
    /// The hero for whom Begin last ran. It is null before the first attempt, and Change then does
    /// nothing.
    /// </summary>
    DataUnitValdren? worn;
    /// <summary>
    /// Squash is his height, with 1 for the natural one; lean and swing are in degrees; shownPower
    /// runs after the real power.
    /// </summary>
    float squash = 1, lean, swing, shownPower;

    public override StaticType StaticType => StaticType.PlayerData;

    public JumpBehaviourSettings Jump { get; init; } = new();

    public PlayerBehaviourSettings Behaviour { get; init; } = new();

    public SpriteDrawer PlayerSkin { get; private set; } = null!;

    public Transform TransformPlayer => Transform;

    public Picture ValdrenDeathSprite => Skin?.Reference?.GetSprite("dead") ?? Icons.Heart;

    public bool IsDead => level.Battle.Hero.State == HeroState.Dead;

    [NotAuthored]
    public bool CameraCanMove { get; set; } = true;

    public Signal OnPlayerDeath { get; } = new();

    public WeaponValdrenType CurrentBonus => DataWeapons?.Current?.Reference?.WeaponType ?? WeaponValdrenType.None;

    public DataWeaponsValdren? DataWeapons => Skin?.Weapons;

    static DataUnitValdren? Skin => Records.Heroes.Data?.Current;

    /// <summary>
    /// The rules move him, so the body is kinematic and without gravity. The box is 1.5 high with
    /// its middle at 0.75, so it stands on his feet.
    /// </summary>
    internal static SceneObject Make() => new SceneObject("Player")
    {
        new PlayerValdren(), new Ghosts(),
        new Body { IsKinematic = true, UsesGravity = false },
        new BoxCollider { IsTrigger = true, Size = new(1, 1.5f, 1), Center = new(0, 0.75f, 0) },
    }.Tagged(Tags.PLAYER_TAG);

    protected override void OnWake()
    {
        base.OnWake();
        figure = Theme.Standing("Figure", null, Height, 5);
        PlayerSkin = figure.ChildAt(0).Get<SpriteDrawer>()!;
        hand = Theme.Held(WeaponTable.PictureOf("axe"), 1.12f, 6);
        weaponPicture = hand.ChildAt(0).Get<SpriteDrawer>()!;
        bubble = new("Bubble", new(0, 0.95f, -0.1f)) { new SpriteDrawer { Picture = Things.Bubble, Height = 2.6f, Order = 7 } };
        Object.Add([figure, hand, bubble, shadow = Theme.Shadow(1.5f)]);
        // The feathers hang on the figure and lean and flatten with it. The hand lies beside the
        // figure, so ShowHand has to follow both by itself.
        figure.Add(feathers = [Feather(-0.2f, 28), Feather(-0.36f, 52)]);
        (ghosts, body) = (Get<Ghosts>()!, Get<Body>()!);
    }

    protected override void OnStart()
    {
        level = Scenes.First<LevelValdren>()!;
        if (Records.Heroes.Data is { } heroes)
            Listen(heroes.OnChangedCollection, Change);
        if (Records.Player.GetRef<ReferencePlayerValdren>() is not { } design)
            return;
        // Zero in the design leaves the setting as it is. Speed and duration make the length of a
        // move together: 30 units a second for 0.1 seconds are 3 units.
        if (design.JumpSpeed > 0)
            Jump.JumpSpeed = design.JumpSpeed;
        if (design.JumpMovementDuration > 0)
            Jump.JumpMovementDuration = design.JumpMovementDuration;
    }

    public T? FindComponent<T>() where T : class => GetBelow<T>();

    // What he does.

    public void PerformMovement()
    {
        // A tap is dropped, not kept for later, while the level is paused or the camera shows
        // something else.
        if (!level.IsPaused && CameraController is not { ShowingContent: true })
            level.Tap();
    }

    /// <summary>At the beginning of an attempt he has his first weapon and a shield.</summary>
    internal void Begin()
    {
        if (Skin is not { } skin)
            return;
        worn = skin;
        skin.InitWeapons();
        skin.Weapons.Reset();
        PlayerSkin.Picture = skin.Reference?.GetSprite("");
        CameraCanMove = true;
        // Writes to the battle's Arm, so the level must be built before Begin is called.
        DropCurrentWeapon();
    }

    // Who was chosen at home stands there at once; the one before him goes to the others.
    void Change()
    {
        // The collection also changes for other reasons; only another hero than the one worn
        // begins anew, with his own weapons.
        if (worn is not null && worn != Skin)
            Begin();
    }

    internal void Revive()
    {
        PlayerSkin.Picture = Skin?.Reference?.GetSprite("");
        CameraCanMove = true;
        // Falling has turned him many times over, and he would turn back as often.
        lean = 0;
    }

    /// <summary>Throws what he holds.</summary>
    internal void Throw(Vector3 from)
    {
        // Without a weapon in hand, a projectile path or a template that loads, nothing flies.
        if (DataWeapons?.Current?.Reference is not { Projectile: { } path } weapon || Resources.Load<SceneObject>(path) is not { } template)
            return;
        // The template must have a child named Picture with a drawer, and a ThrowingWeapon. The
        // copy flies with the picture that the hand shows now.
        var thrown = template.Copy(level.Object);
        thrown.Transform.Position = from;
        thrown.Child("Picture")!.Get<SpriteDrawer>()!.Picture = weaponPicture.Picture;
        // The rules move him; the weapon asks his body how fast he is.
        body.Velocity = new(Jump.JumpSpeed, 0, 0);
        thrown.Get<ThrowingWeapon>()!.Initialize(weapon);
        body.Velocity = Vector3.Zero;
    }

    internal void Take(DataWeaponValdren weapon)
    {
        // What he doesn't own yet can't be taken; here a weapon only changes hands and gets no
        // better.
        if (!weapon.Available || DataWeapons is not { } weapons)
            return;
        weapons.Current = weapon;
        TakeInHand();
    }

    /// <summary>The smith gives the next weapon that is still missing; then he sharpens the one in hand.</summary>
    internal void Forge()
    {
        var missing = DataWeapons?.ItemsSorted.OfType<DataWeaponValdren>().FirstOrDefault(weapon => !weapon.Available);
        if ((missing ?? DataWeapons?.Current)?.Reference is { } found)
            ApplyBonus(found.WeaponType, fromStart: false);
    }

    public void ApplyBonus(WeaponValdrenType bonusType, bool fromStart)
    {
        if (bonusType == WeaponValdrenType.Shield)
        {
            // The shield is no weapon: it has no grade, touches no hand and is announced by no
            // page.
            level.Battle.Hero.HasShield = true;
            return;
        }
        var weapons = DataWeapons?.Items.OfType<DataWeaponValdren>();
        var found = weapons?.FirstOrDefault(weapon => weapon.Reference?.WeaponType == bonusType);
        // This hero has no weapon of that type, and all stays as it was.
        if (found is null)
            return;
        // Each floor that forges it makes a new one better.
        DataWeapons!.IncrementGrade(found.ReferenceId, found.Available ? 1 : 1 + (Records.Tower.Data?.FloorsFor(found.ReferenceId) ?? 0));
        // Comes after the grade was raised, because it reads the numbers for the current grade.
        // With two floors that forge it a new weapon rises by 3 grades, an owned one by 1.
        TakeInHand();
        // The weapon he starts with is no news.
        if (!fromStart)
            StaticType.UI.Reaction(Message.InformerShow, Page.NewThing,
                new ReferencePriceResource { Icon = found.Reference!.Icon, TextRight = found.Reference.Name });
    }

    public void DropCurrentWeapon()
    {
        // Looked up before the reset, so that he loses nothing here when there is no first weapon
        // to give him.
        if (DataWeapons?.GetByTier(0)?.Reference is not { } first)
            return;
        DataWeapons.Reset();
        ApplyBonus(first.WeaponType, fromStart: true);
    }

    public void DropShield() => level.Battle.Hero.HasShield = false;

    // The rules need its numbers, and one sees it in his hand.
    void TakeInHand()
    {
        // If the grade has no settings, both the picture and the Arm stay, so what one sees and
        // what the rules count with still belong together.
        if (DataWeapons?.Current is not { Reference: { } weapon } current || weapon.GetSettings((int)current.Grade) is not { } settings)
            return;
        weaponPicture.Picture = weapon.GetSprite("");
        level.Battle.Arm = Arm.Of(settings);
    }

    // What happens to him.

    public void OnBonusCollidedEnemy(SceneObject enemy) => CameraController?.Shake(isDeath: false);

    public void OnEnemyDidHitWithAxe() => Feel(0.8f, hit);

    public void OnHitByBombExplosion() => Feel(0.6f, soot);

    /// <summary>
    /// Needs no way back: OnLateUpdate draws the height to that of his state again.
    /// </summary>
    public void OnEnemyDidLandedOnHead() => squash = 0.6f;

    public void OnHitChestInFront() => squash = 0.8f;

    public void OnHitEnemyInFront(bool isBomber) => squash = isBomber ? 0.6f : 0.8f;

    void Feel(float flat, Color tint)
    {
        (squash, PlayerSkin.Tint) = (flat, tint);
        VibrationSystem?.Vibrate(BlowVibration);
    }

    internal void Die()
    {
        // Listeners hear of it while he still wears his living picture. Revive puts that picture
        // back.
        OnPlayerDeath.Raise();
        PlayerSkin.Picture = ValdrenDeathSprite;
        CameraController?.OnPlayerDeath();
    }

    protected override void OnLateUpdate()
    {
        // A view into the rules' own hero, not a copy, and read only: nothing in this method may
        // change him.
        ref readonly var hero = ref level.Battle.Hero;
        var place = level.HeroPlace;
        Transform.LocalPosition = new(place, 0);
        var isMoving = hero.State == HeroState.Move;
        // On the ground he is flattest halfway through the delay: 0.7 after 0.1 of 0.2 seconds. In
        // the air he stretches with his speed up or down, to 1.16 at most.
        squash = Easing.Towards(squash, HeightOf(hero), 30);
        // Squash and lean are eased before the hand is shown, which uses both.
        lean = Easing.Towards(lean, LeanOf(hero), isMoving ? 40 : 14);
        // The limit of 1 keeps a long frame from shooting past white.
        PlayerSkin.Tint = Color.Lerp(PlayerSkin.Tint, Color.White, Math.Min(1, 3 * Time.Delta));
        // The flatter, the wider: a height of 0.64 gives a width of 1.25. The height must stay
        // above zero.
        figure.Transform.LocalScale = new(1 / MathF.Sqrt(squash), squash, 1);
        figure.Transform.LocalEulerAngles = new(0, 0, lean);
        bubble.Active = hero.HasShield;
        bubble.Transform.LocalScale = new(1 + 0.03f * MathF.Sin((float)Time.Now * 5));
        ShowFeathers(hero);
        ShowHand(hero);
        ShowShadow(place);
        if (isMoving)
            ghosts.Leave(place, lean, PlayerSkin.Picture);
    }

    /// <summary>Flat on the ground, long in the air.</summary>
    float HeightOf(in Hero hero) => hero.State switch
    {
        HeroState.Ground => 1 - (1 - Behaviour.EndScaleY) * MathF.Sin(MathF.PI * Math.Min(1, hero.Clock / Jump.JumpDelay)),
        HeroState.Move => 0.86f,
        _ => 1 + Math.Min(0.16f, MathF.Abs(hero.Rise) / Jump.JumpForce * 0.16f),
    };

    /// <summary>
    /// For the dead the goal is 60 degrees ahead of where he is, so it runs away from him and he
    /// turns until his state changes.
    /// </summary>
    float LeanOf(in Hero hero) => hero.State switch
    {
        HeroState.Move => -20,
        HeroState.Thrown => 35,
        HeroState.Dead => lean + 60,
        _ => 0,
    };

    static SceneObject Feather(float x, float lean)
    {
        var feather = Theme.Standing("Feather", Things.Feather, 0.72f, 4);
        (feather.Transform.LocalPosition, feather.Transform.LocalEulerAngles) = (new(x, 1.62f, 0.02f), new(0, 0, lean));
        return feather;
    }

    // Two on his cap: one for each move that he has left in the air.
    void ShowFeathers(in Hero hero)
    {
        // Power comes back at a steady pace, 8 for one move in 0.16 seconds, and never shows more
        // than he has; spent power is eased away.
        shownPower = hero.Power > shownPower
            ? Math.Min(hero.Power, shownPower + Jump.PowerBarRestoringSpeed * Time.Delta)
            : Easing.Towards(shownPower, hero.Power, 25);
        // Each feather stands for the cost of one move. With 12 shown and a cost of 8 the first is
        // whole and the second half; an empty one keeps a hundredth of its size.
        for (var i = 0; i < feathers.Length; i++)
            feathers[i].Transform.LocalScale = new(Math.Clamp(shownPower / Jump.PowerCostPerOneMove - i, 0.01f, 1));
    }

    // An empty hand is the sign that the weapon isn't back yet.
    void ShowHand(in Hero hero)
    {
        var isBack = hero.Reload <= 0;
        // The arm swings only in the first 0.12 seconds after a throw, while the reload is still
        // close to its full length.
        swing = Easing.Towards(swing, hero.Reload > level.Battle.Arm.Reload - 0.12f ? -110 : 0, 22);
        // The weapon vanishes quickly and grows back more slowly. X speaks for all three axes, as
        // the scale is the same on each.
        hand.Transform.LocalScale = new(Easing.Towards(hand.Transform.LocalScale.X, isBack ? 1 : 0.01f, isBack ? 18 : 60));
        hand.Transform.LocalEulerAngles = new(0, 0, -28 + swing + lean * 0.6f);
        // The height goes with the squash, so the hand sinks when he is flattened.
        hand.Transform.LocalPosition = new(0.52f, 0.62f * squash, -0.06f);
    }

    void ShowShadow(Vector2 place)
    {
        var above = place.Y - level.Battle.GroundBelow(place.X);
        // A little below the ground still counts as standing on it; from 20 units up there is no
        // shadow.
        shadow.Active = above is > -0.1f and < 20;
        if (!shadow.Active)
            return;
        // The shadow hangs on the hero, so it is put down by as much as he is up: at 2 units it
        // lies at -1.9 and has shrunk to 0.83.
        shadow.Transform.LocalPosition = new(0, 0.1f - above, 0);
        shadow.Transform.LocalScale = new(Math.Clamp(1.15f - 0.16f * above, 0.4f, 1.2f));
    }
}
