namespace Fairground.Rookmere;

/// <summary>What a person of the city consists of, his looks among it.</summary>
public sealed class ColliderInfo : World.ColliderInfo, IBonusActor
{
    /// <summary>How fast people turn to where they aim.</summary>
    const float TurnSpeed = 14;

    SceneObject? model;

    // Bodies of people have none of the first four. They are for other things that one can bump into.

    public bool IsGift { get; set; }

    public bool IsBonus { get; set; }

    /// <summary>It breaks, and stands in the way.</summary>
    public bool IsCrash { get; set; }

    public bool IsCar { get; set; }

    public List<Collider> Colliders { get; } = [];

    public UnitGift? Gift { get; private set; }

    public BonusPellix? Bonus { get; private set; }

    public ICrashable? Crashable { get; private set; }

    [NotAuthored]
    public Attacker? Attacker { get; set; }

    /// <summary>Lets his model move as somebody else's.</summary>
    public AnimationCloner? Cloner => field ??= Model?.Get<AnimationCloner>();

    /// <summary>Draws his body.</summary>
    public MeshDrawer? Renderer => field ??= Model?.GetBelow<MeshDrawer>();

    /// <summary>The template of the looks. Others can be put on later.</summary>
    public string ModelPath { get; set; } = CityUnit.ModelPath;

    /// <summary>Made when it is first asked for.</summary>
    public SceneObject? Model => model ??= MakeModel();

    /// <summary>His part in the match.</summary>
    public PlayerPellix? Player => field ??= Get<PlayerPellix>();

    /// <summary>Changes his clothes.</summary>
    public CustomizerPellix? Customizer => field ??= Model?.GetOrAdd<CustomizerPellix>();

    public override void Init()
    {
        (Gift, Bonus) = (IsGift ? Get<UnitGift>() : null, IsBonus ? Get<BonusPellix>() : null);
        Crashable = IsCrash ? Get<ICrashable>() : null;
        if (Crashable is not null)
            Object.SetLayer(Layers.Obstacle);
        Attacker = GetBelow<Attacker>();
        Collider ??= Get<Collider>() ?? Attacker?.Collider;
        base.Init();
    }

    [MustCallBase]
    protected override void OnDestroy()
    {
        base.OnDestroy();
        model?.Destroy();
    }

    public void BeginBonus(string type, params object?[] parameters) => Apply(type, isOn: true, parameters);

    public void EndBonus(string type, params object?[] parameters)
    {
        Player?.EndBonus(type);
        Apply(type, isOn: false, parameters);
    }

    void Apply(string type, bool isOn, object?[] parameters)
    {
        switch (type)
        {
            case "speed":
                // On a day of speed one is faster without shoes than on other days.
                Player?.SetSpeed(MathF.Max(parameters.Get<float>(), PController?.SpeedClamper.Min ?? 0));
                break;
            case "radius" or "magnet":
                Player?.SetRadius(parameters.Get<float>());
                break;
            case "shield":
                Player?.Shield = isOn;
                break;
            case "x2":
                Player?.CountRecruit = parameters.Get<int>();
                break;
        }
    }

    SceneObject? MakeModel()
    {
        if (Resources.Load<SceneObject>(ModelPath) is not { } template)
        {
            Log.Error($"{Name} has no model '{ModelPath}': write a template under that path.", this);
            return null;
        }
        var made = template.Copy();
        made.Transform.Position = Transform.Position;
        if (made.Get<AnimatorSystemBase>() is null)
            made.Add(new AnimatorSystemBase { LogicType = AnimatorLogicType.SimplePack, AngularSpd = TurnSpeed });
        return made;
    }
}
