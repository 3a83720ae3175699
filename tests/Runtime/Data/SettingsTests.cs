/*
 * Checks the arithmetic, copying and storing of a table of clamped numbers, each with a minimum, a
 * current value and a maximum. Most tests begin with the same unit, HP at (0, 5, 10) and Cage at
 * (0, 2, 10), and All turns a number into a tuple to compare. Some operations change the unit in
 * place, so within a test the later expectations build on the earlier ones.
 */
namespace Fairground.Runtime.Tests;

public sealed class SettingsTests : IDisposable
{
    readonly TestGame game = new();
    readonly Settings unit = new() { [SettingName.HP] = new(0, 5, 10), [SettingName.Cage] = new(0, 2, 10) };

    public void Dispose() => game.Dispose();

    static (float, float, float) All(Clamper value) => (value.Min, value.Current, value.Max);

    [Fact]
    public void A_missing_number_is_zero_and_stays_missing()
    {
        // What is read for a missing name isn't tied to the table: writing to it is lost, and the
        // name stays absent.
        unit[SettingName.Speed].SetAll(3);
        Assert.Equal((0, 0, 0), All(unit[SettingName.Speed]));
        Assert.False(unit.Contains(SettingName.Speed));
        unit.Remove(SettingName.HP);
        Assert.Equal(0, unit[SettingName.HP].Current);
    }

    [Fact]
    public void Who_holds_a_number_sees_it_change_and_a_clone_goes_its_own_way()
    {
        var life = unit[SettingName.HP];
        var clone = unit.Clone();
        // Assigning copies the three numbers into the object that is already there, so whoever
        // holds it sees them. The clone has objects of its own and keeps 5.
        unit[SettingName.HP] = new(1, 2, 3);
        Assert.Same(life, unit[SettingName.HP]);
        Assert.Equal((1, 2, 3), All(life));
        Assert.Equal((0, 5, 10), All(clone[SettingName.HP]));
    }

    [Fact]
    public void Bonuses_change_what_the_unit_has_and_add_nothing_new()
    {
        var bonus = new Settings { [SettingName.HP] = new(1, 1, 1), [SettingName.Speed] = new(4) };
        // The sum is the left table itself, changed: (0, 5, 10) and (1, 1, 1) give (1, 6, 11).
        // Doubling and halving work in place too, which is why the halved table is back at (1, 6,
        // 11).
        Assert.Same(unit, unit + bonus);
        Assert.Equal((1, 6, 11), All(unit[SettingName.HP]));
        Assert.Equal((2, 12, 22), All((unit * 2)[SettingName.HP]));
        Assert.Equal((1, 6, 11), All((unit / 2)[SettingName.HP]));
        unit.Multyply(new Settings { [SettingName.HP] = new(3) });
        Assert.Equal((3, 18, 33), All(unit[SettingName.HP]));
        Assert.False(unit.Contains(SettingName.Speed));
        // Contact does bring in a missing name, and it shares the bonus's own object, so a later
        // change to one shows in both.
        unit.Contact(bonus);
        Assert.Same(bonus[SettingName.Speed], unit[SettingName.Speed]);
    }

    [Fact]
    public void There_is_no_half_cage()
    {
        // HP gets 5 + 10 * 7 / 100 = 5.7. The same sum for Cage is 2.7, and the expected 2 shows
        // that the fraction is dropped, not rounded.
        unit.Koef(new Settings { [SettingName.Cage] = new(7, 100), [SettingName.HP] = new(7, 100) });
        Assert.Equal((2, 5.7f), (unit[SettingName.Cage].Current, unit[SettingName.HP].Current));
    }

    [Fact]
    public void A_table_comes_back_from_json_with_names_and_icons()
    {
        var copy = new Settings(JsonHelper.FromJSON(JsonHelper.ToJSON(unit.Serialize())));
        Assert.Equal([("settings.HP", (0f, 5f, 10f)), ("settings.Cage", (0, 2, 10))],
            copy.List.Select(setting => (setting.Id, All(setting.Value))));
        Assert.Equal("UI/Icons/Settings/settings.hp.icon", copy.List[0].Icon);
        Assert.Empty(game.Lines);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_table_that_is_read_again_takes_each_number_for_its_own(bool hasIds)
    {
        Assert.Equal(5, unit[SettingName.HP].Current);
        var stored = new Settings { [SettingName.HP] = new(8), [SettingName.Speed] = new(9), [SettingName.Cage] = new(7) }.Serialize();
        // With ids the filter lets nothing through and the stored items stay as they are; without,
        // every id is blanked.
        foreach (var setting in ((List<object?>)stored["items"]!).Cast<Dictionary<string, object?>>().Where(_ => !hasIds))
            setting["id"] = "";
        unit.Deserealize(stored);
        // Numbers already there keep their places and the new one goes to the end. Matching by
        // position would have given Cage the 9 of Speed.
        Assert.Equal([(SettingName.HP, 8), (SettingName.Cage, 7), (SettingName.Speed, 9)],
            unit.List.Select(setting => (setting.SettingName, setting.Value.Current)));
        Assert.Equal((8, 9), (unit[SettingName.HP].Current, unit.ValueOf(SettingName.Speed)));
    }

    [Template("SettingsTests/Zombie")]
    static SceneObject Zombie() => [new SettingsContainer { Settings = new() { [SettingName.HP] = new(10) } }];

    [Fact]
    public void Each_unit_has_a_life_of_its_own()
    {
        var template = Resources.Load<SettingsContainer>("SettingsTests/Zombie")!;
        var (one, other) = (template.Object.Copy(null), template.Object.Copy(null));
        // If copying an object shared its settings, the 7 taken here would be missing from the
        // other copy and the template.
        one.Get<SettingsContainer>()!.GetSetting(SettingName.HP).Plus(-7);
        Assert.Equal(10, other.Get<SettingsContainer>()!.GetSetting(SettingName.HP).Current);
        Assert.Equal(10, template.GetSetting(SettingName.HP).Current);
    }
}
