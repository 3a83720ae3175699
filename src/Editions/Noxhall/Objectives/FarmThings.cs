using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>
/// What one can do something with on the farm. Each looks to where one stands to use it; the farm's plan puts them in their places.
/// </summary>
static class FarmThings
{
    public const string Generator = "Farm/Generator", MainSwitch = "Farm/MainSwitch", Gate = "Farm/Gate", Propeller = "Farm/Propeller",
        Boat = "Farm/Boat", Hideout = "Farm/Hideout";

    /// <summary>So near one can reach it, and there bots stand.</summary>
    const float Reach = 2.4f, Stand = 1.2f;

    static readonly HoldCheck ring = new(Page.MiniGameInspiration, AbilityTable.Ring)
    {
        After = 4,
        Every = 8,
        Gain = 0.05f,
        Loss = 0.08f,
        HarderAfter = 3,
    };

    static readonly HoldCheck numbers = new(Page.MiniGameNumbers, AbilityTable.Numbers) { Gain = 0.3f, Loss = 1, Counter = 2 };

    [Template(Generator)]
    static SceneObject MakeGenerator()
    {
        var objective = new QuestObject { QuestID = QuestTable.FixMain };
        var work = new InteractiveSimpleProcessorHold { BaseTime = 45, Check = ring };
        var generator = Usable(ThingLooks.Generator(), PriorityTable.Generator, "repair", work, objective)
            .With(LookedAfter()).With(Lit(objective)).With(Breakable(work));
        generator.Add(PayTable.Counter(PayTable.Repairs));
        generator.Add(new SimpleExplosion());
        return generator;
    }

    [Template(MainSwitch)]
    static SceneObject MakeMainSwitch()
    {
        var objective = new QuestObject { QuestID = QuestTable.OpenGate };
        return Usable(
            ThingLooks.MainSwitch(), PriorityTable.Switch, "switch", new InteractiveSimpleProcessorHold { BaseTime = 16, Check = numbers },
            objective, isLater: true)
            .With(LookedAfter()).With(Lit(objective));
    }

    [Template(Gate)]
    static SceneObject MakeGate()
    {
        SceneObject closed = ThingLooks.Gate(isOpen: false), open = ThingLooks.Gate(isOpen: true);
        open.Active = false;
        var gate = Usable(
            closed, PriorityTable.Gate, "leave", new InteractiveSimpleProcessorHold { BaseTime = 1.5f, ResetOnStop = true, Repeats = true },
            new QuestObjectExit { QuestID = QuestTable.Leave, AlwaysActive = true }, isLater: true).With(open);
        gate.Add(new QuestShowHide { QuestID = QuestTable.OpenGate, Hide = closed, Show = open });
        return gate;
    }

    [Template(Propeller)]
    static SceneObject MakePropeller()
    {
        var objective = new QuestObject { QuestID = QuestTable.FindPropeller };
        var propeller = Usable(
            ThingLooks.Propeller(), PriorityTable.Propeller, "take", new InteractiveSimpleProcessorHold { BaseTime = 5 }, objective);
        propeller.Add(new QuestSimpleDisappear { QuestObject = { objective } });
        return propeller;
    }

    /// <summary>
    /// Two things in one, with one seat: it is pumped dry at its bow, and cast off at its stern. Nobody who comes to pump passes the
    /// rope, and neither can be reached from the other, so the same key serves both.
    /// </summary>
    [Template(Boat)]
    static SceneObject MakeBoat()
    {
        SceneObject broken = ThingLooks.Boat(isWhole: false), whole = ThingLooks.Boat(isWhole: true);
        whole.Active = false;
        var exit = new QuestObjectExit { QuestID = QuestTable.Boat };
        var rope = Usable(ThingLooks.Mooring(), PriorityTable.Boat, "castOff", new CastOff(), exit).Called("Rope");
        rope.Transform.LocalPosition = new(-0.9f, 0, -3.2f);
        rope.Child("Stand")!.Transform.LocalPosition = new(-0.6f, 0, 0.2f);
        rope.Get<SphereCollider>()!.Radius = 0.9f;
        var pump = Usable(
            new("Voice") { new WorkVoice { Work = Tones.Pump, Pause = 0.8f } },
            PriorityTable.Boat,
            "pump",
            new InteractiveProcessorMGBoat { Type = ActionType.Pump, UpdateTypeTime = false },
            new QuestObject { QuestID = QuestTable.Pump },
            isLater: true).Called("Pump");
        pump.Transform.LocalPosition = new(0, 0, 0.6f);
        pump.Get<SimpleHintSystem>()!.Interactables.Add(new() { Key = "hint.rope", Interactable = rope.Get<InteractiveSimpleBehaviour>() });
        return new()
        {
            broken, whole,
            new QuestCar { QuestID = QuestTable.FindPropeller, Broken = broken, Ready = whole },
            new QuestSimpleDisappear { QuestObject = { exit } },
            pump, rope,
        };
    }

