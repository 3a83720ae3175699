/*
 * Turns the counted numbers of a match into one amount. Stats clones the configured reward, hands
 * it the numbers through SetDictionary, and GetAmount then weighs them with the two parameter
 * lists. The lists travel through Serialize and Deserealize, on which Clone depends too.
 */
namespace Fairground.Runtime;

/// <summary>What a match has earned: some of its numbers add up, others multiply the sum.</summary>
public sealed class ReferenceRewardStats : ReferenceRewardAgain
{
    /// <summary>
    /// Held by reference, not copied here. Stats passes in a copy of its own, since GetRewards
    /// clears the counts right after making the rewards.
    /// </summary>
    Dictionary<string, double>? stats;

    /// <summary>What each one of a number is worth.</summary>
    public List<ParameterValue> AdditiveParameters { get; private set; } = [];

    /// <summary>By how much each one raises the whole.</summary>
    public List<ParameterValue> MultiplyParameters { get; private set; } = [];

    public override string PriceType => "reward.stats";

    public void AddMultiplyParameter(ParameterValue param) => MultiplyParameters.Add(param);

    /// <summary>The numbers of the match, which may still change.</summary>
    public void SetDictionary(Dictionary<string, double> stats) => this.stats = stats;

    /// <summary>
    /// With 10 kills worth 5 each and 2 wins raising by 0.1 each, this is 50 * (1 + 0.2) = 60.
    /// Without multipliers the factor stays 1. Math.Round takes exact halves to the even number, so
    /// 2.5 becomes 2.
    /// </summary>
    public override double GetAmount(IPayer payer, long count = 1)
    {
        if (stats is null)
        {
            Log.Error("Stats is null!!!");
            return 0;
        }
        return Math.Round(Sum(AdditiveParameters) * (1 + Sum(MultiplyParameters)));
    }

    /// <summary>
    /// Pays only the price of the advertisement; the reward itself comes from OnPayComplete.
    /// </summary>
    public bool GetAds(IPayer payer, Action<bool>? callback) => PriceAds.Pay(payer, callback);

    /// <summary>Without the numbers of the match.</summary>
    public override IPrice Clone() => new ReferenceRewardStats().From(Serialize());

    /// <summary>
    /// The two keys have to match those in Deserealize, or clones would lose their parameters.
    /// </summary>
    public override Dictionary<string, object?> Serialize() => base.Serialize()
        .With("additiveParameters", Write(AdditiveParameters))
        .With("multiplyParameters", Write(MultiplyParameters));

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        // Null data keeps the present lists; any other data replaces both.
        if (data is null)
            return;
        AdditiveParameters = Read(data.Extract<List<object?>>("additiveParameters"));
        MultiplyParameters = Read(data.Extract<List<object?>>("multiplyParameters"));
    }

    /// <summary>
    /// Call only once stats is set, as GetAmount makes sure. A name that the match never counted
    /// adds 0.
    /// </summary>
    double Sum(List<ParameterValue> parameters)
    {
        var sum = 0.0;
        foreach (var parameter in parameters)
            sum += stats!.GetValueOrDefault(parameter.Key) * parameter.Value;
        return sum;
    }

    static List<object?> Write(List<ParameterValue> parameters) => [.. parameters.Select(parameter => parameter.Serialize())];

    /// <summary>
    /// A null list reads as empty, and entries that aren't dictionaries are dropped.
    /// </summary>
    static List<ParameterValue> Read(List<object?>? data) =>
        [.. (data ?? []).OfType<Dictionary<string, object?>>().Select(parameter => new ParameterValue(parameter))];
}

public sealed class ReferenceRewardsStats : ReferencePriceList<ReferenceRewardStats>
{
    public ReferenceRewardsStats() => Type = ReferenceType.Rewards;
}
