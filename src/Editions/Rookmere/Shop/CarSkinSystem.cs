using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Lets the player leaf through the cars, buy one, and choose which of his waits for him in a match.</summary>
public sealed class CarSkinSystem : BehaviourBase
{
    const float ModelSize = 1.2f;

    List<CarSkinConfig> skins = [];
    CarSkinConfig current = null!;
    SceneObject? car;

    public ReferenceGetter Getter { get; set; } = CommonRecords.Money;

    public AllCarSkinsConfig Config { get; set; } = Cars.Skins;

    public Button LeftButton { get; set; } = null!;

    public Button RightButton { get; set; } = null!;

    public Button BuyButton { get; set; } = null!;

    public Label BuyButtonText { get; set; } = null!;

    public Label SkinNameText { get; set; } = null!;

    /// <summary>Marks a car that is his.</summary>
    public SceneObject Owned { get; set; } = null!;

    int Place => skins.IndexOf(current);

    DataResource? Money => Getter.GetData<DataResource>();

    protected override void OnWake()
    {
        LeftButton.OnPress(() => Leaf(-1));
        RightButton.OnPress(() => Leaf(1));
        BuyButton.OnPress(() => current, Buy);
        if (Money is { } money)
            Listen(money.OnChangedItem, UpdateUI);
    }

    protected override void OnEnable()
    {
        Listen(MainMenuCarParentComponent.OnEn, UpdateCar);
        ShowChosen();
    }

    /// <summary>The one that waits for him, whatever he has looked at.</summary>
    public void ShowChosen()
    {
        current = Config.Skins[Config.Current];
        UpdateUI();
        UpdateCar();
    }

    void UpdateUI()
    {
        // His own first, each part in the order of the list.
        skins = [.. Config.Skins.OrderByDescending(static skin => skin.IsOwned)];
        LeftButton.Interactable = Place > 0;
        RightButton.Interactable = Place < skins.Count - 1;
        Owned.Active = current.IsOwned;
        BuyButton.Object.Active = !current.IsOwned;
        BuyButton.Interactable = Money?.Value >= current.Price;
        BuyButtonText.Text = ((double)current.Price).ToFormatNumber();
        SkinNameText.ShowKey(current.SkinName);
    }

    void UpdateCar()
    {
        car.Alive()?.Destroy();
        if (MainMenuCarParentComponent.Item is not { } stand || current.Skin is not { } model)
            return;
        car = model.Copy(stand.Object);
        car.Transform.LocalPosition = Vector3.Zero;
        car.Transform.LocalRotation = Quaternion.Identity;
        car.Transform.LocalScale = new(ModelSize);
    }

    void Leaf(int step)
    {
        if (skins.ElementAtOrDefault(Place + step) is not { } next)
            return;
        current = next;
        if (next.IsOwned)
            Config.Current = Array.IndexOf(Config.Skins, next);
        UpdateUI();
        UpdateCar();
    }

    void Buy(CarSkinConfig wanted)
    {
        if (wanted.IsOwned || Money?.Value < wanted.Price || Payer is not { } payer || DoubleClick.IsSecond())
            return;
        new ReferenceRewardUniversal(CommonRecords.Money, -wanted.Price).Do(payer);
        wanted.IsOwned = true;
        Config.Current = Array.IndexOf(Config.Skins, wanted);
        // The car is kept at once, and so what it has cost.
        Profile?.SaveImmediate();
        Sounds?.Play(SoundId.Buy, Vector3.Zero);
        ShowChosen();
    }
}
