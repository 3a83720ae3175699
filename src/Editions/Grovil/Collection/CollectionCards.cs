namespace Fairground.Grovil;

static class CollectionCards
{
    [Template("UI/Parts/Base/PickPlant")]
    static SceneObject PickPlant() => new()
    {
        Card(1000, 0, Title("").As(out Label title), Grid(3, 280, 290).As(out GridLayout grid), CloseButton()),
        new WindowPickPlant { Pages = { Page.PickPlant }, Title = title, ItemsParent = grid },
    };
}
