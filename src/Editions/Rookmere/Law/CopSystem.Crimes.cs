using System.Numerics;

namespace Fairground.Rookmere;

// What the player does, and what it costs him. Nobody else is ever wanted.
public sealed partial class CopSystem
{
    const int StarsForLoot = 3, ManyKills = 6;

    int killedSwat;

    /// <summary>A policeman is near enough to see it.</summary>
    public bool CheckNearCop(Vector3 position)
    {
        var (units, reach) = (UnitComponent.Items, GameConfig.KillNearCopDistance * GameConfig.KillNearCopDistance);
        for (var i = 0; i < units.Count; i++)
        {
            if (units[i].IsCop && Vector3.DistanceSquared(units[i].Transform.Position, position) < reach)
                return true;
        }
        return false;
    }

    /// <summary>Counts a kill, and tells whether another one went before it a short while ago.</summary>
    public bool CheckDoubleKill()
    {
        if (Game is not { } game)
            return false;
        game.WantedKills++;
        game.WantedKillsTimer = GameConfig.WantedKillsTimer;
        return game.WantedKills > 1;
    }

    static bool IsPlayer(UnitComponent? unit) => unit.Alive()?.PController is { IsMine: true };

    void AddStarIfSeen(UnitComponent offender)
    {
        if (Wanted == 0 && CheckNearCop(offender.Transform.Position))
            NextPhase();
    }

    void OnHurt(UnitComponent? offender)
    {
        if (IsPlayer(offender))
            AddStarIfSeen(offender!);
    }

    void OnCarDamage(CarComponent car, UnitComponent? offender, float value)
    {
        if (offender is { IsInCar: true })
            OnHurt(offender);
    }

    void OnCarDestroy(CarComponent car, UnitComponent? offender)
    {
        foreach (var duty in copScenarios)
        {
            if (duty.SpawnCar == car.VehicleRovanta)
                duty.SpawnCar = null;
        }
        OnHurt(offender);
    }

    void OnNpcDeath(NPCComponent npc, UnitComponent? killer)
    {
        if (!IsPlayer(killer) || Game is not { } game)
            return;
        // Whoever kills one of the townspeople is always wanted: that one counts twice.
        game.WantedKills++;
        game.WantedKillsTimer = GameConfig.WantedKillsTimer;
        if (Wanted == 0 && CheckDoubleKill())
            NextPhase();
        AddStarIfSeen(killer!);
        if (Wanted == 1 && game.WantedKills > ManyKills)
            NextPhase();
    }

    void OnUnitDeath(UnitComponent dead, UnitComponent? killer, DamageConfig? kind)
    {
        if (IsPlayer(killer) && killer != dead)
            Punish(dead, killer!);
        if (!dead.IsCop)
            return;
        if (dead.CopType == CopType.Sherif)
            sherifTimer = SheriffPause;
        else if (dead.CopType == CopType.SWAT && ++killedSwat > 1)
            (killedSwat, swatTimer) = (0, SwatPause);
        copScenarios.RemoveAll(duty => duty.CopUnit == dead && !duty.IsSpawnPoint);
    }

    void Punish(UnitComponent dead, UnitComponent killer)
    {
        if (Wanted == 0 && CheckDoubleKill())
            NextPhase();
        AddStarIfSeen(killer);
        if (!dead.IsCop || Game is not { } game)
            return;
        game.CopKills++;
        switch (Wanted)
        {
            case 0:
                NextPhase();
                NextPhase();
                break;
            case 1:
            case 2 when game.CopKills > 4:
            case 3 when game.CopKills > 9:
            case 4 when game.CopKills > 14:
                NextPhase();
                break;
        }
    }

    void OnBonusPick(BonusComponent bonus, UnitComponent unit)
    {
        if (bonus.Type != BonusType.MoneyPile || !IsPlayer(unit))
            return;
        for (var stars = Wanted; stars < StarsForLoot; stars++)
            NextPhase();
    }
}
