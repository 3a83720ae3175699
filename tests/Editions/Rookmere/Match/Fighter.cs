using System.Numerics;

namespace Fairground.Rookmere.Tests;

/// <summary>Plays with keys and mouse: runs for a gun, then for whoever is nearest, and heals when it has to.</summary>
sealed class Fighter(TestGame game)
{
    const float Reach = 15, Scratch = 45;

    readonly HashSet<Key> held = [];

    public void PlayUntil(Func<bool> isOver, double seconds)
    {
        const int frames = 4;
        for (var passed = 0.0; passed < seconds && !isOver(); passed += frames / 60.0)
        {
            if (GameComponent.CurrentUnit is { Lives: > 0 } me)
                Decide(me);
            game.Frames(frames);
        }
        foreach (var key in held.ToArray())
            Press(key, false);
    }

    void Decide(UnitComponent me)
    {
        var from = me.Transform.Position;
        var rival = UnitComponent.Items.Where(unit => unit is { IsAi: true, Lives: > 0, IsCop: false, Gang: null, CitWay: null })
            .MinBy(unit => Vector3.Distance(unit.Transform.Position, from));
        var isArmed = me.Weapon()?.Item is WeaponComponent { Ammo: > 0 } or WeaponComponent { AmmoReserve: > 0 };
        var target = me.Lives < Scratch ? Find(from, BonusType.Heal) : null;
        target ??= isArmed ? null : Find(from, BonusType.Pistol, BonusType.AK, BonusType.Shotgun, BonusType.M4);
        var away = rival is null ? float.MaxValue : Vector3.Distance(rival.Transform.Position, from);
        Walk(me, target ?? (away > Reach * 0.6f ? rival?.Transform.Position : null));
        Fire(rival, away < Reach);
    }

    static Vector3? Find(Vector3 from, params BonusType[] kinds) =>
        BonusComponent.Items.Where(bonus => kinds.Contains(bonus.Type)).MinBy(bonus => Vector3.Distance(bonus.Transform.Position, from))?.Transform.Position;

    void Walk(UnitComponent me, Vector3? target)
    {
        var way = Vector3.Zero;
        if (target is { } goal)
        {
            Span<Vector3> corners = stackalloc Vector3[3];
            var count = BehaviourBase.Navigation!.GetWayNonAlloc(me.Transform.Position, goal, this, corners);
            way = ((count > 1 ? corners[1] : goal) - me.Transform.Position) with { Y = 0 };
            if (way != Vector3.Zero)
                way = Vector3.Normalize(way);
        }
        Press(Key.D, way.X > 0.4f);
        Press(Key.A, way.X < -0.4f);
        Press(Key.W, way.Z > 0.4f);
        Press(Key.S, way.Z < -0.4f);
    }

    void Fire(UnitComponent? rival, bool isNear)
    {
        if (rival is not null && isNear)
            game.Point(BehaviourBase.MainCamera!.Camera.ToScreen(rival.Transform.Position + new Vector3(0, 1.5f, 0)).AsVector2());
        Press(Key.MouseLeft, rival is not null && isNear);
    }

    void Press(Key key, bool isDown)
    {
        if (isDown && held.Add(key))
            game.Hold(key);
        else if (!isDown && held.Remove(key))
            game.Release(key);
    }
}
