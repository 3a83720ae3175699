namespace Fairground.Valdren;

// How the hero hops, moves, lands, and what becomes of him.
sealed partial class Battle
{
    const float HeroHeight = 1.5f;

    /// <summary>Where the weapon leaves his hand, above his feet.</summary>
    public const float HandHeight = 0.75f;

    /// <summary>A tap that comes a little too early counts as soon as it can.</summary>
    const float EarlyTap = 0.14f;

    /// <summary>Feet that miss an edge by less are lifted onto it.</summary>
    const float ToeHelp = 0.5f;

    /// <summary>Feet that come this far below the top of a head still land on it.</summary>
    const float HeadHelp = 0.45f;

    /// <summary>How long nothing hurts after the shield broke.</summary>
    const float MercyTime = 1.2f;

    const float ThrownTime = 0.3f;

    /// <summary>Below the ground of the last place.</summary>
    const float DeathDepth = 7;

    bool CanMove => Hero.State == HeroState.Ground
        || Hero.State is HeroState.Air or HeroState.Hang && Hero.Power >= jump.PowerCostPerOneMove;

    /// <summary>The one thing that a player can do: a place ahead, and the weapon thrown at that height.</summary>
    public void Tap()
    {
        if (IsOver)
            return;
        FoesWait = false;
        if (!CanMove)
        {
            Hero.EarlyTap = EarlyTap;
            return;
        }
        if (Hero.State != HeroState.Ground)
            Hero.Power -= jump.PowerCostPerOneMove;
        Hero.EarlyTap = 0;
        Enter(HeroState.Move);
        Tell(Happening.Move, Hero.X, Hero.Y);
        if (Hero.Reload <= 0 && Arm.Life > 0)
            Throw();
    }

    void Throw()
    {
        Hero.Reload = Arm.Reload;
        Shots.Add(new()
        {
            X = Hero.X + 0.4f,
            Y = Hero.Y + HandHeight,
            Speed = Arm.Speed + jump.JumpSpeed,
            Life = Arm.Life,
            Penetration = Arm.Penetration,
            Damage = Arm.Damage,
            Struck = -1,
        });
        Tell(Happening.Throw, Hero.X + 0.4f, Hero.Y + HandHeight);
    }

    void MoveHero()
    {
        ref var hero = ref Hero;
        hero.Clock += Step;
        hero.Reload -= Step;
        hero.Mercy -= Step;
        hero.EarlyTap -= Step;
        switch (hero.State)
        {
            case HeroState.Ground:
                Stand(ref hero);
                break;
            case HeroState.Air:
                Fall(ref hero);
                break;
            case HeroState.Move:
                MoveOn(ref hero);
                break;
            case HeroState.Hang when hero.Clock >= jump.JumpFlightDuration:
                Enter(HeroState.Air);
                break;
            case HeroState.Thrown:
                FlyBack(ref hero);
                break;
            case HeroState.Dead:
                hero.Rise -= body.GravityScale * Gravity * Step;
                hero.Y += hero.Rise * Step;
                break;
        }
        if (hero.EarlyTap > 0 && CanMove)
            Tap();
    }

    void Enter(HeroState state) => (Hero.State, Hero.Clock, Hero.From) = (state, 0, Hero.X);

    void Stand(ref Hero hero)
    {
        if (GroundBelow(hero.X) < hero.Y - 0.01f)
        {
            Enter(HeroState.Air);
        }
        else if (hero.Clock >= jump.JumpDelay)
        {
            Enter(HeroState.Air);
            hero.Rise = jump.JumpForce;
            Tell(Happening.Hop, hero.X, hero.Y);
        }
    }

    void Fall(ref Hero hero)
    {
        hero.Rise = Math.Max((hero.Rise - body.GravityScale * Gravity * Step) * (1 - body.LinearDrag * Step), -body.MaximumSpeed);
        var next = hero.Y + hero.Rise * Step;
        var ground = GroundBelow(hero.X);
        if (hero.Rise <= 0 && LandOnHead(next))
            return;
        if (hero.Rise <= 0 && next <= ground && hero.Y >= ground - 0.6f)
            Land(ground);
        else
            hero.Y = next;
        if (hero.Y < Course.TopNear(hero.Last) - DeathDepth)
            Die(DeathType.Splash);
    }

    void Land(float ground)
    {
        (Hero.Y, Hero.Rise) = (ground, 0);
        // At once: with a slow refill one hole soon after another would take him through no fault of the player.
        Hero.Power = FullPower;
        Enter(HeroState.Ground);
        Hero.Last = Course.PlaceAt(Hero.X);
        Hero.Best = Math.Max(Hero.Best, Hero.Last);
        Tell(Happening.Land, Hero.X, Hero.Y);
    }

    /// <summary>Walls, and whoever still stands in the way, throw him back.</summary>
    void MoveOn(ref Hero hero)
    {
        var end = hero.From + Course.Place;
        var x = Math.Min(end, hero.X + jump.JumpSpeed * Step);
        var ground = GroundBelow(x + 0.4f);
        if (ground > hero.Y + ToeHelp)
        {
            Tell(Happening.Bump, hero.X, hero.Y);
            ThrowBack();
            return;
        }
        hero.Y = Math.Max(hero.Y, ground);
        if (MeetOnTheWay(x))
            return;
        hero.X = x;
        if (x < end - 0.001f)
            return;
        hero.X = Course.PlaceAt(x) * Course.Place;
        hero.Rise = 0;
        if (hero.Y - GroundBelow(hero.X) < 0.05f)
            Land(GroundBelow(hero.X));
        else
            Enter(HeroState.Hang);
    }

    void FlyBack(ref Hero hero)
    {
        var part = Math.Min(1, hero.Clock / ThrownTime);
        hero.X = float.Lerp(hero.From, hero.Last * Course.Place, part);
        hero.Y = Math.Max(hero.Y, Tops[hero.Last]) + (1 - 2 * part) * 6 * Step;
        if (part < 1)
            return;
        Enter(HeroState.Air);
        hero.Rise = 0;
    }

    /// <summary>To where he last stood. Nothing stops or hurts him on the way.</summary>
    /// <param name="further">So many places more, as far as there is ground.</param>
    void ThrowBack(int further = 0)
    {
        for (; further > 0 && Hero.Last > 1 && Tops[Hero.Last - 1] != Course.Hole; further--)
            Hero.Last--;
        Enter(HeroState.Thrown);
    }

    /// <summary>The shield breaks in his place; without one he dies.</summary>
    public void Hurt(DeathType how)
    {
        if (Hero.Mercy > 0 || Hero.State is HeroState.Dead or HeroState.Thrown)
            return;
        Hero.Blow = how;
        if (!Hero.HasShield)
        {
            Die(how);
            return;
        }
        Hero.HasShield = false;
        Hero.Mercy = MercyTime;
        Tell(Happening.Hurt, Hero.X, Hero.Y);
        ThrowBack();
    }

    void Die(DeathType how)
    {
        Enter(HeroState.Dead);
        (Hero.Death, Hero.Rise) = (how, 11);
        Tell(Happening.Die, Hero.X, Hero.Y);
    }
}
