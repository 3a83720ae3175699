namespace Fairground.Rookmere;

// Gifts for those who collect outfits. Nothing scatters them yet.
public sealed partial class GameManagerPellix
{
    readonly List<UnitGift> gifts = [];

    public List<DataUnitGift> DataUnitGifts { get; } = [];

    /// <summary>The fewest and the most in a match.</summary>
    public Clamper GiftsCount { get; set; } = new(3, 3, 8);

    /// <summary>Of outfits that the player doesn't have, one a frame.</summary>
    public IEnumerator<Wait> CreateGifts()
    {
        var kinds = DataUnitGifts.FindAll(static kind => Payer is { } payer && kind.DataUnit?.Available(payer) == false);
        for (var left = (int)Chance.Range(GiftsCount.Min, GiftsCount.Max); left > 0 && kinds.Count > 0; left--)
        {
            if (RespawnController?.GetPoint(TeamColors.Nobody, Room) is { } place)
            {
                var gift = UnitGift.Podium().Get<UnitGift>()!;
                Object.Add(gift.Object);
                gift.Transform.Position = place.Position;
                gift.Init(kinds.RandomElement()!);
                gifts.Add(gift);
            }
            yield return Wait.Frame;
        }
    }

    void ClearGifts()
    {
        gifts.ForEach(static gift => gift.Alive()?.Object.Destroy());
        gifts.Clear();
    }
}
