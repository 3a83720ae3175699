/*
 * Runs the car shop in the menu: one car at a time stands on display, two buttons step through the
 * rest, and a third pays for the one shown. Each change of car goes through Show, which sets
 * current and then refreshes the buttons and the model. Config.Current is the index of the chosen
 * car; here only Set writes it, so looking at a car that is not owned leaves the choice alone.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Lets the player leaf through the cars, buy one, and have whichever of his he comes to.</summary>
public sealed class CarSkinSystem : UIBase
{
    /// <summary>They look small beside people, from where the menu looks at them.</summary>
    const float Size = 1.2f;

    List<CarSkinConfig> skins = [];
    CarSkinConfig? current;
    SceneObject? car;

    public AllCarSkinsConfig Config { get; set; } = Cars.Skins;

    public Button LeftButton { get; set; } = null!;

    public Button RightButton { get; set; } = null!;

    public Button BuyButton { get; set; } = null!;

    public Label BuyButtonText { get; set; } = null!;

    public Label SkinNameText { get; set; } = null!;

    static DataResource? Money => CommonRecords.Money.Data;

    protected override void OnStart()
    {
        LeftButton.OnPress(() => Leaf(-1));
        RightButton.OnPress(() => Leaf(1));
        BuyButton.OnPress(Buy);
        if (Money is { } money)
            Listen(money.OnChangedItem, UpdateUI);
        // Without a stand UpdateCar can show nothing, so it runs again when one turns up.
        Listen(MainMenuCarParentComponent.OnEn, UpdateCar);
        Show(Config.Skins[Config.Current]);
    }

    // Who leafs on without buying finds his own car there the next time.
    protected override void OnEnable()
    {
        // Until OnStart has shown the first car, current is null and there is nothing to put back.
        if (current is not null)
            Show(Config.Skins[Config.Current]);
    }

    protected override void OnDisable()
    {
        if (!IsLeaving)
            Show(Config.Skins[Config.Current]);
    }

    /// <summary>His own first, each part in the order of the table.</summary>
    public List<CarSkinConfig> UpdateItemsOrders() => [.. Config.Skins.OrderByDescending(skin => skin.IsOwned)];

    public void Buy()
    {
        if (current is not { IsOwned: false } skin || Money is not { } money || money.Value < skin.Price)
            return;
        money.Increment(-skin.Price);
        // This has to come before Set, whose refresh reads it to sort the list and hide the buy
        // button.
        skin.IsOwned = true;
        Set();
    }

    void Leaf(int step)
    {
        // A step past either end gives an index that ElementAtOrDefault answers with null, so
        // nothing happens.
        if (current is null || skins.ElementAtOrDefault(skins.IndexOf(current) + step) is not { } next)
            return;
        // Show comes first because Set stores the index of current.
        Show(next);
        if (next.IsOwned)
            Set();
    }

    void Set()
    {
        Config.Current = Array.IndexOf(Config.Skins, current);
        UpdateUI();
    }

    void Show(CarSkinConfig skin)
    {
        current = skin;
        UpdateUI();
        UpdateCar();
    }

    void UpdateUI()
    {
        if (current is null)
            return;
        // Buying changes the order: of A, B and C with only C owned, the list is C, A, B, and once
        // B is bought it is B, C, A. So the ends are worked out afresh each time.
        skins = UpdateItemsOrders();
        LeftButton.Interactable = skins[0] != current;
        RightButton.Interactable = skins[^1] != current;
        BuyButton.Object.Active = !current.IsOwned;
        BuyButton.Interactable = Money?.Value >= current.Price;
        BuyButtonText.Text = $"{current.Price}";
        SkinNameText.Text = current.SkinName;
    }

    void UpdateCar()
    {
        // The old copy goes before the checks, so the stand is left empty when there is no model
        // to show.
        car.Alive()?.Destroy();
        car = null;
        if (MainMenuCarParentComponent.Item is not { } stand || current?.Skin?.Copy() is not { } made)
            return;
        car = made;
        made.SetParent(stand.Object, keepWorldPlace: false);
        made.Put(Vector3.Zero, scale: Size);
    }
}
