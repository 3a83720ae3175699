/*
 * Lists, for each side, what its bots are drawn to, as weights keyed by kind of place, with side 0
 * the survivors and side 1 the hunters. Table is built anew at each read through Side and Between,
 * so a change made to a table that was read does not reach the next reader.
 */
namespace Fairground.Noxhall;

/// <summary>What bots want. The kinds of places are the words by which they are found.</summary>
static class PriorityTable
{
    public const string
        Generator = "generator", Switch = "switch", Gate = "gate", Cage = "cage", Propeller = "propeller", Boat = "boat", Attack = "attack",
        Carry = "carry", Noise = "noise", Hideout = "hideout", Look = "look", Door = "crash_door", Interactive = "interactive";

    public static ReferenceAIPriorities Table =>
    [
        Side(0, new()
        {
            [Generator] = Between(100, 300),
            [Switch] = Between(700, 1000),
            [Gate] = Between(900, 1000),
            [Cage] = Between(900, 1000),
            [Propeller] = Between(100, 200, 30),
            [Boat] = Between(100, 250, 40),
            [Hideout] = Between(1, 1),
        }),
        Side(1, new()
        {
            [Look] = Between(100, 200),
            [Cage] = Between(50, 100),
            [Attack] = new() { Weight = new(1000, 1000, 1000), InteractDistance = 16, CheckOnAdd = true, DeleteOnExit = true },
            [Carry] = Between(2000, 2000),
            [Noise] = new() { Weight = new(1500, 1500, 1500), CheckOnAdd = true },
        }),
    ];

    /// <summary>
    /// Writes three common entries into the settings it is given, over any of the same key.
    /// GetSetting falls back on Default: a hunter has no Generator entry, so he gets 100 to 100
    /// there.
    /// </summary>
    static ReferenceAIPriority Side(long team, ReferenceAIPrioritySettings settings)
    {
        settings[Door] = Between(100, 100);
        settings[Interactive] = Between(100, 100);
        settings[ReferenceAIPrioritySettings.Default] = Between(100, 100);
        var side = new ReferenceAIPriority { Id = $"priorities.{team}", Team = team };
        side.Settings.Save(settings.Items);
        return side;
    }

    /// <summary>
    /// A distance left out is -1, which sets no limit.
    /// </summary>
    static ReferenceAIPrioritySetting Between(float least, float most, float distance = -1) =>
        new() { Weight = new(least, least, most), InteractDistance = distance };
}
