namespace Fairground.Valdren;

enum FoeState
{
    Idle,

    /// <summary>He draws back: whoever sees it can still get away.</summary>
    Sign,
    Strike,
    Rest,

    /// <summary>A boss gives ground.</summary>
    Leap,
    Dead,
}

/// <summary>Whoever stands in the way, chests included.</summary>
struct Foe
{
    public EnemyKind Kind;
    public FoeState State;
    public float X, Y;

    /// <summary>Seconds in this state, where he was when it began, and seconds for which a blow still shows on him.</summary>
    public float Clock, From, Hurt;
    public int Health, FullHealth, Strikes, Leaps;

    public readonly float Top => Y + Kind.Height;
}

// What enemies do: see the hero, give a sign, strike, rest.
sealed partial class Battle
{
    const float StrikeTime = 0.14f, LeapTime = 0.7f, ThrowSpeed = 6.5f, ChargeSpeed = 6.5f;

    /// <summary>Each round takes eight hundredths of it; never shorter than one can answer.</summary>
    const float ShortestSign = 0.6f, SignPerLap = 0.08f;

    /// <summary>A row of kills ends after so many seconds without one.</summary>
    const float StreakTime = 2.5f;

    /// <summary>Enemies notice nothing that is more places away; a boss stands up a place before that.</summary>
    const int Sight = 6;

    /// <inheritdoc cref="Sight"/>
    public const int BossReach = 5;

    float streakUntil;

    public int Kills { get; private set; }

    /// <summary>Kills one soon after the other.</summary>
    public int Streak { get; private set; }

    public float SignOf(EnemyKind kind) => Math.Max(ShortestSign, kind.Sign * (1 - SignPerLap * lap));

    IEnumerable<Foe> FindFoes(int bossHits)
    {
        for (var place = 0; place < Course.Length; place++)
        {
            if (EnemyKinds.Of(Course.Thing(place)) is not { } kind)
                continue;
            var health = kind.Health + (kind.IsBoss ? bossHits : 0);
            yield return new()
            {
                Kind = kind,
                X = place * Course.Place,
                Y = Course.TopNear(place) + kind.Hover,
                Health = health,
                FullHealth = health,
            };
        }
    }

    void MoveFoes()
    {
        for (var i = 0; i < Foes.Length; i++)
        {
            ref var foe = ref Foes[i];
            if (foe.State == FoeState.Dead || foe.X - Hero.X > Sight * Course.Place)
                continue;
            foe.Clock += Step;
            foe.Hurt -= Step;
            switch (foe.State)
            {
                case FoeState.Idle when foe.Kind.Attack == Attack.Touch:
                    foe.Y = Course.TopNear(Course.PlaceAt(foe.X)) + foe.Kind.Hover + 0.25f * MathF.Sin(Time * 3 + foe.X);
                    break;
                case FoeState.Idle when Sees(foe):
                    GiveSign(i);
                    break;
                case FoeState.Sign when foe.Clock >= SignOf(foe.Kind):
                    Turn(ref foe, FoeState.Strike);
                    Tell(Happening.Strike, foe.X, foe.Y, i);
                    BeginStrike(ref foe);
                    break;
                case FoeState.Strike:
                    Strike(ref foe);
                    break;
                case FoeState.Rest when foe.Clock >= foe.Kind.Rest:
                    Turn(ref foe, FoeState.Idle);
                    break;
                case FoeState.Leap:
                    Leap(ref foe);
                    break;
            }
        }
    }

    static void Turn(ref Foe foe, FoeState state) => (foe.State, foe.Clock, foe.From) = (state, 0, foe.X);

    bool Sees(in Foe foe)
    {
        var places = (foe.X - Hero.X) / Course.Place;
        return Hero.State != HeroState.Move && places > 0.2f && places <= foe.Kind.Reach + 0.3f;
    }

    void GiveSign(int index)
    {
        Turn(ref Foes[index], FoeState.Sign);
        Tell(Happening.Sign, Foes[index].X, Foes[index].Top, index);
    }

    void BeginStrike(ref Foe foe)
    {
        var isOther = foe.Strikes++ % 2 == 1 && foe.Kind.Other != Attack.None;
        switch (isOther ? foe.Kind.Other : foe.Kind.Attack)
        {
            case Attack.Burst:
                Burst(ref foe);
                break;
            case Attack.Throw:
                Shots.Add(new() { X = foe.X - 0.8f, Y = foe.Y + 0.6f, Speed = -ThrowSpeed, Life = 3, IsFoes = true });
                break;
            case Attack.Lob:
                Shots.Add(Bomb(foe));
                break;
        }
    }

    void Strike(ref Foe foe)
    {
        if (foe.Kind.Attack == Attack.Charge)
        {
            Charge(ref foe);
            return;
        }
        var isNear = foe.X - Hero.X is > 0 and var gap && gap <= foe.Kind.Reach * Course.Place + 0.4f;
        if (foe.Kind.Attack == Attack.Swing && isNear && Hero.Y < foe.Y + foe.Kind.BlowHeight)
            Hurt(DeathType.EnemyHit);
        if (foe.Clock >= StrikeTime)
            Turn(ref foe, FoeState.Rest);
    }

    // He bursts on the hero, at a wall or at a hole.
    void Charge(ref Foe foe)
    {
        foe.X -= ChargeSpeed * Step;
        var hasHim = Math.Abs(foe.X - Hero.X) < 0.9f && Hero.Y < foe.Top - HeadHelp && Hero.State != HeroState.Thrown;
        if (hasHim || GroundBelow(foe.X - 0.5f) != foe.Y)
            GoOff(ref foe, hasHim);
    }

