using System.Numerics;

namespace Fairground.Valdren;

enum HeroState
{
    Ground,
    Air,

    /// <summary>One place ahead, level.</summary>
    Move,

    /// <summary>For a moment after a move.</summary>
    Hang,

    /// <summary>Back to where he stood.</summary>
    Thrown,
    Dead,
}

/// <summary>The hero as the rules see him: a point between his feet.</summary>
struct Hero
{
    public HeroState State;
    public float X, Y, Rise, Power;

    /// <summary>Seconds in this state, and where he was when it began.</summary>
    public float Clock, From;

    /// <summary>Seconds left: until the weapon is back, for a tap that came too early, and during which nothing hurts.</summary>
    public float Reload, EarlyTap, Mercy;

    /// <summary>The place where he last stood, and the farthest one.</summary>
    public int Last, Best;
    public bool HasShield;

    /// <summary>What has hurt him last, whether his shield took it or not.</summary>
    public DeathType Blow;
    public DeathType Death;
}

/// <summary>What the weapon in hand can do, its speed coming on top of the hero's.</summary>
readonly record struct Arm(float Speed, float Life, int Penetration, int Damage, float Reload)
{
    public static Arm Of(Settings grade) => new(
        grade.ValueOf(SettingName.FlySpeed),
        grade.ValueOf(SettingName.LifeTime),
        (int)grade.ValueOf(SettingName.PenetrationRate),
        (int)grade.ValueOf(SettingName.Damage),
        grade.ValueOf(SettingName.Duration));
}

/// <summary>Something that flies: the hero's weapon to the right, an enemy's to the left.</summary>
struct Shot
{
    public float X, Y, Speed, Rise, Life;
    public int Penetration, Damage, Struck;
    public bool IsFoes, IsBomb;
}

enum Happening
{
    Hop, Land, Move, Throw, Bump, Stomp, Hurt, Die,
    Hit, Clang, Kill, Chest, Sign, Strike, Leap, Blast, Win,
    Coin, Crumble,
}

/// <summary>What eyes and ears are told. The index is that of the enemy or of the coin.</summary>
readonly record struct News(Happening What, Vector2 Place, int Index);

/// <summary>
/// The rules of one stage in play. They have arcs and boxes of their own, so that the same taps always do the same, and
/// whoever wants to look ahead plays on a copy.
/// </summary>
sealed partial class Battle
{
    public const float Step = 0.02f;

    const float Gravity = 9.81f;

    readonly JumpBehaviourSettings jump;
    readonly PlayerBehaviourSettings body;

    /// <summary>Signs and bosses grow with each round through the last stages.</summary>
    readonly int lap;

    readonly bool isCopy;

    /// <param name="bossHits">What its boss takes more than his kind.</param>
    public Battle(Course course, JumpBehaviourSettings? jump = null, PlayerBehaviourSettings? body = null, int lap = 0, int bossHits = 0)
    {
        (Course, this.jump, this.body, this.lap) = (course, jump ?? new(), body ?? new(), lap);
        Tops = [.. Enumerable.Range(0, course.Length).Select(course.Top)];
        Crumbling = new float[course.Length];
        Foes = [.. FindFoes(bossHits + 2 * lap)];
        BossIndex = Array.FindIndex(Foes, foe => foe.Kind.IsBoss);
        Coins = [.. FindCoins()];
        Mills = [.. Enumerable.Range(0, course.Length).Where(place => course.Thing(place) == 'M').Select(place => place * Course.Place)];
        Hero = new() { X = Start * Course.Place, Y = Tops[Start], Last = Start, Best = Start, HasShield = true, Death = DeathType.None };
    }

    Battle(Battle other)
    {
        isCopy = true;
        (Course, jump, body, lap, BossIndex) = (other.Course, other.jump, other.body, other.lap, other.BossIndex);
        (Mills, Arm) = (other.Mills, other.Arm);
        (Hero, Time, FoesWait, IsWon) = (other.Hero, other.Time, other.FoesWait, other.IsWon);
        (Kills, Streak, streakUntil, CoinsTaken) = (other.Kills, other.Streak, other.streakUntil, other.CoinsTaken);
        (Tops, Crumbling, Foes, Coins) = ([.. other.Tops], [.. other.Crumbling], [.. other.Foes], [.. other.Coins]);
        Shots.AddRange(other.Shots);
    }

    /// <summary>The place on which he begins.</summary>
    const int Start = 1;

    public Course Course { get; }

    public float[] Tops { get; }

    /// <summary>Seconds since the first landing on each place that crumbles.</summary>
    public float[] Crumbling { get; }

    public Foe[] Foes { get; }

    /// <summary>His place among them; -1 without a boss.</summary>
    public int BossIndex { get; }

    /// <summary>Where coins hang. Those that are taken have sunk without a trace.</summary>
    public Vector2?[] Coins { get; }

