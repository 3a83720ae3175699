namespace Fairground.Valdren;

/// <summary>Shows a newcomer what he has to do, and in two words what somebody has just failed at, where it comes again.</summary>
sealed class Lessons
{
    /// <summary>Doors that turn weapons away are new up to that stage.</summary>
    const int DoorStages = 4;

    /// <summary>In places.</summary>
    const int Sight = 3;

    /// <summary>Who has sunk deeper below the edge can't be saved by a tap.</summary>
    const float Depth = 0.5f;

    bool isNewcomer, knowsTap, knowsHoles, knowsDoors, hasTold;

    static PanelLesson? Panel => Scenes.First<PanelLesson>();

    public void Begin(long stage)
    {
        (isNewcomer, hasTold) = (stage == 0, false);
        knowsDoors |= stage >= DoorStages;
        // Nobody wins a stage without both.
        if (!isNewcomer && !knowsTap)
            knowsTap = knowsHoles = true;
        Panel?.Hide();
    }

    public void Hear(News news, Battle battle)
    {
        if (news.What == Happening.Move)
            knowsTap = true;
        else if (news.What == Happening.Die)
            Fail(battle);
        else if (news.What == Happening.Kill && battle.Foes[news.Index].Kind.Type == EnemyTypeValdren.Shielder)
            knowsDoors = true;
        else if (news.What == Happening.Land)
            LookAhead(battle);
    }

    /// <summary>He hangs over a hole and doesn't know yet that one more tap carries him across.</summary>
    public bool NeedsTime(Battle battle) => isNewcomer && !knowsHoles
        && battle.Hero.State is HeroState.Move or HeroState.Hang or HeroState.Air
        && Course.PlaceAt(battle.Hero.X) is var place && battle.Course.Top(place) == Course.Hole
        && battle.Hero.Y > battle.Course.TopNear(place) - Depth;

    void Fail(Battle battle)
    {
        knowsHoles &= battle.Hero.Death != DeathType.Splash;
        knowsDoors &= !Array.Exists(battle.Foes, foe => IsDoorNear(foe, battle.Hero.X));
        Panel?.Hide();
    }

    void LookAhead(Battle battle)
    {
        var here = battle.Hero.Last;
        knowsHoles |= here > 0 && battle.Course.Top(here - 1) == Course.Hole;
        if (!knowsTap)
            Panel?.Show("lesson_tap", 1);
        else if (!knowsHoles && battle.Course.Top(here + 1) == Course.Hole)
            Panel?.Show("lesson_hole", 2);
        else
            Panel?.Hide();
        if (!knowsDoors && Array.Exists(battle.Foes, foe => IsDoorNear(foe, battle.Hero.X)))
            Tell("lesson_door");
    }

    static bool IsDoorNear(in Foe foe, float x) =>
        foe.Kind.Type == EnemyTypeValdren.Shielder && foe.State != FoeState.Dead && foe.X - x is > 0 and <= Sight * Course.Place;

    // Once in an attempt: who stands and thinks has read it.
    void Tell(string key)
    {
        if (hasTold)
            return;
        hasTold = true;
        StaticType.UI.Reaction(Message.InformerShow, Page.NewThing, new ReferencePriceResource { TextRight = key });
    }
}
