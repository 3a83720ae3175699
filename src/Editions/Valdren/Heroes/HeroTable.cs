/*
 * Holds the list of heroes and derives from it both their records and their pictures. Table turns
 * each look into a record whose number, group, product and weapons follow from its place in Looks.
 * Names lists the pictures that exist, and Icon draws one of them through HeroPictures when given
 * its name. The look's name ties these together, as it is part of the record's id, the icon's path
 * and the store id.
 */
namespace Fairground.Valdren;

/// <summary>
/// HeroPictures chooses its shapes by this value, in Behind for what lies at the back of the head
/// and in On for the front.
/// </summary>
enum Hat
{
    Helmet, Hood, Crown, Wizard, Horns, Straw, Tricorn, Band, Jester, Mushroom, Bowler, Ears, Wreath, Bucket,
}

/// <summary>Heroes are wooden pegs that differ by what they wear. Without a cape its colour is 0.</summary>
sealed record HeroLook(string Name, Hat Hat, uint HatColor, uint Coat, uint Trim, uint Cape = 0, uint Wood = 0xF6C998);

static class HeroTable
{
    const string Icons = "UI/Icons/Heroes/";

    /// <summary>Gold for a hero of one's choice.</summary>
    const int Price = 250;

    /// <summary>From this one on they are rarer.</summary>
    const int FirstAdditional = 10;

    /// <summary>
    /// The position is the hero's number, so a look put in the middle shifts order, gallery id,
    /// weapons and perhaps group of those after it. Names must be unique and free of underscores,
    /// because Icon splits at them. The 0 for panda and gentleman means no cape and is written out
    /// to reach the wood colour behind it.
    /// </summary>
    public static readonly IReadOnlyList<HeroLook> Looks =
    [
        new("squire", Hat.Helmet, 0xC9D2EC, 0x3E8BE8, 0xFFD45C, 0xF0384A),
        new("ranger", Hat.Hood, 0x4FAE62, 0x2F8A55, 0xF7D9A0, 0x2F8A55),
        new("farmer", Hat.Straw, 0xFFD872, 0xF28A3C, 0xFFF1DC),
        new("norse", Hat.Horns, 0xA9B4D4, 0x9A5A3A, 0xFFC531, 0x6B4A9A),
        new("sailor", Hat.Tricorn, 0x2C3F7A, 0xF4F6FF, 0xE8384A, 0x2C3F7A),
        new("mage", Hat.Wizard, 0x7A4FD8, 0x5A38B8, 0xFFD45C, 0x7A4FD8),
        new("shadow", Hat.Band, 0xE8384A, 0x34305A, 0xE8384A, 0xE8384A),
        new("mushroom", Hat.Mushroom, 0xF0483E, 0xFFF1DC, 0xF0A0A0),
        new("jester", Hat.Jester, 0xF0384A, 0xFFC531, 0x3A9FE0),
        new("miner", Hat.Bucket, 0xFFB52E, 0x4A7FB8, 0x8A5A3C),
        new("king", Hat.Crown, 0xFFCF3F, 0xE8384A, 0xFFF6E0, 0xB8283E),
        new("queen", Hat.Crown, 0xFFE28A, 0xC04FC8, 0xFFF6E0, 0x7A3FA8, 0xD89A68),
        new("fox", Hat.Ears, 0xFF8A3C, 0xFF8A3C, 0xFFF1DC, 0xFF8A3C, 0xFFE3C4),
        new("panda", Hat.Ears, 0x3A3560, 0xF6F4FF, 0x3A3560, 0, 0xFFFFFF),
        new("gentleman", Hat.Bowler, 0x3B3358, 0x5A4A80, 0xF0384A, 0, 0xFFD9B0),
        new("spring", Hat.Wreath, 0x6CC46A, 0xFFB0C8, 0xFFFFFF, 0xFF8FB0, 0xFFDDB8),
        new("frost", Hat.Hood, 0xCFF0FF, 0x7FC8F0, 0xFFFFFF, 0x9AD8FF, 0xBFE4FF),
        new("ember", Hat.Horns, 0x5A2A3A, 0xD8402A, 0xFFB52E, 0xFF7A2A, 0xFF9A5A),
        new("golden", Hat.Helmet, 0xFFD24A, 0xFFB52E, 0xFFF6D0, 0xF0384A, 0xFFE08A),
        new("night", Hat.Wizard, 0x2A2A6A, 0x3A3A8A, 0xBFD0FF, 0x2A2A6A, 0x9AA8F0),
    ];

    /// <summary>
    /// Each read builds new records, so a change to a returned table does not show in the next one.
    /// </summary>
    public static ReferenceUnitsValdren Table
    {
        get
        {
            var heroes = new ReferenceUnitsValdren { Price = new(CommonRecords.Gold, Price) { Id = "prices.hero", Category = "hero" } };
            foreach (var (number, look) in Looks.Index())
            {
                var id = $"units.{look.Name}";
                // Number 0 is the default hero and has no product. Numbers 1 to 9 are Simple, and
                // from 10, the king, they are Additional.
                heroes[id] = new()
                {
                    Name = $"{id}.name",
                    Icon = Icons + look.Name,
                    Order = number,
                    GalleryId = number,
                    IsDefault = number == 0,
                    Group = number < FirstAdditional ? SkinGroupValdren.Simple : SkinGroupValdren.Additional,
                    PurchaseId = number == 0 ? null : Records.StoreIdOf(look.Name),
                    Weapons = [.. WeaponTable.CarriedBy(number)],
                    NormalColliderSize = new(1, 1.5f),
                    NormalColliderOffset = new(0, 0.75f),
                    SplashedColliderSize = new(1.2f, 1.05f),
                    SplashedColliderOffset = new(0, 0.52f),
                };
            }
            return heroes;
        }
    }

    /// <summary>
    /// Three names for each look, such as "squire", "squire_" and "squire_dead".
    /// </summary>
    static IEnumerable<string> Names =>
        from look in Looks
        from variant in (string[])["", "_", "_dead"]
        select look.Name + variant;

    /// <summary>"_dead" has crossed eyes.</summary>
    [Resource(Icons + "*", Names = nameof(Names))]
    static Picture? Icon(string name)
    {
        // "squire_dead" gives two parts, the second being "dead", and so the crossed eyes.
        // "squire" and "squire_" both give the living face, and an unknown first part gives null.
        var parts = name.Split('_');
        return Looks.FirstOrDefault(look => look.Name == parts[0]) is { } look
            ? HeroPictures.Draw(look, isDead: parts is [_, "dead"]).ToPicture(name)
            : null;
    }
}
