/*
 * Checks that an ability keeps its icon and settings through storing and reading.
 */
namespace Fairground.Runtime.Tests;

public sealed class AbilityTests
{
    [Fact]
    public void An_ability_without_a_picture_has_one_of_its_own_name()
    {
        using var game = new TestGame();
        var stored = new ReferenceAbilities
        {
            ["abilities.run"] = new() { Icon = "run", Settings = new() { [SettingName.Speed] = new(12) } },
        }.Serialize();
        var abilities = new ReferenceAbilities();
        abilities.Deserealize(stored);
        Assert.Equal(("run", 12), (abilities["abilities.run"]!.Icon, abilities["abilities.run"]!.Settings.ValueOf(SettingName.Speed)));
        // An empty icon is replaced by a path made from the id, so abilities.hide needs no picture
        // named in its table.
        Assert.Equal(
            "UI/Icons/Abilities/abilities.hide.icon", new ReferenceAbility().From(new() { ["id"] = "abilities.hide", ["icon"] = "" }).Icon);
    }
}
