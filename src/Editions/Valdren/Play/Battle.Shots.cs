/*
 * Moves every flying shot by one fixed step, lets it meet the hero or the foes, and drops it when
 * its life is spent. Advance runs MoveShots after MoveFoes, so what a foe throws already flies in
 * the same step. MeetHero and MeetFoes change a copy of the struct and end a shot by setting Life
 * to 0; MoveShots then removes it or writes the copy back.
 */
namespace Fairground.Valdren;

// What flies, and whom it meets.
sealed partial class Battle
{
    public const float WeaponRadius = 0.35f;

    /// <summary>How long a bomb flies, and how heavy it is beside the hero.</summary>
    const float BombFlight = 0.9f, BombWeight = 0.5f;

    /// <summary>It comes down where the hero stands now: a step ahead is safe.</summary>
    Shot Bomb(in Foe foe) => new()
    {
        X = foe.X,
        Y = foe.Y + 1,
        Speed = (Hero.Last * Course.Place - foe.X) / BombFlight,
        Rise = body.GravityScale * Gravity * BombWeight * BombFlight / 2,
        Life = BombFlight,
        IsFoes = true,
        IsBomb = true,
    };

    void MoveShots()
    {
        // Backwards, so that RemoveAt shifts only shots already moved.
        for (var i = Shots.Count - 1; i >= 0; i--)
        {
            var shot = Shots[i];
            shot.Life -= Step;
            shot.X += shot.Speed * Step;
            if (shot.IsBomb)
            {
                shot.Rise -= body.GravityScale * Gravity * BombWeight * Step;
                shot.Y += shot.Rise * Step;
            }
            if (shot.IsFoes)
                MeetHero(ref shot);
            else
                MeetFoes(ref shot);
            // The last blow has cleared the air.
            if (i >= Shots.Count)
                return;
            // Bombs ignore walls and end only by time.
            if (shot.Life <= 0 || !shot.IsBomb && GroundBelow(shot.X) > shot.Y + 0.2f)
                Shots.RemoveAt(i);
            else
                Shots[i] = shot;
        }
    }

    void MeetHero(ref Shot shot)
    {
        var distance = Math.Abs(shot.X - Hero.X);
        if (shot.IsBomb)
        {
            // A bomb passes through him until its time is up, then bursts once.
            if (shot.Life > 0)
                return;
            Tell(Happening.Blast, shot.X, shot.Y);
            if (distance < 1.6f && Hero.Y < GroundBelow(shot.X) + 2.2f)
                Hurt(DeathType.Bang);
        }
        else if (distance < 0.65f && shot.Y > Hero.Y - 0.1f && shot.Y < Hero.Y + HeroHeight && Hero.State != HeroState.Thrown)
        {
            // Spent even when mercy makes Hurt return at once.
            shot.Life = 0;
            Hurt(DeathType.EnemyHit);
        }
    }

    void MeetFoes(ref Shot shot)
    {
        for (var i = 0; i < Foes.Length && shot.Life > 0; i++)
        {
            ref var foe = ref Foes[i];
            // The second test uses where this step began, so a fast shot can't skip over a foe.
            var isBeside = shot.X < foe.X - foe.Kind.HalfWidth - 0.2f || shot.X - shot.Speed * Step > foe.X + foe.Kind.HalfWidth;
            if (foe.State is FoeState.Dead or FoeState.Leap || i == shot.Struck || isBeside
                || shot.Y - WeaponRadius > foe.Top || shot.Y + WeaponRadius < foe.Y)
                continue;
            shot.Struck = i;
            // A shield stops it outright; otherwise Penetration 2 passes the first foe and ends at
            // the second.
            if (shot.Y < foe.Y + foe.Kind.ShieldHeight || --shot.Penetration <= 0)
                shot.Life = 0;
            // In play the thrown weapon itself tells whom it meets.
            if (isCopy && shot.Y >= foe.Y + foe.Kind.ShieldHeight)
                Damage(i, shot.Damage);
        }
    }
}
