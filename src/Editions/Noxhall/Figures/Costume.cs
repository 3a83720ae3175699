namespace Fairground.Noxhall;

/// <summary>What somebody wears, and how he is built. A new character is one line.</summary>
/// <param name="Name">The last word of the character's id.</param>
/// <param name="Girth">Of the shoulders: survivors are slim, hunters fill a door.</param>
/// <param name="Tool">What a hunter strikes with. Survivors carry a torch.</param>
sealed record Costume(
    string Name, uint Shirt, uint Trousers, uint Hair, Hat Hat = Hat.None, uint HatColor = 0, uint Skin = 0xF0C09A, float Girth = 1,
    float Size = 1, bool HasPlait = false, uint? Apron = null, uint? Stripes = null, Tool Tool = Tool.Torch, uint Eyes = 0x1A2140)
{
    public static readonly Costume[] All =
    [
        new("female001", 0xE8A33C, 0x3F6EA8, 0x7A3E22, Hat.Straw, 0xF2D68A, HasPlait: true),
        new("male002", 0xD8503C, 0x3A4668, 0x2E2320, Hat.Cap, 0xD8503C, 0xE0A878, 1.06f),
        new("male003", 0x58B08A, 0x6A5A4A, 0xE0B860, Hat.Beanie, 0x2F7A62, Girth: 0.94f, Size: 0.94f),
        new("female004", 0xB27AD8, 0x4A3A68, 0x1E1A2A, Hat.Kerchief, 0xF2F0FF, 0xA86F4C, HasPlait: true),
        new("male005", 0x5AA8E0, 0x2F3A5A, 0x9AA0A8, Hat.Wide, 0x8A5A3A, Girth: 1.14f, Size: 1.03f),
        new("female006", 0xF2EEE0, 0xC04A5A, 0xC8502C, Girth: 0.96f, HasPlait: true),
        new("butcher", 0x8E8478, 0x3A3238, 0x2A2428, Hat.Mask, 0xF2EEE4, 0xD8A890, 1.62f, 1.22f,
            Apron: 0xE8E0D0, Tool: Tool.Cleaver, Eyes: 0xFF4038),
        new("prisoner", 0xE0783A, 0xE0783A, 0x2A2428, Hat.Sack, 0xB09A78, 0xC89A80, 1.5f, 1.18f,
            Stripes: 0x3A2A2A, Tool: Tool.Hammer, Eyes: 0xFFC040),
        new("scarecrow", 0x6A5A3A, 0x4A4238, 0x2A2428, Hat.Pumpkin, 0xF08A2A, 0xD8B860, 1.34f, 1.32f,
            Apron: 0x7A3A2A, Tool: Tool.Sickle, Eyes: 0xFFE060),
    ];

    public static IEnumerable<string> Names => All.Select(costume => costume.Name);

    public bool IsHunter => Tool != Tool.Torch;

    public static Costume? Of(string name) => Array.Find(All, costume => costume.Name == name);
}

enum Hat
{
    None, Straw, Cap, Beanie, Kerchief, Wide, Mask, Sack, Pumpkin,
}

enum Tool
{
    Torch, Cleaver, Hammer, Sickle,
}