    public float[] Mills { get; }

    public List<Shot> Shots { get; } = [];

    /// <summary>Whoever shows the battle empties the list. Copies tell nothing.</summary>
    public List<News> News { get; } = [];

    public Hero Hero;

    public Arm Arm { get; set; }

    public float Time { get; private set; }

    /// <summary>They stand still, until the player has found his feet.</summary>
    public bool FoesWait { get; set; }

    public int CoinsTaken { get; private set; }

    public bool IsWon { get; private set; }

    public bool IsOver => IsWon || Hero.State == HeroState.Dead;

    /// <summary>From 0 to 1: the last fifth is the boss.</summary>
    public float Progress
    {
        get
        {
            if (BossIndex < 0 || IsWon)
                return 1;
            var way = Math.Clamp((Hero.Best - Start) / (float)(Course.BossAt - BossReach - Start), 0, 1);
            return 0.8f * way + 0.2f * (1 - Foes[BossIndex].Health / (float)Foes[BossIndex].FullHealth);
        }
    }

    public bool IsBossWithin(float distance) => BossIndex >= 0 && Foes[BossIndex].X - Hero.X < distance;

    /// <summary>At most two moves take him over any hole.</summary>
    float FullPower => 2 * jump.PowerCostPerOneMove;

    public Battle Copy() => new(this);

    /// <summary>One step of the rules.</summary>
    public void Advance()
    {
        if (!IsOver)
            Time += Step;
        MoveHero();
        if (IsOver)
        {
            // Nobody hangs in the air behind the card that comes.
            for (var i = 0; i < Foes.Length; i++)
            {
                if (Foes[i].State == FoeState.Leap)
                    Land(ref Foes[i]);
            }
            return;
        }
        Crumble();
        if (!FoesWait)
        {
            MoveFoes();
            MoveShots();
            MeetMills();
        }
        TakeCoins();
    }

    /// <summary>Back on his feet where he last stood, with a new shield.</summary>
    public void Revive()
    {
        var place = Hero.Last;
        (Tops[place], Crumbling[place]) = (Course.Top(place), 0);
        Shots.Clear();
        Hero = Hero with
        {
            State = HeroState.Air,
            X = place * Course.Place,
            Y = Tops[place] + 2,
            Rise = 0,
            Clock = 0,
            Power = FullPower,
            HasShield = true,
            Mercy = MercyTime,
            Death = DeathType.None,
        };
        FoesWait = true;
    }

    IEnumerable<Vector2?> FindCoins()
    {
        for (var place = 0; place < Course.Length; place++)
        {
            if (Course.Thing(place) is var thing and ('c' or 'C'))
                yield return new(place * Course.Place, Course.TopNear(place) + (thing == 'c' ? 0.8f : 3.1f));
        }
    }

    void TakeCoins()
    {
        for (var i = 0; i < Coins.Length; i++)
        {
            if (Coins[i] is not { } coin || Math.Abs(coin.X - Hero.X) > 1 || coin.Y < Hero.Y - 0.6f || coin.Y > Hero.Y + HeroHeight + 0.6f)
                continue;
            Coins[i] = null;
            CoinsTaken++;
            Tell(Happening.Coin, coin.X, coin.Y, i);
        }
    }

    void Crumble()
    {
        var here = Hero.Last;
        if (Hero.State == HeroState.Ground && Course.Crumbles(here) && Crumbling[here] == 0)
        {
            Crumbling[here] = Step;
            Tell(Happening.Crumble, Hero.X, Hero.Y);
        }
        for (var i = 0; i < Crumbling.Length; i++)
        {
            if (Crumbling[i] > 0 && (Crumbling[i] += Step) > CrumbleTime)
                Tops[i] = Course.Hole;
        }
    }

    /// <summary>Ground that crumbles holds for one hop.</summary>
    public const float CrumbleTime = 1.1f;

    /// <summary>A sail hurts while it is this part of half a turn away from straight down.</summary>
    const float SailDown = 0.12f;

    /// <summary>In turns. Each mill has two sails, so that one comes down every three seconds.</summary>
    public float MillTurn(float x) => Time / 6 + x * 0.013f;

    void MeetMills()
    {
        foreach (var x in Mills)
        {
            var isDown = MathF.Abs(MillTurn(x) * 2 % 1 - 0.5f) > 0.5f - SailDown;
            if (isDown && Math.Abs(Hero.X - x) < 0.9f)
                Hurt(DeathType.HitMill);
        }
    }

    public float GroundBelow(float x) => Course.PlaceAt(x) is >= 0 and var place && place < Tops.Length ? Tops[place] : Course.Hole;

    void Tell(Happening what, float x, float y, int index = -1)
    {
        if (!isCopy)
            News.Add(new(what, new(x, y), index));
    }
}
