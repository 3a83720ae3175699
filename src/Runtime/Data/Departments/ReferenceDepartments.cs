namespace Fairground.Runtime;

public enum DepartmentType
{
    None = 0,
    SalesDepartment = 1,
    Store = 2,
    EngeneeringCenter = 3,
    ServiceCenter = 4,
}

/// <summary>A department of a company that the player builds up.</summary>
public sealed class ReferenceDepartment : Reference
{
    public DepartmentType DepartmentType { get; set; }

    public Settings Settings { get; set; } = new();

    public ReferenceUpgrades Upgrades { get; set; } = new();

    /// <summary>The room that it begins with.</summary>
    public string RoomReference { get; set; } = "";
}

/// <summary>No game uses it yet.</summary>
public sealed class ReferenceDepartments() : ReferenceTable<ReferenceDepartment>(ReferenceType.Department);

public sealed class ReferenceRoom : Reference;

/// <summary>No game uses it yet.</summary>
public sealed class ReferenceRooms() : ReferenceTable<ReferenceRoom>(ReferenceType.Room);

/// <summary>No game uses it yet.</summary>
public sealed class ReferenceWorker : Reference;

/// <summary>What changes the numbers of a department.</summary>
public sealed class ReferenceUpgrade : Reference
{
    [Saved("settings")]
    public Settings Settings { get; set; } = new();
}

public sealed class ReferenceUpgrades() : ReferenceTable<ReferenceUpgrade>(ReferenceType.None);
