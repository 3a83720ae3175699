namespace Fairground.Noxhall;

/// <summary>Knows all cages of the farm.</summary>
public sealed class CagesContainer : BehaviourBase
{
    readonly List<Cage> cages = [];

    public void AddCage(Cage cage)
    {
        if (!cages.Contains(cage))
            cages.Add(cage);
    }

    public void RemoveCage(Cage cage) => cages.Remove(cage);

    /// <summary>Any of them; null when all hold somebody, dead or alive.</summary>
    public Cage? GetFreeCage() => cages.FindAll(cage => cage.Free).RandomElement();

    public Cage? GetMyCage(IDamageProcessor unit) => cages.Find(cage => cage.Unit == unit);
}
