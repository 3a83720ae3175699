/*
 * Fills one row of a side's table with a player's name and numbers. WindowResult passes the place
 * and the player as loose parameters; Initialize picks them out and hands them to the short Init,
 * which keeps the player and calls the long one to write the labels, light up the row and move it
 * into place.
 */
using System.Numerics;

namespace Fairground.Shooter;

/// <summary>Somebody who plays, in the table of his side.</summary>
public sealed class ItemTeamPlayer : UIBase, IUIItem
{
    public Label? Ping { get; set; }

    public Label? Login { get; set; }

    public Label? Frags { get; set; }

    public Label? Deaths { get; set; }

    public Label? Respawns { get; set; }

    public Image? Rank { get; set; }

    /// <summary>Behind the player himself, if he is on the first side.</summary>
    public SceneObject? HiglighterBlue { get; set; }

    /// <summary>The same on any other side.</summary>
    public SceneObject? HiglighterRed { get; set; }

    /// <summary>Whose row it is.</summary>
    [NotAuthored]
    public INetPlayer? Player { get; private set; }

    [NotAuthored]
    public int ID { get; set; }

    public UIItemType ItemType => UIItemType.ItemTeamPlayer;

    public void Initialize(object?[] parameters)
    {
        // Without a player among the parameters the row is neither filled nor moved.
        if (parameters.Get<INetPlayer>() is { } player)
            Init(parameters.Int(), player);
    }

    public void Init(int place, INetPlayer player)
    {
        Player = player;
        Init(place, 0, player.NickName, 0, 0, 0, player.IsMine, 0);
    }

    public void Init(int place, float ping, string login, int rank, int frags, int deaths, bool local, int respawns)
    {
        Ping?.Text = $"{ping}";
        Login?.Text = login;
        Frags?.Text = $"{frags}";
        Deaths?.Text = $"{deaths}";
        Respawns?.Text = $"{respawns}";
        if (RankSystem?.GetRank(rank)?.IconSprite is { } icon)
            Rank?.Picture = icon;
        // The side is read from Master and not from the player, so a row that isn't local is never
        // lit here.
        if (local && StaticType.Master.Instance<ITeam>() is { } side)
            (side.Team == 0 ? HiglighterBlue : HiglighterRed)?.Active = true;
        Move(place);
    }

    /// <summary>
    /// Place 0 stays at the anchor; with a Height of 30, place 2 gets -60.
    /// </summary>
    public void Move(int index) => Rect.AnchoredPosition = new Vector2(0, -Height * index);

    public void DestroySelf() => Object.Destroy();
}
