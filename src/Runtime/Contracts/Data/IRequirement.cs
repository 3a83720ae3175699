namespace Fairground.Runtime;

/// <summary>What must be so before the player can have something.</summary>
[Shared]
public interface IRequirement
{
    string Id { get; }

    /// <summary>Asks for nothing.</summary>
    bool IsNull { get; }

    string Icon { get; }

    string Description { get; }

    /// <summary>How far it is, for the player to read.</summary>
    string Text(IPayer payer);

    bool Check(IPayer payer);

    double Count(IPayer payer);

    /// <summary>From 0 to 1, and further when it lies behind.</summary>
    double Percent(IPayer payer);

    /// <summary>Begins it anew.</summary>
    void Update(IPayer payer);
}
