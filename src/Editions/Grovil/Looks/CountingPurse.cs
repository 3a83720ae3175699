/*
 * Shows the amount of one resource and follows its changes: Of joins label and resource, OnStart
 * shows the first value and then passes on each change.
 */
namespace Fairground.Grovil;

/// <summary>A counter of something that the player has. It counts along.</summary>
public sealed class CountingPurse : UIBase
{
    const int Digits = 4;

    public ReferenceGetter? Resource { get; set; }

    public CountingLabel? Number { get; set; }

    public static SceneObject Of(Record<DataResource> resource, Picture icon) =>
        Counter(icon, 0).Size(272, 88).As(out CountingLabel number).With(new CountingPurse { Resource = resource, Number = number });

    /// <summary>
    /// Resource and Number must be set by now; Value alone falls back to 0.
    /// </summary>
    protected override void OnStart()
    {
        Number!.Format = static value => value.ToFormatNumberGrovil(Digits);
        Number.Show(Value);
        Listen(Resource!.GetData<DataResource>()!.OnChangedItem, () => Number.Value = Value);
    }

    double Value => Resource?.GetData<DataResource>()?.Value ?? 0;
}
