namespace Fairground.Tarnvey;

/// <summary>What the player does to get on.</summary>
public enum Deed
{
    Hit,
    Head,
    Barrel,
    Take,
    Tower,
    Round,
}

/// <summary>The first things that there are to do in a match, one for each deed.</summary>
static class QuestTable
{
    public static QuestsController Diary
    {
        get
        {
            var diary = new QuestsController();
            diary.Quests.AddRange(
                Enum.GetValues<Deed>().Select(deed => new Quest((int)deed, new($"quest_{deed}"), new(TypeOf(deed), $"{deed}"))));
            return diary;
        }
    }

    static QuestType TypeOf(Deed deed) => deed switch
    {
        Deed.Take => QuestType.Take,
        Deed.Round => QuestType.Survive,
        _ => QuestType.Attack,
    };
}
