/*
 * Builds the two bodies that units are made from, one for team 0 and one for the other side. Both
 * begin with Body, which wires the controller to its loader, rigid body and name point and gives
 * him hands; then the survivor gets a life and a bag, the maniac a tool. The loader stays empty
 * here: a model comes only when the controller's Init is called.
 */
namespace Fairground.Noxhall;

/// <summary>The bodies of both sides. What one sees of them comes with the character: see <see cref="UnitModelLoader"/>.</summary>
static class UnitTemplates
{
    public const string Survivor = "Units/Survivor", Maniac = "Units/Maniac";

    const float Radius = 0.35f, Height = 1.8f;

    /// <summary>So far his tool reaches.</summary>
    const float Reach = 1.7f;

    /// <summary>Seconds until somebody is in the sack.</summary>
    const float SackTime = 5;

    /// <summary>Doors open for these.</summary>
    public const string SurvivorTag = "Survivor";

    /// <summary>And these can run them down.</summary>
    public const string ManiacTag = "Maniac";

    /// <summary>
    /// Shared by both bodies. Walk sets the velocity outright, so the capsule needs no grip to move
    /// or to halt.
    /// </summary>
    static readonly Surface slippery = new() { Friction = 0 };

    /// <summary>
    /// Only 0 gives the survivor; any other number gives the maniac.
    /// </summary>
    public static string Of(long team) => team == 0 ? Survivor : Maniac;

    [Template(Survivor)]
    static SceneObject SurvivorBody()
    {
        var unit = Body(Layers.Player, out _);
        // Relies on the child that Body names "Hands"; under another name this would fail on null.
        unit.Child("Hands")!.Tag = SurvivorTag;
        var blows = PayTable.Counter(PayTable.Blows);
        var knockdowns = PayTable.Counter(PayTable.Knockdowns);
        var deaths = PayTable.Counter(PayTable.Deaths);
        // The counters and the life are kept in variables because each is needed twice: as a part
        // of the "Life" object below, and by whoever refers to it.
        var life = new SimpleHPSystem { StatHit = blows, StatDeath = knockdowns, StatDeathComplete = deaths };
        var growl = NamedSounds.OfHunter;
        unit.Add(new SceneObject("Life")
        {
            life, blows, knockdowns, deaths,
            new LockGame { Life = life },
            new CollidersProcessor(), growl, new SimpleScreamer { SoundContainer = growl },
            new QuestObject { QuestID = QuestTable.PlayerDeath },
            new QuestObject { QuestID = QuestTable.Hunt },
            // Through this, and not through his body, he is struck.
            new CapsuleCollider { IsTrigger = true, Radius = Radius, Height = Height, Center = new(0, Height / 2, 0) },
        }.On(FarmLayers.Life));
        unit.Add(Bag(life));
        unit.Add(FarmHints.OfUnit(team: 0));
        unit.Add(new SceneObject("Voice") { new SimpleFear(), new SimplePain() });
        unit.Add(new AlertHeart());
        unit.Add(new UnitCondition());
        unit.Add(new BlowSigns());
        return unit;
    }

    [Template(Maniac)]
    static SceneObject ManiacBody()
    {
        var unit = Body(Layers.Unit, out var controller);
        unit.Child("Hands")!.Tag = ManiacTag;
        var damage = new SimpleDamage { Processor = new CollidersProcessor() };
        // The sphere has its centre 1 above his feet, so with a reach of 1.7 it spans heights from
        // -0.7 to 2.7.
        var tool = new SceneObject("Tool")
        {
            damage, damage.Processor,
            new SphereCollider { IsTrigger = true, Radius = Reach, Center = new(0, 1, 0) },
        }.On(FarmLayers.Reach);
        tool.Tag = SimpleScreamer.Tag;
        unit.Add(tool);
        // Must be set before his model loads, since OnModelLoaded prepares the damage and hooks up
        // Strike only if it finds one here.
        controller.DamageSystem = damage;
        unit.Add(new Breather());
        unit.Add(FarmHints.OfUnit(team: 1));
        return unit;
    }

    /// <summary>Whoever lies on the ground can be stuffed into it.</summary>
    static SceneObject Bag(SimpleHPSystem life)
    {
        // MoveToCage below receives this work together with the life of the one who lies there,
        // and so ties the two together.
        var work = new InteractiveProcessorMGCageDamage
        {
            Type = ActionType.MoveToCage,
            FullTime = SackTime,
            ResetOnStop = true,
            Available = false,
        };
        // Usable has to bring an InteractiveSimpleBehaviour, as it is fetched from the bag twice
        // below. Team 1 is the maniac's side.
        var bag = FarmThings.Usable(null, PriorityTable.Carry, "carry", work, team: 1).Called("Bag");
        bag.Add(
            new MoveToCage { InteractiveProcessor = work, InteractiveBehaviour = bag.Get<InteractiveSimpleBehaviour>(), HPSystem = life });
        bag.Get<InteractiveSimpleBehaviour>()!.TransformInterest = bag.Transform;
        return bag;
    }

    static SceneObject Body(Layer layer, out UnitAnimatorController controller)
    {
        var loader = new UnitModelLoaderNoxhall();
        // Without gravity, because Walk itself lets him sink at FallSpeed while no ground is found
        // beneath him.
        var body = new Body { Mass = 70, Locked = BodyAxes.Turn, UsesGravity = false, IsSmooth = true };
        // At 2.4 it floats 0.6 above the top of the capsule, which is 1.8 high.
        SceneObject point = new("Point", new(0, 2.4f, 0));
        controller = new() { Loader = loader, Rigidbody = body, UIPoint = point.Transform };
        // The capsule's centre lies at 1.8 / 2 = 0.9, which puts its lower end at the origin; Walk
        // measures the ground from there.
        return new SceneObject
        {
            controller,
            body,
            new CapsuleCollider { Radius = Radius, Height = Height, Center = new(0, Height / 2, 0), Surface = slippery },
            new SettingsContainer(),
            new SceneObject("Model") { loader },
            point,
            new SceneObject("Hands")
            {
                new InteractiveActor(), new SimpleHintActor(),
                new CollidersProcessor(),
                new SphereCollider { IsTrigger = true, Radius = Radius, Center = new(0, 1, 0) },
            }.On(FarmLayers.Hands),
        }.On(layer);
    }

    /// <summary>
    /// Returns the thing itself, so that a layer can be given in the middle of an expression.
    /// </summary>
    static SceneObject On(this SceneObject thing, Layer layer)
    {
        thing.Layer = layer;
        return thing;
    }
}
