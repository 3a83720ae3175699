namespace Fairground.Runtime;

/// <summary>What a bundle has in it.</summary>
public enum AssetBundleType
{
    None = 0,
    Sounds = 1,
    Effects = 2,
    Scenes = 3,
    Units = 4,
    Materials = 5,
    Weapons = 6,
    SkinsUnits = 7,
    PickUps = 8,
    WeaponsTextures = 9,
}

/// <summary>One bundle that a game uses.</summary>
[Shared]
public sealed class AssetBundleData
{
    AssetBundle? bundle;

    public AssetBundleType Type { get; set; }

    /// <summary>Its name beside the program, and the end of its address.</summary>
    public string Path { get; set; } = "";

    /// <summary>The SHA-256 of the download, in hexadecimal digits. What is anything else is not opened.</summary>
    public string Sha256 { get; set; } = "";

    /// <summary>What names of assets in the bundle end with.</summary>
    public string Extension { get; set; } = "";

    /// <summary>The folder of its assets.</summary>
    public string AdditionalPath { get; set; } = "";

    /// <summary>From 0 to 1.</summary>
    public float Progress { get; internal set; }

    public bool Loaded => bundle is not null;

    public AssetBundle? Bundle
    {
        get => bundle;
        internal set
        {
            if (value is null)
                return;
            bundle = value;
            Progress = 1;
        }
    }
}
