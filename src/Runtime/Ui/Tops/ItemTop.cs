namespace Fairground.Runtime;

/// <summary>Somebody on a leaderboard. The player's own row stands out.</summary>
public sealed class ItemTop : UIBase, IUIItem
{
    /// <summary>Longer ones would crowd out the score.</summary>
    const int LongestNick = 20;

    ReferenceRewardsPlace? rewards;

    public Label? Place { get; set; }

    public Label? Level { get; set; }

    public Label? Nick { get; set; }

    public Label? Score { get; set; }

    public Label? Reward { get; set; }

    /// <summary>What the reward is.</summary>
    public Image? RewardIcon { get; set; }

    public SceneObject? RewardPlacer { get; set; }

    /// <summary>Shows how many places he has gained.</summary>
    public SceneObject? DeltaGO { get; set; }

    public Label? DeltaText { get; set; }

    public Image? IconAvatar { get; set; }

    /// <summary>Grounds that look different in the player's row.</summary>
    public Element? Back_1 { get; set; }

    /// <inheritdoc cref="Back_1"/>
    public Element? Back_2 { get; set; }

    /// <inheritdoc cref="Back_1"/>
    public Element? Back_3 { get; set; }

    /// <summary>The paths of pictures for them.</summary>
    public string PlayerBackId_1 { get; set; } = "";

    /// <inheritdoc cref="PlayerBackId_1"/>
    public string PlayerBackId_2 { get; set; } = "";

    /// <inheritdoc cref="PlayerBackId_1"/>
    public string PlayerBackId_3 { get; set; } = "";

    public Color PlayerColor1 { get; set; } = Color.White;

    public Color PlayerColor2 { get; set; } = Color.White;

    public Color PlayerColor3 { get; set; } = Color.White;

    public Color PlayerTextColor { get; set; } = Color.White;

    public int ID { get; set; }

    public DataMember? DataMember { get; private set; }

    public UIItemType ItemType => UIItemType.ItemTop;

    /// <summary>Takes a member, the rewards, the places that he has gained, and whether rewards are hidden.</summary>
    public void Initialize(params object?[] parameters)
    {
        DataMember = parameters.Get<DataMember>();
        rewards = parameters.Get<ReferenceRewardsPlace>();
        // Names are other people's texts.
        Nick?.IsPlain = true;
        if (DataMember is { IsMe: true })
            StandOut(parameters);
        RewardPlacer?.Active = !parameters.Get<bool>();
        UpdateInfo();
    }

    public void UpdateInfo()
    {
        if (DataMember is not { } member)
            return;
        SetPosition(member.Place + 1);
        var nick = member.Nick.Length > 0 ? member.Nick : $"Player_{member.PlayerId}";
        Nick?.Text = nick.Length > LongestNick ? $"{nick[..(LongestNick - 1)].TrimEnd()}…" : nick;
        Level?.Text = $"{member.Level}";
        Score?.Text = Math.Max(0, member.Score).ToFormatNumber();
        Object.SiblingIndex = (int)member.Place;
        if (rewards is null || Payer is not { } payer)
            return;
        var reward = rewards.GetByPlace(member.Place + 1);
        Reward?.Text = reward?.GetAmountString(payer) ?? "";
        RewardIcon?.Picture = reward?.GetSprite();
        // Most places earn nothing.
        RewardIcon?.Object.Active = reward is not null;
    }

    public void SetPosition(long position) => Place?.Text = $"{position}";

    public void DestroySelf() => Object.Destroy();

    void StandOut(object?[] parameters)
    {
        Dress(Back_1, PlayerBackId_1, PlayerColor1);
        Dress(Back_2, PlayerBackId_2, PlayerColor2);
        Dress(Back_3, PlayerBackId_3, PlayerColor3);
        Nick?.Tint = PlayerTextColor;
        Level?.Tint = PlayerTextColor;
        if (DeltaGO is null)
            return;
        Log.Told(parameters.ToStringDebug(), this);
        if (parameters.Get<long>() is var gained and > 0)
        {
            DeltaGO.Active = true;
            DeltaText?.Text = $"{gained}";
        }
    }

    static void Dress(Element? back, string picture, Color color)
    {
        if (picture.Length > 0)
            (back as Image).Show(picture);
        back?.Tint = color;
    }
}
