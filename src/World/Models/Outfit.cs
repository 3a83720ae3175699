namespace Fairground.World;

/// <summary>What somebody looks like. A new person is one line.</summary>
/// <param name="Shirt">Colours are written as 0xRRGGBB. This one tells people apart from far away: keep it clear.</param>
/// <param name="Vest">Over the shirt, for those with an office or a gang.</param>
public sealed record Outfit(
    uint Shirt, uint Trousers = 0x34406E, uint Hair = 0x4A2A20, uint Skin = 0xF3C6A0, uint? Vest = null, uint? Cap = null);
