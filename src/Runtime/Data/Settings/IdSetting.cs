namespace Fairground.Runtime;

/// <summary>Something that has another id on each platform, such as a place for advertising. No game uses it yet.</summary>
public sealed class IdSetting
{
    public string Name { get; set; } = "";

    public List<IdPlatform> IdPlatforms { get; init; } = [];

    /// <summary>Empty where it has none.</summary>
    public string GetId(PlatformKind platform) => IdPlatforms.Find(id => id.Platform == platform)?.Id ?? "";
}

/// <summary>No game uses it yet.</summary>
public sealed class IdPlatform
{
    public string Name { get; set; } = "";

    public PlatformKind Platform { get; set; } = PlatformKind.Android;

    public string Id { get; set; } = "";
}
