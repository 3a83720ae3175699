/*
 * Sets up a battle in which the player's unit can be steered by keys and pointer. The constructor
 * adds the UI, the game manager, the systems and the cameras, then the ground, and runs two frames
 * before it adds the player's unit and lets the camera follow it. Further units come from Add, the
 * same method that makes the player's. Dispose ends the game, also one that the caller handed in.
 */
using System.Numerics;

namespace Fairground.Rookmere.Tests;

/// <summary>A floor, the player's unit on it, and the keys that steer it.</summary>
sealed class Walk : IDisposable
{
    public Walk(TestGame? game = null, Vector3 at = default, string? town = null)
    {
        Game = game ?? new TestGame(1280, 720);
        new Rookmere().Begin();
        Physics.LetMeet(Layers.Meetings);
        Game.Add(new SceneObject("UI") { new UIMain { PathToLoading = "None" } });
        Game.Add(new SceneObject("Game") { new GameComponent(), new Match() });
        Game.Add(WeaponSystems.All);
        Game.Add(ViewSystems.All);
        Game.Add(CityView.Controls());
        Game.Add(CityView.Cameras());
        // The floor is 2 high around -1, so people walk at height 0. A named town takes its place.
        if (town is null)
            Game.Add(new SceneObject("Floor", new(0, -1, 0)) { new BoxCollider { Size = new(400, 2, 400) } });
        else
            Scenes.Add(town);
        Game.Frames(2);
        Me = Add("me", at, isMine: true);
        BehaviourBase.MainCamera!.SetTarget(Me.Transform);
        (BehaviourBase.MainCamera as ISubscriber)!.Reaction(Message.SetPage, Page.Battle);
        Game.Frames(1);
    }

    public TestGame Game { get; }

    public TopDownPController Me { get; }

    /// <summary>
    /// Only a unit with isMine joins team 0, is no AI and becomes GameComponent.CurrentUnit.
    /// Without a weapon of its own it gets a knife.
    /// </summary>
    public TopDownPController Add(string name, Vector3 at, bool isMine = false, string? looks = null, InventoryItemConfig? weapon = null)
    {
        var body = Resources.Load<SceneObject>(CityUnit.Path)!.Copy();
        (body.Name, body.Transform.Position) = (name, at);
        if (looks is not null)
            body.Get<ColliderInfo>()!.ModelPath = looks;
        var controller = new TopDownPController { IsMine = isMine, Team = isMine ? 0 : 1 };
        body.Add(controller);
        // The controller is already on the body here, because ModelNode is taken from its model.
        // Init and OnInit follow only when both components are in place.
        var unit = new UnitComponent
        {
            IsAi = !isMine,
            ModelNode = controller.Model.Transform,
            UnitConfig = new() { UnitId = name, Slots = [new("hand", InventorySlotType.Weapon, weapon ?? Weapons.Knife)] },
        };
        body.Add(unit);
        controller.Init();
        UnitComponent.OnInit.Raise(unit);
        if (isMine)
            GameComponent.CurrentUnit = unit;
        return controller;
    }

    public void Dispose() => Game.Dispose();

    /// <summary>
    /// Answers as StaticType.GameManager and merely remembers the controller last given to
    /// SetCurrent; until then Current and CurrentTransform are null.
    /// </summary>
    internal sealed class Match : StaticBehaviour, IGameManager
    {
        public override StaticType StaticType => StaticType.GameManager;

        public IUnitController? Current { get; private set; }

        public Transform? CurrentTransform => Current?.Transform;

        public float SessionLength => 0;

        public void SetCurrent(IUnitController controller) => Current = controller;
    }
}
