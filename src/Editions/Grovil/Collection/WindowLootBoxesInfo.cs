/*
 * Fills three lists of labels whenever the window is shown; a label's index in its list is the
 * rarity that it stands for.
 */
namespace Fairground.Grovil;

/// <summary>How likely each rarity is in both kinds of boxes.</summary>
public sealed class WindowLootBoxesInfo : WindowGrovil
{
    /// <summary>By rarity, as all others.</summary>
    public List<Label> Names { get; } = [];

    public List<Label> CommonValues { get; } = [];

    public List<Label> GoldenValues { get; } = [];

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        Write(Names, static rarity => $"plantRarity_{BoxTable.Rarities[rarity]}".Translate());
        Write(CommonValues, static rarity => ChanceOf(Records.CommonBox, rarity));
        Write(GoldenValues, static rarity => ChanceOf(Records.GoldenBox, rarity));
    }

    /// <summary>
    /// Labels must be in order of rarity, and there may be no more of them than there are colours.
    /// </summary>
    void Write(List<Label> labels, Func<int, string> text)
    {
        foreach (var (rarity, label) in labels.Index())
            (label.Text, label.Tint) = (text(rarity), Grovil.Plants.Design.PlantRaritiesColors[rarity]);
    }

    /// <summary>
    /// Prints the weight itself, undivided, so a box's weights must add up to 100.
    /// </summary>
    static string ChanceOf(Record<DataLootBoxGrovil> box, int rarity) =>
        $"{((ReferenceLootBox)box.Reference!).Rewards.Records[rarity].Weight}%";
}
