/*
 * Gives the weapon tests a bare world: collision layers, services and the weapon systems, with no
 * ground or camera of its own. The constructor adds these first, because the people whom Add puts
 * in are announced through OnInit and need the systems there to answer. Fight then drives a unit's
 * trigger frame by frame, and Dispose ends the game with all that is in it.
 */
using System.Numerics;

namespace Fairground.Rookmere.Tests;

/// <summary>A street without houses, with people who fight and the systems that make them.</summary>
sealed class Street : IDisposable
{
    /// <summary>
    /// Kept in a field because Get searches below it for a single system.
    /// </summary>
    readonly SceneObject systems = WeaponSystems.All;

    public Street()
    {
        Physics.LetMeet(Layers.Meetings);
        Game.Add(new SceneObject("services")
        {
            new PoolManager(), new Coroutines(), new UIMain(), new ResourcesLoader(), StreetEffects.Service,
        });
        Game.Add(systems);
    }

    public TestGame Game { get; } = new();

    public T Get<T>() where T : class => systems.GetBelow<T>()!;

    /// <summary>Looks ahead, to +z, and holds that thing.</summary>
    public UnitComponent Add(
        string name, Vector3 at, InventoryItemConfig weapon, Action<UnitComponent>? change = null, Component? more = null)
    {
        var unit = new UnitComponent
        {
            UnitConfig = new()
            {
                UnitId = name,
                Slots = [new("hand", InventorySlotType.Weapon, weapon), new("chest", InventorySlotType.Chest)],
            },
        };
        // Weapons are hung on the object with the name Figure.Hand, so even this model without a
        // mesh needs one.
        SceneObject hand = new(Figure.Hand, new(0, 1.8f, 0.8f));
        hand.Transform.LocalEulerAngles = new(-90, 0, 0);
        SceneObject model = new("Model") { new SceneObject(Figure.Hips) { hand } };
        unit.ModelNode = model.Transform;
        // Runs before the unit enters the game and before OnInit, so the systems meet it with its
        // gang or its badge already set.
        change?.Invoke(unit);
        SceneObject whole = new(name, at) { unit, new CharacterMover { Radius = 1, Height = 3, Center = new(0, 1.5f, 0) }, model };
        whole.Layer = Layers.Player;
        if (more is not null)
            whole.Add(more);
        Game.Add(whole);
        UnitComponent.OnInit.Raise(unit);
        return unit;
    }

    /// <summary>Pulls the trigger again and again.</summary>
    public void Fight(UnitComponent unit, double seconds)
    {
        // One pull for each frame, 60 to the second: 0.5 seconds makes 30 pulls.
        for (var i = 0; i < seconds * 60; i++)
        {
            UnitComponent.OnShotTry.Raise(unit);
            Game.Frames(1);
        }
    }

    public void Dispose() => Game.Dispose();
}
