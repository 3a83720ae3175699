/*
 * Makes a body from a skin and then turns it into a fighter or a bystander. InstantiateUnit copies
 * the template and sets its model and name; PrepareToBattle later adds the controller, the layer
 * and the spheres, and starts them. Only fighters pass through AddFighter, which gives them a
 * UnitComponent and a recruiter.
 */
namespace Fairground.Rookmere;

// What makes a unit of a body.
public sealed partial class GameManagerPellix
{
    /// <summary>A body in its clothes, still without a part in the match.</summary>
    public static ColliderInfo? InstantiateUnit(DataUnitPellix skin, int team)
    {
        if (ResourcesLoader?.Load<ColliderInfo>(CityUnit.Path) is not { } template || skin.Reference is not { } design)
        {
            Log.Error($"Nobody can wear {skin.ReferenceId}: '{CityUnit.Path}' or its design is missing.");
            return null;
        }
        var unit = template.Copy();
        // A neutral design follows the team: for team 2 it loads that rival's clothes, for team 0
        // its own template. Other designs keep their own model.
        unit.ModelPath = design.IsNeutral && team > 0 ? RivalClothes.PathOf(team) : design.TemplatePath;
        unit.Object.Name = skin.ReferenceId;
        return unit;
    }

    public override IUnitController? PrepareToBattle(SceneObject unit, string dataUnitId, bool isMe, int team)
    {
        unit.GetOrAdd<SingleNetPlayer>().TeamID = team;
        var controller = new TopDownPController { IsMine = isMe, Team = team, CanStop = CanStop && team != TeamColors.Nobody };
        unit.Add(controller);
        unit.Layer = team == TeamColors.Nobody ? Layers.Neutral : Layers.Player;
        if (team == TeamColors.Nobody)
            unit.Add(new NPCComponent { PController = controller });
        else
            AddFighter(unit, controller, dataUnitId, isMe, team);
        // Revive fetches this component right after the call, to carry on from the one before.
        unit.GetOrAdd<PlayerPellix>();
        SetAttackSphere(unit, team, ActionRadius).Owner = unit.Get<UnitComponent>();
        var info = unit.Get<ColliderInfo>();
        info?.Init();
        controller.Init();
        // Bystanders were given an NPCComponent instead, so without a UnitComponent they end here,
        // and OnInit isn't raised for them.
        if (unit.Get<UnitComponent>() is not { } fighter)
            return controller;
        if (isMe)
            GameComponent.CurrentUnit = fighter;
        UnitComponent.OnInit.Raise(fighter);
        return controller;
    }

    void AddFighter(SceneObject unit, TopDownPController controller, string dataUnitId, bool isMe, int team)
    {
        var isCop = team == TeamColors.Police;
        unit.Add(new UnitComponent
        {
            UnitConfig = isCop ? GameConfig.DefaultCopUnit : GameConfig.DefaultUnit,
            IsCop = isCop,
            IsAi = !isMe,
            PController = controller,
            ModelNode = controller.Model.Transform,
        });
        // Comes after the UnitComponent is added, because the recruiter is handed over only to one
        // that is already there.
        SetActionSphere(unit, dataUnitId, team, ActionRadius);
    }

    /// <summary>Whoever touches others does so with his whole body, whatever his team.</summary>
    public static Attacker SetAttackSphere(SceneObject unit, int team, float radius) => unit.GetOrAdd<Attacker>();

    /// <summary>
    /// The recruiter sits on a child object of its own, which is why Revive looks for it below the
    /// leader. An unknown skin id passes null as its data.
    /// </summary>
    public override void SetActionSphere(SceneObject unit, string dataUnitId, int team, float radius)
    {
        var recruiter = new Recruiter { Radius = radius };
        unit.Add(new SceneObject("ActionSphere") { recruiter });
        recruiter.SetData(
            Records.Skins.Data?.Items.OfType<DataUnitPellix>().FirstOrDefault(skin => skin.ReferenceId == dataUnitId), GetMaterial(team));
        recruiter.Init();
        unit.Get<UnitComponent>()?.Recruiter = recruiter;
    }
}
