namespace Fairground.Shooter;

/// <summary>One number of the player's match.</summary>
public sealed class StatisticItem(StatisticParameter parameter, float stored)
{
    const float Percent = 100;

    public StatisticParameter Parameter => parameter;

    /// <summary>An accuracy is written as a part of one, and read in percent.</summary>
    public float Value { get => parameter == StatisticParameter.Accuracy ? stored * Percent : stored; set => stored = value; }

    public string Postfix => parameter switch
    {
        StatisticParameter.Accuracy => "%",
        StatisticParameter.Credits => "$",
        _ => "",
    };
}
