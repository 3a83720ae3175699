namespace Fairground.Rookmere;

/// <summary>By these colours one sees how rare a thing is.</summary>
[Shared]
public sealed record ColorSet(string Type, Color Gradient, Color Back)
{
    public const string Rare = "rare", Splendid = "splendid";

    /// <summary>The first is for all that has no colours of its own.</summary>
    public static readonly IReadOnlyList<ColorSet> All =
    [
        new("", Color.Hex(0xFFFFFF), Color.Hex(0xE3DCF5)),
        new(Rare, Color.Hex(0xD9F1FF), Color.Hex(0x8CC8F7)),
        new(Splendid, Color.Hex(0xFFF2C4), Color.Hex(0xFFC45C)),
    ];

    public static ColorSet Of(string type) => All.LastOrDefault(set => set.Type == type) ?? All[0];

    /// <summary>Those of what a reward gives.</summary>
    public static ColorSet Of(IPrice? reward) => Of((reward?.ReferenceResource as ReferenceObjectPellix)?.TypeUnit ?? "");

    public BoxLook Look => UiLook.Current.Slot.Box! with { Top = Gradient, Bottom = Back, Border = 0 };
}
