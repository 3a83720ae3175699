namespace Fairground.Valdren;

/// <summary>Says in two words what a newcomer has just failed at, where it comes again.</summary>
sealed class Lessons
{
    /// <summary>Doors that turn weapons away are new up to that stage.</summary>
    const int DoorStages = 4;

    /// <summary>In places.</summary>
    const int Sight = 3;

    bool hasFallen, knowsDoors, hasTold;

    public void Begin(long stage)
    {
        hasTold = false;
        knowsDoors |= stage >= DoorStages;
    }

    public void Hear(News news, Battle battle)
    {
        if (news.What == Happening.Die && battle.Hero.Death == DeathType.Splash)
            hasFallen = true;
        else if (news.What == Happening.Kill && battle.Foes[news.Index].Kind.Type == EnemyTypeValdren.Shielder)
            knowsDoors = true;
        else if (news.What == Happening.Land)
            LookAhead(battle);
    }

    void LookAhead(Battle battle)
    {
        var here = battle.Hero.Last;
        if (hasFallen && here > 0 && battle.Course.Top(here - 1) == Course.Hole)
            hasFallen = false;
        else if (hasFallen && battle.Course.Top(here + 1) == Course.Hole)
            Tell("lesson_hole");
        else if (!knowsDoors && Array.Exists(battle.Foes, foe => IsDoorNear(foe, battle.Hero.X)))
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