    /// <summary>Here survivors run when they are chased.</summary>
    [Template(Hideout)]
    static SceneObject MakeHideout() => new() { new InterestPointAI { TypePoint = PriorityTable.Hideout } };

    /// <summary>A thing for a farm that is being built.</summary>
    public static SceneObject Put(string template, Vector3 at, float yaw = 0) =>
        Resources.Load<SceneObject>(template)!.CopyLoose().Put(at, yaw);

    /// <summary>At one of these places the propeller lies.</summary>
    public static SceneObject Propellers(IEnumerable<Vector3> places)
    {
        var spawner = new SpawnObjects { QuestID = QuestTable.FindPropeller };
        var all = new SceneObject("Propellers") { spawner };
        foreach (var place in places)
        {
            var point = new SceneObject("Place", place);
            spawner.Points.Add(new() { Point = point.Transform, Items = [new() { Object = Propeller }] });
            all.Add(point);
        }
        return all;
    }

    /// <param name="team">Whose it is to use: 0 for survivors, 1 for the hunter.</param>
    /// <param name="isLater">It has to wait for something else.</param>
    public static SceneObject Usable(
        SceneObject? look, string kind, string deed, InteractiveSimpleProcessor work, QuestObject? objective = null, int team = 0,
        bool isLater = false)
    {
        SceneObject stand = new("Stand", new(0, 0, Stand)), point = new("Point", new(0, 1.2f, 0));
        var use = new InteractiveSimpleBehaviour
        {
            Team = team,
            TypePoint = kind,
            TransformInterest = stand.Transform,
            Point = point.Transform,
            Icon = ActionSigns.IconOf(deed),
            TextKey = $"action.{deed}",
            IconBorder = team == 0 ? ActionSigns.Survivor : ActionSigns.Maniac,
        };
        // It hears first that it is done, before whoever did it may leave the match.
        var thing = new SceneObject
        {
            use, work,
            new SphereCollider { IsTrigger = true, Radius = Reach, Center = new(0, 1, 0) },
            stand, point,
        };
        thing.Layer = FarmLayers.Thing;
        if (objective is not null)
        {
            thing.Add(objective);
            thing.Add(FarmHints.Of(deed, use, isLater));
        }
        return look is null ? thing : thing.With(look);
    }

    /// <summary>The hunter can undo what was done, as long as it isn't finished.</summary>
    static SceneObject Breakable(InteractiveSimpleProcessor work)
    {
        var life = new SceneObject("Life")
        {
            new SimpleHPSystem { IsResp = false },
            new SettingsContainer { Settings = new() { [SettingName.HP] = new(0, 0, 1000) } },
            new BoxCollider { IsTrigger = true, Size = new(1.6f, 1.4f, 1.2f), Center = new(0, 0.7f, 0) },
        };
        (life.Layer, life.Active) = (FarmLayers.Life, false);
        var damage = Usable(null, PriorityTable.Interactive, "crash", new BaseCrashSystem { IsPrivate = true, Available = false }, team: 1)
            .Called("Damage").With(life);
        damage.Add(new Wear { Life = life.Get<SimpleHPSystem>()!, Work = work });
        return damage;
    }

    /// <summary>The hunter comes by to see whether somebody is there.</summary>
    static SceneObject LookedAfter() =>
        new("Look", new(0, 0, 2 * Stand)) { new InterestPointAI { TypePoint = PriorityTable.Look, Team = 1 } };

    static SceneObject Lit(QuestObject objective)
    {
        SceneObject light = ThingLooks.Light(), fault = ThingLooks.Fault();
        light.Active = false;
        return new("Light") { new QuestShowHide { QuestObject = { objective }, Hide = fault, Show = light }, light, fault };
    }

    static SceneObject With(this SceneObject thing, SceneObject part)
    {
        thing.Add(part);
        return thing;
    }

    public static SceneObject Called(this SceneObject thing, string name)
    {
        thing.Name = name;
        return thing;
    }
}
