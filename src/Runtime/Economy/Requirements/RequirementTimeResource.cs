namespace Fairground.Runtime;

/// <summary>
/// The game's timer. A resource holds the moment in which it began, so that it goes on while the game is closed. One
/// that never began has long run out.
/// </summary>
public sealed class RequirementTimeResource : Requirement
{
    DataResource? dataResource;

    public RequirementTimeResource() { }

    public RequirementTimeResource(string timeResource, long seconds) => (TimeResource, Seconds) = (timeResource, seconds);

    /// <summary>The id of the resource.</summary>
    [Saved("timeResource")]
    public string TimeResource { get; set; } = "";

    /// <summary>How long it runs.</summary>
    [Saved("seconds")]
    public long Seconds { get; set; } = 15;

    /// <summary>The key of a text with a place, {0}, for the time that is left.</summary>
    [Saved("label")]
    public string Label { get; set; } = "";

    public override string RequirementType => "requirement.timeResource";

    public DataResource? DataResource => dataResource?.ReferenceId == TimeResource
        ? dataResource
        : dataResource = TimeResource.Length == 0 ? null : ReferenceType.Resources.GetNamed<DataResource>(TimeResource);

    /// <summary>Seconds until it runs out, below zero afterwards.</summary>
    public double Left => DataResource is { } start ? Seconds - Passed(start) : -1;

    public override bool Check(IPayer payer) => DataResource is not { } start || Passed(start) > Seconds;

    public override void Update(IPayer payer) => DataResource?.Set(ExtensionsBase.CurrentTime);

    /// <summary>How often it could have run since it began.</summary>
    public override double Count(IPayer payer) => DataResource is { } start ? Passed(start) / Seconds : 0;

    public override double Percent(IPayer payer) => Count(payer);

    public override string Text(IPayer payer) =>
        DataResource is null ? Label.Translate() : string.Format(Label.Translate(), Left.ToTime());

    // A clock that was set back puts the beginning into the future: the timer begins again, or it would hold the
    // player up for longer than it runs.
    static double Passed(DataResource start)
    {
        var now = ExtensionsBase.CurrentTime;
        if (start.Value > now)
            start.Set(now);
        return now - start.Value;
    }
}
