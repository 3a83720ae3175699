namespace Fairground.Noxhall;

/// <summary>Tells whoever can't pay what he is short of, and where there is more of it.</summary>
static class Shortage
{
    const float ShowTime = 10;

    /// <param name="back">Where he is when he wants none.</param>
    public static void Tell(IPrice price, IPayer payer, Page back)
    {
        var name = price.ReferenceResource?.GetString("name").Translate() ?? "";
        var warning = new WarningMsg(
            string.Format("caption_warning".Translate(), name),
            string.Format("label_not_resource".Translate(), name),
            price.ReferenceResource?.Icon ?? "",
            ShowTime,
            price.GetAmountString(payer));
        StaticType.UI.Reaction(Message.NoResource, warning, price.ResourceId, Page.Shop, back);
    }
}
