namespace Fairground.Noxhall;

/// <summary>
/// Where there is news of the farm. A place without a page of its own yet is not to be seen, and neither is the way there.
/// </summary>
static class SocialTable
{
    public const string Farm = "socialNetworks.farm";

    const int Gems = 5;

    public static ReferenceSocialNetworks Table => new()
    {
        [Farm] = new() { Icon = "UI/Icons/news", Draw = false, Reward = new(CommonRecords.HardCurrency, Gems) },
    };

    [Resource("UI/Icons/news")]
    static Picture News() => Icons.Globe;
}
