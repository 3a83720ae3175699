using System.Numerics;

namespace Fairground.Fusemark;

/// <summary>
/// What the player can pay with. In a wide window a card lies over the harbour's counters, so these stand beside it.
/// </summary>
public sealed class SidePurse : UIBase
{
    static readonly Vector2 size = new(330, 88);

    public List<ReferenceGetter> Resources { get; } = [];

    public SceneObject? Counters { get; set; }

    /// <summary>Beside what sells for these.</summary>
    public static SceneObject Beside(SceneObject card, params Record<DataResource>[] resources)
    {
        var counters = Column().Named("Purse").Gathered(Spot.Left).Padded(new(16)).At(Spot.TopLeft, 24, 24)
            .With(new Box { Look = Pieces.Bubble, IsSolid = false });
        var purse = new SidePurse { Counters = counters };
        purse.Resources.AddRange(resources.Select(static resource => (ReferenceGetter)resource));
        // Not on the frame, which becomes smaller with a card that is too high.
        card.Add(new SceneObject("Side") { new SafeArea(), counters });
        return card.With(purse);
    }

    protected override void OnStart()
    {
        foreach (var resource in Resources)
        {
            if (resource.GetData<DataResource>() is not { Reference: { } design } data)
                continue;
            Counters!.Add(Counter(Icons.Coin, 0).Size(size.X, size.Y).As(out Image icon).As(out CountingLabel number));
            icon.Show(design.Icon);
            number.Format = static value => value.ToFormatNumber();
            number.Show(data.Value);
            Listen(data.OnChangedItem, () => number.Value = data.Value);
        }
    }

    protected override void OnUpdate() => Counters!.Active = Canvas.IsWide;
}
