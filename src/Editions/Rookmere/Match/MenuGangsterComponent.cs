namespace Fairground.Rookmere;

/// <summary>One of those who are known in a town, with his name and his rank. Both are kept. No game uses it yet.</summary>
public sealed class MenuGangsterComponent : Component
{
    int rank;
    string nickname = "";

    public bool IsMine { get; set; }

    /// <summary>Which of them he is.</summary>
    public int Number { get; set; }

    [NotAuthored]
    public int Rank
    {
        get => rank != 0 ? rank : rank = Preferences.Get($"MenuGangsterRank{Number}", 0);
        set => Preferences.Set($"MenuGangsterRank{Number}", rank = value);
    }

    [NotAuthored]
    public string Nickname
    {
        get => nickname.Length > 0 ? nickname : nickname = Preferences.Get($"MenuGangsterNickname{Number}", "");
        set => Preferences.Set($"MenuGangsterNickname{Number}", nickname = value);
    }
}
