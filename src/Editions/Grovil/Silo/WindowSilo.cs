/*
 * Shows how long the silo fills now and what the next level adds, and sells that level. A press
 * goes through Upgrade to Silos.Buy; nothing is redrawn there, since the window waits for
 * OnLevelBought or a change of gems, and both lead to UpdateUI. UpdateUI reads the state afresh
 * from Records.Grovil.Silos, passes the next level to ShowNext and gives each rung its grade.
 * ShowSilo serves both the window and the rungs, so picture and size agree for a grade.
 */
using System.Numerics;

namespace Fairground.Grovil;

/// <summary>How long the silo fills while nobody is there, and what its next level costs.</summary>
public sealed class WindowSilo : Window
{
    /// <summary>A level opens that many ranks later.</summary>
    const int RanksAhead = 2;

    readonly Rows<ItemSilo> items = new();

    public Button? BtnUpgrade { get; set; }

    public Label? About { get; set; }

    public Label? Price { get; set; }

    /// <summary>How much longer it fills at the next level.</summary>
    public Label? Delta { get; set; }

    public Label? Status { get; set; }

    public Image? IconPrice { get; set; }

    public Image? IconMain { get; set; }

    public SceneObject? LevelsParent { get; set; }

    public int SoundUpgrade { get; set; } = -1;

    public int SoundLevelUp { get; set; } = -1;

    static DataSilos Silos => Records.Grovil.Silos;

    protected override void OnStart()
    {
        base.OnStart();
        BtnUpgrade?.OnPress(static () => Silos.NextSilo, Upgrade);
        Listen(Silos.OnLevelBought, UpdateUI);
        // The balance decides whether the button can be pressed, so a change of gems has to redraw
        // it.
        Listen(CommonRecords.Gems.Data!.OnChangedItem, UpdateUI);
        // Levels that don't enlarge the silo get no rung, so an item's index counts grades, not
        // levels. The gaps widen by 10 from rung to rung: x is 50, 200, 360, 530.
        items.Fill(UIItemType.ItemSilo, LevelsParent, Silos.Items.Cast<DataSilo>().Where(static level => level.Reference!.LevelUp));
        foreach (var (place, item) in items.Index())
            item.Rect.AnchoredPosition = new Vector2(place * (5 * place + 145) + 50, -75);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        UpdateUI();
    }

    void Upgrade(ReferenceSilo level)
    {
        // A press that carries an outdated level buys nothing, nor does the second of a double
        // click.
        if (level != Silos.NextSilo || DoubleClick.IsSecond())
            return;
        // Chosen before Buy, while NextSilo is still the level that is being paid for.
        Sounds?.Play(Silos.NextSilo is { LevelUp: true } ? SoundLevelUp : SoundUpgrade);
        Silos.Buy(Payer!);
    }

    void UpdateUI()
    {
        IconMain.ShowSilo(Silos.CurrentGrade);
        var minutes = Silos.CurrentSilo.Period;
        // Whole hours pass 1, the rest 2: 120 minutes go in as 7200 and 1, 90 minutes as 5400 and
        // 2.
        var period = (minutes * 60).GetTimeString(minutes % 60 == 0 ? 1 : 2, alwaysTwoDigits: false, spaceAfterNumber: true).Trim();
        About?.Text = string.Format("silo_text".Translate(), $"<color=#3C8A2C>{period}</color>");
        BtnUpgrade?.Object.Active = !Silos.MaxLevel;
        if (Silos.NextSilo is { } next)
            ShowNext(next, Records.Grovil.RankLevel);
        else
            (Delta!.Text, Status!.Text) = ("", "silo_maxed".Translate());
        foreach (var (grade, item) in items.Index())
            item.Initialize(grade);
    }

    void ShowNext(ReferenceSilo next, long rank)
    {
        // At level 0 the rank must be at least 3, as 0 + 2 < 3; the requirement text adds 1 to
        // name that same rank.
        var isOpen = Silos.CurrentLevel + RanksAhead < rank;
        Delta?.Text = $"+{(next.Delta * 60).GetTimeString(1, alwaysTwoDigits: false, spaceAfterNumber: true)}";
        BtnUpgrade?.Interactable = isOpen && next.Price.Check(Payer!);
        Status?.Text = isOpen
            ? "silo_readyToUpgrade".Translate()
            : string.Format("silo_levelRequirement".Translate(), Silos.CurrentLevel + RanksAhead + 1);
        Price?.Text = $"{next.Price.GetAmount(Payer!)}";
        IconPrice.Show(next.Price.Icon);
    }
}

/// <summary>A rung of the silo's ladder.</summary>
public sealed class ItemSilo : UIBase, IUIItem
{
    public Image? Icon { get; set; }

    public SceneObject? Checker { get; set; }

    public UIItemType ItemType => UIItemType.ItemSilo;

    /// <summary>Takes the grade that it stands for.</summary>
    public void Initialize(params object?[] parameters)
    {
        var grade = parameters.Get<int>();
        var isReached = Records.Grovil.Silos.CurrentGrade >= grade;
        Icon?.Tint = isReached ? Color.White : Color.Hex(0x8A7F9C, 0.55f);
        Checker?.Active = isReached;
        Icon.ShowSilo(grade);
    }

    public void DestroySelf() => Object.Destroy();
}

static class SiloImages
{
    /// <summary>The silo of that grade: each is larger than the one before.</summary>
    public static void ShowSilo(this Image? image, long grade)
    {
        image.Show($"{((ReferenceSilos)Records.Grovil.Silos.Reference!).SiloIconsPath}_{grade + 1}");
        // Grade 0 is drawn at 0.6 and grade 5 at 0.8; the float divisor keeps the fraction.
        var size = grade / 25f + 0.6f;
        image?.Transform.LocalScale = new(size, size, 1);
    }
}
