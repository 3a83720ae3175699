namespace Fairground.Rookmere;

/// <summary>Who has a say in a town. The more of its tasks are done, the higher the player stands.</summary>
public sealed class WindowMap : TownWindow
{
    public List<MenuGangsterItem> GangstersList { get; } = [];

    /// <summary>Those that are drawn from; whoever was drawn keeps his place.</summary>
    public List<string> Nicks { get; } = [];

    protected override void UpdateUI(TownConfig town)
    {
        base.UpdateUI(town);
        var last = GangstersList.Count - 1;
        var mine = last - (int)MathF.Ceiling(town.Progress * last);
        var own = (int)(Records.Skins.Data?.Current?.Reference?.Order ?? 0);
        for (var i = 0; i <= last; i++)
        {
            var isMine = i == mine;
            var name = isMine ? CommonRecords.Login.Data?.Value ?? "" : GetGangsterNick(town.Number, i < mine ? i : i - 1);
            // Who stands higher has more to say.
            GangstersList[i].Show(name, $"{GangstersList.Count - i}", isMine, isMine ? own : LookOf(name));
        }
    }

    // The same one each time, and never what everybody wears.
    int LookOf(string nick)
    {
        const int plain = 2;
        return plain + Math.Max(0, Nicks.IndexOf(nick)) % (Postcards.Faces.Length - plain);
    }

    public string GetGangsterNick(int town, int place)
    {
        var face = Kept.FaceOf(town, place);
        if (face.Value is { Length: > 0 } known)
            return known;
        var taken = Enumerable.Range(0, GangstersList.Count).Select(other => Kept.FaceOf(town, other).Value);
        if (Nicks.Except(taken).ToList().RandomElement() is not { } nick)
            return "";
        return face.Value = nick;
    }
}
