/*
 * Fills the account labels from three records, the login, the credits and the experience, and from
 * the current rank. Init finds the records and has UpdateInfo run whenever one of them changes;
 * AfterShow runs it once more. Without a record the name falls back to a fixed word and the
 * credits to 0.
 */
namespace Fairground.Shooter;

/// <summary>Who the player is, how far he has come, and what he can spend.</summary>
public sealed class WindowAccountInfo : Window
{
    const string Nobody = "UNKNOWN";

    DataString? dataLogin;
    DataResource? dataCredits;

    public Label? Login { get; set; }

    /// <summary>The name of his rank.</summary>
    public Label? Level { get; set; }

    /// <summary>How far it is to the next.</summary>
    public Gauge? Expa { get; set; }

    public Image? Rank { get; set; }

    /// <summary>His rank as a number.</summary>
    public Label? Number { get; set; }

    public Label? Credits { get; set; }

    public string DataLoginId { get; set; } = CommonRecords.Login;

    [NotAuthored]
    public override string Description { get => $"[WindowAccountInfo] {Name}"; set => base.Description = value; }

    /// <summary>1234567 as 1,234,567.</summary>
    public static string GetMoneyFormat(string money, string separator)
    {
        // Works from the right, so a separator put in does not shift the places still to come. For
        // 1234567 the places are 4 and 1, giving 1234,567 and then 1,234,567; three digits or
        // fewer stay as they are.
        for (var place = money.Length - 3; place > 0; place -= 3)
            money = money.Insert(place, separator);
        return money;
    }

    protected override void Init()
    {
        base.Init();
        dataLogin = ReferenceType.Strings.GetData<DataString>(DataLoginId);
        dataCredits = ReferenceType.Resources.GetData<DataResource>("resources.credits");
        foreach (var data in new Data?[] { dataLogin, dataCredits, CommonRecords.Experience.Data })
        {
            if (data is not null)
                Listen(data.OnChangedItem, UpdateInfo);
        }
        UpdateInfo();
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        UpdateInfo();
    }

    void UpdateInfo()
    {
        Login?.Text = dataLogin?.Value ?? Nobody;
        ShowCredits(dataCredits?.Value ?? 0);
        // Without a rank, login and credits are already up to date, while the labels, gauge and
        // picture of the rank keep what they showed before.
        if (RankSystem?.Current is not { } rank)
            return;
        Level?.ShowKey(rank.Name);
        Number?.Text = $"{rank.Level}";
        Expa?.Value = rank.Expa?.Percent ?? 0;
        if (rank.IconSprite is { } picture)
            Rank?.Picture = picture;
        else
            Rank.Show(rank.Icon);
    }

    // Step by step, where the label can count.
    void ShowCredits(double credits)
    {
        if (Credits?.Get<CountingLabel>() is { } counting)
            counting.Value = credits;
        else
            Credits?.Text = credits.ToFormatNumberSimple();
    }
}
