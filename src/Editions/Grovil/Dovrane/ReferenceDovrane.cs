using Fairground.Grovil;

namespace Fairground.Dovrane;

/// <summary>Bonuses for the features that the tiles stand for. There are none yet.</summary>
public sealed class ReferenceDovrane() : ReferenceCollection(ReferenceType.Dovrane)
{
    readonly List<ReferenceBonusGrovil> items = [];

    public override List<IReference> Items => [.. items];

    public override IReference CreateItem(Dictionary<string, object?>? data) =>
        throw new NotImplementedException($"{nameof(ReferenceDovrane)} is written in code alone.");
}
