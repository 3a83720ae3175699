/*
 * Builds the list of all stages, from the first lesson to the cycle that repeats. Each read of
 * Table makes a new list, and the local Add appends one stage to it. A stage's place in the list
 * decides its order, its boss's extra hits and its gold, so moving a line changes all three. The
 * boss number and the names of the pieces are given by hand.
 */
namespace Fairground.Valdren;

/// <summary>
/// What each stage teaches, by the order of its pieces: what is new alone, then on rough ground, then beside something old;
/// a chest in the middle, a boss at the end.
/// </summary>
static class StageTable
{
    /// <summary>Weapons grow sharper with the tower, and bosses with them.</summary>
    const int StagesPerHit = 3;

    /// <summary>
    /// Gold is 20 for the first stage and 2 more for each one after it, until number 15 reaches 50.
    /// From there on it stays: number 17 would come to 54 and gets 50.
    /// </summary>
    const int Stars = 3, FirstGold = 20, MoreGold = 2, MostGold = 50;

    public static ReferenceStagesValdren Table
    {
        get
        {
            // Counted from 0, so the cycle begins with "stages.mills", and its six stages come
            // round again: after number 17, stage 18 is number 12 once more.
            var stages = new ReferenceStagesValdren { StartCycle = 12 };
            Add("stages.firstlight", 1, "Gap Meet Rise Meet Gap Chest Meet");
            Add("stages.thorns", 1, "Step Grubs Hole Thorn Chest HoleGrub Thorn Down Grubs");
            Add("stages.doors", 1, "Hole Door Grub Stairs Door Smith Down Thorn DoorThorn");
            Add("stages.hive", 2, "Stroll Zinger HoleGrub Zinger Chest Step Bees Door Holes");
            Add("stages.looseground", 2, "Crumble Thorn Holes Crumble Door Smith StepThorn Keg Bees");
            Add("stages.longarms", 2, "Step Pike HoleGrub Snapper Chest Down Pike Keg DoorThorn Holes");
            Add("stages.hatchets", 3, "Crumble Hatchet Hole Door Hatchet Smith Stairs Snapper ThornDoor Hatchet");
            Add("stages.bombers", 3, "Holes Bomber Thorn Keg Chest Cliff Bomber DoorThorn BomberHole Bees");
            Add("stages.blades", 3, "Ledge Blade Pike Crumble Knight Smith Down Hatchet ThornDoor Blade");
            Add("stages.heavyweights", 4, "Stairs Lump HoleGrub Pounder Chest Lump Bees Bomber Cliff Keg Lump");
            Add("stages.fuses", 4, "Crumble Fuse Ledge Knight Smith HatchetUp Rush DoorThorn BeeHole Pounder");
            Add("stages.longnight", 5, "Cliff Guard Smith BeeHole Rush HatchetUp Knight Smith BomberHole ThornDoor Guard");
            // The first stage of the cycle. A stage put in above it moves it to 13, and StartCycle
            // must move along.
            Add("stages.mills", 1, "Mill Grubs Hole Mill Smith StepThorn Mill Keg Door Mill");
            Add("stages.ironhats", 2, "Knight Holes Pounder Snapper Chest Stairs Knight DoorThorn Down Pounder");
            Add("stages.fireworks", 3, "Keg Fuse Smith BomberHole Keg Rush Smith Crumble Bomber Keg Hatchet");
            Add("stages.highroad", 4, "Cliff Zinger Stairs Mill Chest HatchetUp Ledge Bees StepThorn BeeHole");
            Add("stages.oldfriends", 2, "Guard Pike Smith Crumble Blade Lump Smith Mill Down Snapper ThornDoor Bomber");
            Add("stages.lastdawn", 5, "Rush Cliff Smith Knight Mill Guard Smith Holes Pounder BomberHole Lump");
            return stages;

            // The id is the key of the stage and also the stem of its name and of its reward's id.
            void Add(string id, int boss, string way)
            {
                // Read before the stage is added, so the first one gets 0 and becomes the default.
                // The whole-number division below gives bosses no extra hits in stages 0 to 2, one
                // in 3 to 5, and five in 15 to 17.
                var number = stages.Records.Count;
                stages[id] = new()
                {
                    Name = $"{id}.name",
                    Order = number,
                    IsDefault = number == 0,
                    Boss = boss,
                    BossHits = number / StagesPerHit,
                    Way = way,
                    // What has cliffs lies where the wind blows.
                    SoundEvent = Ambience.Of(way.Contains("Cliff") ? Ambience.Heights : Ambience.Grass),
                    Reward = new()
                    {
                        Id = $"{id}.reward",
                        Rewards =
                        {
                            new() { ResourceId = Records.Stars, Amount = Stars },
                            new()
                            {
                                ResourceId = CommonRecords.Gold,
                                Amount = Math.Min(FirstGold + MoreGold * number, MostGold),
                                Category = "stage",
                            },
                        },
                    },
                };
            }
        }
    }
}
