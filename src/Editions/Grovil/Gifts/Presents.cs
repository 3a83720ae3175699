/*
 * Hands a gift to the payer, and tells the player of it in a popup chosen by a word found in the
 * resource id. The first word that matches wins, so the order of the cases matters for an id that
 * holds two of them.
 */
namespace Fairground.Grovil;

/// <summary>How the gifts of both ladders are handed over.</summary>
static class Presents
{
    /// <summary>
    /// The cast cuts off a fraction, so 2.5 would be given as 2.
    /// </summary>
    public static void Give(this ReferenceRewardUniversal reward, IPayer payer) => reward.Do(payer, count: (long)reward.Amount);

    /// <summary>Tells the player in a small note.</summary>
    public static void Announce(this ReferenceRewardUniversal reward, IPayer payer)
    {
        (PopupType, object?) note = reward.ResourceId switch
        {
            var id when id.Contains("timeWarps") => (PopupType.TimeWarp, null),
            var id when id.Contains("plant") => (PopupType.Plants, reward.Icon),
            var id when id.Contains("gold") => (PopupType.Gold, reward.GetAmount(payer)),
            var id when id.Contains("gems") => (PopupType.Gems, reward.GetAmount(payer)),
            var id when id.Contains("seeds") => (PopupType.Seeds, reward.GetAmount(payer)),
            var id when id.Contains("permanent") => (PopupType.Permanent, null),
            var id when id.Contains("lootBox") => (PopupType.Box, reward.Amount),
            _ => (PopupType.None, null),
        };
        // An id that matches no word gets no note.
        if (note.Item1 != PopupType.None)
            StaticType.UI.Reaction(Message.NewPopup, note.Item1, note.Item2);
    }
}
