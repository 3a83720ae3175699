/*
 * Builds the smallest scene in which things can be used: an interface, a match with its manager,
 * and the player's unit. The constructor adds them in that order, runs one frame and only then
 * subscribes to the interface, so Told leaves out what was said during the setup. Tests add units
 * and things, advance Game, and read the outcome from the units or from Told.
 */
using System.Numerics;

namespace Fairground.Noxhall.Tests;

/// <summary>A piece of ground with the player's unit on it, and whomever a test adds.</summary>
sealed class Farmland : IDisposable, ISubscriber
{
    readonly GameManager manager = new();

    public Farmland()
    {
        Game.Add(new SceneObject("UI") { new Canvas(), new UIMain() });
        Game.Add(new SceneObject("Match") { manager });
        Me = AddUnit(isMine: true);
        manager.SetCurrent(Me);
        Game.Frames(1);
        StaticType.UI.AddSubscriber(this);
    }

    public TestGame Game { get; } = new();

    public TestUnit Me { get; }

    /// <summary>All that was said to the interface, as far as a test wants to know.</summary>
    public List<(Message Message, object?[] Parameters)> Told { get; } = [];

    public void Dispose() => Game.Dispose();

    string ISubscriber.Description { get => "test"; set { } }

    void ISubscriber.Reaction(Message message, params object?[] parameters) => Told.Add((message, parameters));

    /// <summary>
    /// Messages without a parameter of type T drop out, so the list can be shorter than the number
    /// of times the message was told.
    /// </summary>
    public List<T> Heard<T>(Message message) where T : class =>
        [.. Told.Where(told => told.Message == message).Select(told => told.Parameters.Get<T>()).OfType<T>()];

    /// <summary>A thing of the farm, ready to be used.</summary>
    public SceneObject Place(string template, Vector3 place)
    {
        var thing = Resources.Load<SceneObject>(template)!.Copy(place, Quaternion.Identity);
        Game.Frames(1);
        return thing;
    }

    /// <summary>
    /// Ownership and team are set on both the unit and its actor before they enter the scene, and
    /// must agree. Unlike Place and Add, this runs no frame, so the caller has to.
    /// </summary>
    public TestUnit AddUnit(bool isMine = false, int team = 0, Vector3 place = default)
    {
        var unit = new TestUnit { IsMine = isMine, Team = team };
        unit.Actor.IsMine = isMine;
        unit.Actor.Team = team;
        Game.Add(new SceneObject(isMine ? "Me" : "Other", place)
        {
            unit,
            new Body { IsKinematic = true },
            new CapsuleCollider { Radius = 0.35f },
            new CollidersProcessor(),
            new SceneObject("Hands") { unit.Actor },
        });
        manager.AddController(unit);
        return unit;
    }

    /// <summary>Something to use, within two metres.</summary>
    public InteractiveSimpleBehaviour Add(InteractiveSimpleProcessor work, Vector3 place = default)
    {
        var thing = new InteractiveSimpleBehaviour();
        Game.Add(new SceneObject("Thing", place) { thing, work, new SphereCollider { IsTrigger = true, Radius = 2 } });
        Game.Frames(1);
        return thing;
    }

    /// <summary>Has every ability, and stays where it is.</summary>
    internal sealed class TestUnit : UnitControllerBase
    {
        public InteractiveActor Actor { get; } = new();

        /// <summary>
        /// Ignores the id and builds a new ability on each call, with a duration of 2 and a step of
        /// 0.5, so no test needs to unlock anything.
        /// </summary>
        public override ReferenceAbility? GetUnlockedAbility(string id) => new()
        {
            Settings = new() { [SettingName.Duration] = new(2), [SettingName.DeltaTime] = new(0.5f) },
        };

        public override bool StartUse(IInteractive contextObject) => Actor.StartUse(contextObject, null);
    }
}
