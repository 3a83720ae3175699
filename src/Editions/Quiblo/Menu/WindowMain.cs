namespace Fairground.Quiblo;

/// <summary>The menu, over the level that is played next.</summary>
public sealed class WindowMain : Window
{
    public Label? TextLevel { get; set; }

    public Button? BtnSelect { get; set; }

    /// <summary>Leads to the gifts for coming back. The menu has none, as there is nothing here that could be given.</summary>
    public Button? BtnChest { get; set; }

    public Button? BtnNoAdds { get; set; }

    /// <summary>For developers: ends the level that is shown.</summary>
    public Button? ButtonCheat { get; set; }

    protected override void OnStart()
    {
        base.OnStart();
        BtnSelect?.Opens(Page.Inventory);
        BtnChest?.Opens(Page.Daily);
        BtnNoAdds?.Opens(Page.NoAds);
        ButtonCheat?.OnPress(FinishLevel);
        // The store takes its time to confirm a sale.
        if (Records.RemoveAds.Data is { } purchase)
            Listen(purchase.OnChangedItem, Refresh);
        Refresh();
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        Refresh();
    }

    void FinishLevel()
    {
        Scenes.First<FieldQuiblo>()?.EndGame();
        Scenes.First<GameControllerQuiblo>()?.StartGame();
        Refresh();
    }

    void Refresh()
    {
        BtnNoAdds?.Object.Active = Records.RemoveAds.Data?.Count == 0;
        ButtonCheat?.Object.Active = Records.Cheat.Data?.Value == true;
        TextLevel?.Text = $"{"main_level".Translate()} {Records.Levels.Data?.CurrentLevelName}";
    }
}
