/*
 * Fills one row with a group's count, name, colour and place, and fills it again whenever that
 * group raises OnChange. Initialize hands the group to the public UpdateData, which moves the
 * subscription and then redraws through the private one. The row listens to one group at a time
 * and lets go of it when destroyed.
 */
namespace Fairground.Rookmere;

/// <summary>A group in a list of the match as it stands. No game uses it yet.</summary>
public sealed class ItemTopPlayer : UIBase, IUIItem
{
    PlayerPellix? player;

    public Image? SkinsIcon { get; set; }

    /// <summary>How many they are.</summary>
    public Label? SkinsAmountText { get; set; }

    public Label? NicknameText { get; set; }

    public Label? PositionTopText { get; set; }

    /// <summary>Behind the player's own group.</summary>
    public SceneObject? OwnSelectionBG { get; set; }

    /// <summary>
    /// -1 until a group has been shown.
    /// </summary>
    public int CurrentPlace { get; private set; } = -1;

    public UIItemType ItemType => UIItemType.ItemTopRating;

    public void Initialize(object?[] parameters) => UpdateData(parameters.Get<PlayerPellix>());

    public void UpdateData(PlayerPellix? shown)
    {
        // Null or the group already shown only redraws, so the same group is never subscribed to
        // twice.
        if (shown is not null && shown != player)
        {
            player?.OnChange.Remove(UpdateData);
            player = shown;
            player.OnChange.Add(UpdateData);
        }
        UpdateData();
    }

    public void DestroySelf() => Object.Destroy();

    /// <summary>
    /// Otherwise the group would go on calling a row that is gone.
    /// </summary>
    protected override void OnDestroy() => player?.OnChange.Remove(UpdateData);

    void UpdateData()
    {
        if (player is null)
            return;
        CurrentPlace = player.Position;
        SkinsIcon?.Tint = player.Color;
        OwnSelectionBG?.Active = player.IsMine;
        Write(SkinsAmountText, $"{player.Count}");
        Write(NicknameText, player.Nick);
        Write(PositionTopText, $"#{CurrentPlace}");
    }

    /// <summary>
    /// Called only after UpdateData has found a group, which is why player can't be null here.
    /// </summary>
    void Write(Label? label, string text)
    {
        label?.Text = text;
        label?.Tint = player!.Color;
    }
}