    void GoOff(ref Foe foe, bool hasHim)
    {
        foe.State = FoeState.Dead;
        Tell(Happening.Blast, foe.X, foe.Y);
        if (hasHim)
            Hurt(DeathType.Bang);
    }

    void Leap(ref Foe foe)
    {
        var part = Math.Min(1, foe.Clock / LeapTime);
        var post = NextPost(foe.From);
        foe.X = float.Lerp(foe.From, post, part);
        foe.Y = GroundBelow(post) + 16 * part * (1 - part);
        if (part >= 1)
            Turn(ref foe, FoeState.Rest);
    }

    void Land(ref Foe foe)
    {
        foe.Clock += Step;
        Leap(ref foe);
    }

    /// <summary>The next place for a boss to stand on, or where he is when there is none.</summary>
    float NextPost(float x)
    {
        for (var place = Course.PlaceAt(x) + 1; place < Course.Length; place++)
        {
            if (Course.Thing(place) == 'x')
                return place * Course.Place;
        }
        return x;
    }

    // How the hero meets them.

    bool MeetOnTheWay(float x)
    {
        for (var i = 0; i < Foes.Length; i++)
        {
            ref var foe = ref Foes[i];
            if (foe.State == FoeState.Dead || foe.X < Hero.From || x + 0.5f < foe.X - foe.Kind.HalfWidth
                || Hero.Y >= foe.Top - HeadHelp || Hero.Y + HeroHeight < foe.Y)
                continue;
            Tell(Happening.Bump, Hero.X, Hero.Y, i);
            MeetInFront(i);
            return true;
        }
        return false;
    }

    void MeetInFront(int index)
    {
        ref var foe = ref Foes[index];
        if (foe.Kind.IsChest)
            Damage(index, 1);
        else if (foe.Kind.Attack == Attack.Touch)
            Hurt(DeathType.EnemyHit);
        else if (foe.Kind.Attack == Attack.Charge)
            GoOff(ref foe, hasHim: true);
        if (Hero.State == HeroState.Move)
            ThrowBack(foe.Kind.IsBoss ? 2 : 0);
    }

    bool LandOnHead(float next)
    {
        for (var i = 0; i < Foes.Length; i++)
        {
            ref var foe = ref Foes[i];
            if (foe.State == FoeState.Dead || Math.Abs(foe.X - Hero.X) > foe.Kind.HalfWidth + 0.5f
                || next > foe.Top || Hero.Y < foe.Top - HeadHelp - 0.1f)
                continue;
            if (foe.Kind.IsSpiked)
            {
                Hurt(DeathType.EnemyHit);
                // Mercy doesn't let him stand on spikes.
                if (Hero.State == HeroState.Air)
                    ThrowBack();
                return true;
            }
            Hero.Y = foe.Top;
            Enter(HeroState.Air);
            (Hero.Rise, Hero.Power) = (jump.MaximumJumpForce, FullPower);
            Tell(Happening.Stomp, foe.X, foe.Top, i);
            Damage(i, 1);
            if (foe.Kind.IsBoss && foe.State != FoeState.Dead)
                ThrowBack(2);
            return true;
        }
        return false;
    }

    // What hits do to them.

    /// <summary>A weapon has met him: it looks as it should.</summary>
    public void Struck(int index) => Tell(Happening.Hit, Foes[index].X, Foes[index].Y + Foes[index].Kind.Height / 2, index);

    /// <summary>A shield has turned a weapon away.</summary>
    public void Turned(float x, float y) => Tell(Happening.Clang, x, y);

    public void Damage(int index, int damage)
    {
        ref var foe = ref Foes[index];
        if (foe.State == FoeState.Dead || IsOver)
            return;
        if (foe.Kind.Attack == Attack.Burst)
        {
            if (foe.State == FoeState.Idle)
                GiveSign(index);
            return;
        }
        foe.Health -= damage;
        foe.Hurt = 0.15f;
        if (foe.Health <= 0)
        {
            Fell(index);
            return;
        }
        if (foe.Kind.Below != EnemyTypeValdren.None)
            foe.Kind = EnemyKinds.Of(foe.Kind.Below);
        // A boss gives ground after each third of his health, as long as there is ground to give.
        if (foe.Kind.IsBoss && foe.Health <= foe.FullHealth * (2 - foe.Leaps) / 3f && NextPost(foe.X) > foe.X)
        {
            foe.Leaps++;
            Turn(ref foe, FoeState.Leap);
            Tell(Happening.Leap, foe.X, foe.Y, index);
        }
    }

    void Fell(int index)
    {
        ref var foe = ref Foes[index];
        foe.State = FoeState.Dead;
        if (foe.Kind.IsChest)
        {
            Tell(Happening.Chest, foe.X, foe.Y, index);
            return;
        }
        Kills++;
        Streak = Time < streakUntil ? Streak + 1 : 1;
        streakUntil = Time + StreakTime;
        Tell(Happening.Kill, foe.X, foe.Y, index);
        if (!foe.Kind.IsBoss)
            return;
        IsWon = true;
        Shots.Clear();
        Tell(Happening.Win, foe.X, foe.Y, index);
    }

    /// <summary>Takes enemies along within one place, but the hero only when he is right there: he can't step back from it.</summary>
    void Burst(ref Foe keg)
    {
        keg.State = FoeState.Dead;
        Tell(Happening.Blast, keg.X, keg.Y);
        for (var i = 0; i < Foes.Length; i++)
        {
            if (!Foes[i].Kind.IsChest && Math.Abs(Foes[i].X - keg.X) < Course.Place + 0.5f)
                Damage(i, 2);
        }
        if (Math.Abs(Hero.X - keg.X) < 0.7f * Course.Place && Hero.Y < keg.Y + 2.4f)
            Hurt(DeathType.Bang);
    }
}
