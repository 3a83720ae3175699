using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>Hurts all who are near and breaks what can break, the less the farther away it is. Walls help.</summary>
public sealed class Explosions : StaticBehaviour, IExplosionSystem
{
    /// <summary>From the ground to the middle of the blast.</summary>
    const float Lift = 0.5f;

    /// <summary>What somebody has fired or thrown, and when it went off.</summary>
    (int Performer, double At) last = (0, double.NegativeInfinity);

    public override StaticType StaticType => StaticType.ExplosionSystem;

    static IReadOnlyList<LocalSync> Marksmen => StaticType.Connector.Instance<LocalConnector>()?.Seats ?? [];

    public void Explosion(params object?[] parameters)
    {
        if (parameters.Get<Settings>() is not { } settings)
            return;
        // Things know no number of an effect, only whose they are.
        var (performer, place, team) = (parameters.Int(), parameters.Get<Vector3>(), parameters.OfType<int>().Last());
        StaticType.UI.Reaction(Message.Explosion, performer, place);
        if (performer <= 0)
        {
            Run(GoOff(place, settings));
            return;
        }
        last = (performer, Time.Now);
        Hurt(performer, place, settings, team);
    }

    /// <summary>Powder is nobody's. Whoever has just fired has done it, and by the next frame one knows who that was.</summary>
    IEnumerator<Wait> GoOff(Vector3 place, Settings settings)
    {
        yield return Wait.FrameEnd;
        yield return Wait.FrameEnd;
        Hurt(FindGuilty(), place, settings, team: -1);
    }

    /// <summary>0 for nobody.</summary>
    int FindGuilty()
    {
        const float justNow = 0.2f;
        if (Time.Now - last.At <= justNow)
            return last.Performer;
        var shooter = Marksmen.MaxBy(static seat => seat.Get<Presence>()?.LastShot);
        return shooter?.Get<Presence>() is { } guilty && Time.Now - guilty.LastShot <= justNow ? shooter.ViewID : 0;
    }

    static void Hurt(int performer, Vector3 place, Settings settings, int team)
    {
        var (middle, reach, met) = (place + Lift * Vector3.UnitY, settings.ValueOf(SettingName.Radius), new List<Collider>());
        Physics.Overlaps(Probe.Sphere(reach), middle, met, Shots.Targets);
        foreach (var part in met.Where(IsHurt).DistinctBy(Shots.ReceiverOf))
        {
            var strength = StrengthAt(part, middle, reach);
            if (strength <= 0 || Shots.ReceiverOf(part) is not { } thing || thing.TeamController?.Team == team)
                continue;
            var damage = settings[SettingName.Damage];
            var rest = new Settings
            {
                [SettingName.Damage] = new(damage.Min * strength, damage.Current * strength, damage.Max * strength),
                [SettingName.Radius] = new(reach),
            };
            thing.Process(performer, part, rest, part.Transform.Position, team);
        }
    }

    /// <summary>Of a body it is the chest: a head that is in the way would cost ten times as much.</summary>
    static bool IsHurt(Collider part) => part.Name == "Front" || part.GetAbove<IHitPointsSystem>() is null;

    /// <summary>From 1 in the middle of the blast to 0 where it ends.</summary>
    static float StrengthAt(Collider part, Vector3 middle, float reach)
    {
        var (way, thing, between) = (part.Transform.ToWorld(part.Center) - middle, Shots.ReceiverOf(part), new List<Hit>());
        Physics.Ray(middle, way, between, way.Length(), Layers.Ground);
        // What goes off is still there itself.
        var isHidden = between.Exists(wall => Shots.IsSolid(wall.Collider) && Shots.ReceiverOf(wall.Collider) != thing);
        return isHidden ? 0 : 1 - way.Length() / reach;
    }
}
