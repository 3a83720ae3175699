using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>Hurts all who are near, the less the farther they are. Walls help.</summary>
public sealed class Explosions : StaticBehaviour, IExplosionSystem
{
    /// <summary>From the ground to the middle of the blast.</summary>
    const float Lift = 0.5f;

    public override StaticType StaticType => StaticType.ExplosionSystem;

    static IReadOnlyList<LocalSync> Marksmen => StaticType.Connector.Instance<LocalConnector>()?.Seats ?? [];

    public void Explosion(params object?[] parameters)
    {
        if (parameters.Get<Settings>() is not { } settings)
            return;
        // Things know no number of an effect, only whose they are.
        var (performer, place, team) = (parameters.Int(), parameters.Get<Vector3>(), parameters.OfType<int>().Last());
        StaticType.UI.Reaction(Message.Explosion, performer, place);
        if (performer > 0)
            Hurt(performer, place, settings, team);
        else
            Run(GoOff(place, settings));
    }

    /// <summary>Powder is nobody's. Whoever has just fired has done it, and by the next frame one knows who that was.</summary>
    IEnumerator<Wait> GoOff(Vector3 place, Settings settings)
    {
        const float justNow = 0.2f;
        yield return Wait.FrameEnd;
        yield return Wait.FrameEnd;
        var shooter = Marksmen.MaxBy(static seat => seat.Get<Presence>()?.LastShot);
        if (shooter?.Get<Presence>() is not { } guilty || Time.Now - guilty.LastShot > justNow)
            shooter = null;
        Hurt(shooter?.ViewID ?? 0, place, settings, team: -1);
    }

    static void Hurt(int performer, Vector3 place, Settings settings, int team)
    {
        foreach (var seat in Marksmen)
        {
            var strength = StrengthAt(seat, place, settings.ValueOf(SettingName.Radius));
            if (strength <= 0 || seat.Get<HitBox>() is not { } body || seat.Object.Descendant("Front")?.Get<Collider>() is not { } chest)
                continue;
            var damage = settings[SettingName.Damage];
            var rest = new Settings { [SettingName.Damage] = new(damage.Min * strength, damage.Current * strength, damage.Max * strength) };
            body.Process(performer, chest, rest, chest.Transform.Position, team);
        }
    }

    /// <summary>From 1 in the middle of the blast to 0 where it ends.</summary>
    static float StrengthAt(LocalSync seat, Vector3 place, float reach)
    {
        if (seat.Get<Presence>() is not { } somebody)
            return 0;
        var middle = place + Lift * Vector3.UnitY;
        var way = somebody.Chest - middle;
        return Physics.Ray(middle, way, out _, way.Length(), Layers.Ground) ? 0 : 1 - way.Length() / reach;
    }
}
