namespace Fairground.Rookmere;

// What lies about for a while only.
public sealed partial class GameManagerPellix
{
    BonusesController? Scattered => field ??= Get<BonusesController>();

    public override void RemoveBonus(SceneObject bonus) => Scattered?.RemoveBonus(bonus);
}
