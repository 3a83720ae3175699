/*
 * Lays out the exchange window and ties its controls to WindowConverter. The parts are made first
 * and caught in out variables, then handed to the window's properties, through which it later
 * fills and refreshes them. Handlers get the window as an argument, because it doesn't exist yet
 * when they are attached.
 */
namespace Fairground.Fusemark;

static class ConverterCards
{
    [Template("UI/Parts/Base/WindowCurrencyExchange")]
    static SceneObject Converter()
    {
        var rate = Slot(Place(out var price), Picture(Icons.Arrow, 72), Place(out var reward));
        var choice = Row(
            Step(Icons.Minus, static window => window.OnMinusClick()),
            Field("fusemark_amount", limit: 12).As(out TextField field),
            Step(Icons.Plus, static window => window.OnPlusClick()));
        field.IsNumber = true;
        // Also runs when the window itself writes the text; the window skips those calls while it
        // refreshes.
        field.Changed.Runs<WindowConverter>(static (window, text) => window.OnInputChanged(text));
        // The slider gives a share of the most that can be had: 0.5 of 50 chooses 25, and 0 still
        // chooses 1.
        var slider = Row(
            Button("fusemark_min").Size(170, 100).Grows(0, 0).Runs<WindowConverter>(static window => window.OnMinClick()),
            Slider("").Sets<WindowConverter>(static (window, part) => window.OnPerecentSet(part)).As(out Slider part).Grows(1, 0),
            Button("fusemark_max").Size(170, 100).Grows(0, 0).Runs<WindowConverter>(static window => window.OnMaxClick()));
        var exchange = MainButton("fusemark_exchange").Named("exchange").As(out Button buy).Size(420, 150)
            .Runs<WindowConverter>(static window => window.OnExchangeClick());
        var total = Place(out var full);
        var missing = Text("", 36).As(out Label lacking);
        return new()
        {
            new WindowConverter
            {
                Pages = { Page.CurrencyExchange },
                Type = WindowType.Menu,
                InputFieldAmount = field,
                PlacePrice = price,
                PlaceReward = reward,
                PlaceFullPrice = full,
                Slider = part,
                Lacking = lacking,
                ButtonExchange = buy,
            },
            Card(900, 0, Title("fusemark_stardust"), missing, rate, choice, slider, total, exchange, CloseButton()),
        };
    }

    /// <summary>
    /// Empty at first, with a least size to hold its room until the window puts a price in.
    /// </summary>
    static SceneObject Place(out SceneObject place) => place = Row().Named("Price").AtLeast(240, 76);

    static SceneObject Step(Picture sign, Action<WindowConverter> call) => IconButton(sign).Runs(call);
}
