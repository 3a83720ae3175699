namespace Fairground.Runtime;

/// <summary>
/// Names something of the player's and an amount of it: what a thing costs or, paid in reverse, what it gives.
/// </summary>
[Shared]
public interface IPrice
{
    int Level { get; }

    /// <summary>As authored: <see cref="GetAmount"/> knows discounts and growth.</summary>
    double Amount { get; set; }

    string Id { get; }

    string TextRight { get; }

    string TextLeft { get; }

    string Icon { get; }

    /// <summary>The design id of the record that is charged.</summary>
    string ResourceId { get; set; }

    ReferenceType ResourceType { get; set; }

    Color Color { get; }

    ReferenceName? ReferenceResource { get; }

    string GetIcon(params string[] additionals);

    Picture? GetSprite(params string[] additionals);

    /// <summary>Charges the payer if he has enough, and answers whether he had.</summary>
    bool Pay(IPayer payer, Action<bool>? callback = null, long count = 1);

    /// <summary>The same, answering the prices that were really paid.</summary>
    List<IPrice> PayResult(IPayer payer, Action<bool>? callback = null, long count = 1);

    /// <summary>Charges without a question.</summary>
    void Do(IPayer payer, Action<bool>? callback = null, long count = 1);

    bool Check(IPayer payer, long count = 1);

    string GetAmountString(IPayer payer);

    double GetAmount(IPayer payer, long count = 1);

    /// <summary>How many the payer can have at once.</summary>
    long GetMaximumCount(IPayer payer);

    IPrice Clone();
}
