/*
 * Keeps the list of who takes part in the match and answers questions about them by team number.
 * AddPlayer and RemovePlayer fill and empty the list, and GetPlayers puts it in order of standing,
 * from which GetPosition reads a place. Colours, materials and hit effects come from tables
 * indexed by team, through one shared lookup.
 */
using System.Numerics;

namespace Fairground.Rookmere;

// Who takes part, and how they are told apart.
public sealed partial class GameManagerPellix
{
    List<PlayerPellix> players = [];

    /// <summary>By team, the player's first.</summary>
    public Color[] Colors { get; set; } = TeamColors.All;

    /// <inheritdoc cref="Colors"/>
    public Material[] Materials { get; set; } = [];

    /// <summary>What flies off whom a team has hit.</summary>
    public int[] HitEffects { get; set; } = [ShopEffects.NumberOf("sparks")];

    public override IPlayer? Me => players.Find(static player => player.IsMine);

    public override Color GetColor(int team) => TeamColors.OfNobody(team) ?? Of(Colors, team, Color.White);

    public override Material? GetMaterial(int team) => Of(Materials, team, null);

    /// <summary>
    /// The player's team takes the recruit effect chosen in the records; -1 stands for no effect.
    /// </summary>
    public override int GetEffect(int team) =>
        team == 0 ? Records.Effects.Data?.GetCurrent(ObjectGroup.Recruit)?.Reference?.EffectId ?? -1 : Of(HitEffects, team, -1);

    public override void AddPlayer(SceneObject player)
    {
        if (player.Get<PlayerPellix>() is { } one && !players.Contains(one))
            players.Add(one);
    }

    public override void RemovePlayer(SceneObject player) => players.RemoveAll(one => one.Object == player);

    public override int GetCount() => players.Count;

    /// <summary>The living first; behind them the dead, whoever died last before the others.</summary>
    public List<PlayerPellix> GetPlayers() =>
        players = [.. players.OrderBy(static player => player.DeathNumber > 0).ThenByDescending(static player => player.DeathNumber)];

    /// <summary>
    /// Sorts the shared list anew on each call. With death numbers 0, 2, 0, 5 the order becomes 0,
    /// 0, 5, 2, so whoever died last gets index 2. Somebody not in the list gets -1.
    /// </summary>
    public override int GetPosition(IPlayer player) => GetPlayers().FindIndex(one => one == player);

    public override SceneObject? GetNearBonus(Vector3 position)
    {
        BonusComponent? nearest = null;
        foreach (var bonus in BonusComponent.Items)
        {
            if (nearest is null || DistanceTo(bonus) < DistanceTo(nearest))
                nearest = bonus;
        }
        return nearest?.Object;

        float DistanceTo(BonusComponent bonus) => Vector3.DistanceSquared(bonus.Transform.Position, position);
    }

    /// <summary>
    /// A team outside the table gets its first entry: with four entries, team 5 reads entry 0. Only
    /// an empty table gives the fallback.
    /// </summary>
    static T Of<T>(T[] table, int team, T otherwise) =>
        table.Length == 0 ? otherwise : table[team >= 0 && team < table.Length ? team : 0];
}
