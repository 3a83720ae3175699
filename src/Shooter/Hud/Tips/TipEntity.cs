namespace Fairground.Shooter;

/// <summary>What a tip is about.</summary>
public enum TipType
{
    None = -1,
    Weapon = 0,
    Map = 1,
    Ability = 2,
    Shop = 3,
}

public interface ITipEntity
{
    TipType Type { get; set; }

    /// <summary>The key of its text.</summary>
    string Title { get; set; }

    int Level { get; set; }

    /// <summary>In seconds.</summary>
    float TimeToReading { get; set; }
}

/// <summary>Something that is good to know, for those who wait: a resource in the folder of <see cref="Tips"/>.</summary>
[Shared]
public sealed class TipEntity(string name) : ITipEntity, IEntity
{
    public string Name => name;

    public int ID { get; set; } = -1;

    public string Title { get; set; } = "";

    public float TimeToReading { get; set; } = 5;

    public int Level { get; set; }

    public string Icon { get; set; } = "";

    public string Description { get; set; } = "";

    public TipType Type { get; set; } = TipType.None;

    public UIItemType ItemType { get; set; } = UIItemType.ItemTip;
}
