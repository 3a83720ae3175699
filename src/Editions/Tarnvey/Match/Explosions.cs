using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>Hurts all who are near, the less the farther they are. Walls help.</summary>
public sealed class Explosions : StaticBehaviour, IExplosionSystem
{
    public override StaticType StaticType => StaticType.ExplosionSystem;

    public void Explosion(params object?[] parameters)
    {
        var (performer, place, settings) = (parameters.Int(), parameters.Get<Vector3>(), parameters.Get<Settings>());
        // Things know no number of an effect, only whose they are.
        var team = parameters.OfType<int>().Last();
        StaticType.UI.Reaction(Message.Explosion, performer, place);
        if (settings is null)
            return;
        foreach (var seat in StaticType.Connector.Instance<LocalConnector>()?.Seats ?? [])
        {
            if (seat.Get<Presence>() is { } somebody && seat.Get<HitBox>() is { } body)
                Hurt(somebody, body, performer, place, settings, team);
        }
    }

    static void Hurt(Presence somebody, HitBox body, int performer, Vector3 place, Settings settings, int team)
    {
        const float lift = 0.5f;
        var (from, way) = (place + lift * Vector3.UnitY, somebody.Chest - place - lift * Vector3.UnitY);
        var strength = 1 - way.Length() / settings.ValueOf(SettingName.Radius);
        if (strength <= 0 || somebody.Object.Descendant("Front")?.Get<Collider>() is not { } chest || Physics.Ray(from, way, out _, way.Length(), Layers.Ground))
            return;
        var damage = settings[SettingName.Damage];
        var rest = new Settings { [SettingName.Damage] = new(damage.Min * strength, damage.Current * strength, damage.Max * strength) };
        body.Process(performer, chest, rest, somebody.Chest, team);
    }
}
