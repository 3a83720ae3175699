/*
 * Shows the month's gifts and lets the player claim the one that is due. AfterShow, Claim and the
 * daily notification all end in UpdateUI, which redraws the whole window from the shared record
 * CurrentDaily. The window keeps no copy of that state.
 */
using System.Numerics;

namespace Fairground.Grovil;

/// <summary>A gift for each day of the month, one after the other.</summary>
public sealed class WindowDaily : WindowGrovil
{
    /// <summary>Whole rows.</summary>
    const int FirstHalf = 15;

    readonly Rows<ItemDaily> items = new();

    /// <summary>The halves of the month.</summary>
    public List<SceneObject> ItemsParent { get; } = [];

    public Label? Month { get; set; }

    public Button? BtnClaim { get; set; }

    public Label? TextButton { get; set; }

    public int SoundGet { get; set; } = -1;

    static DataRewardCounter CurrentDaily => Records.Daily.Data!;

    static IReadOnlyList<ReferenceRewardUniversal> Gifts => CurrentDaily.Reference!.Rewards.Records;

    static bool NextDayExists => CurrentDaily.Present is not null;

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        // A closed window skips the notification, as AfterShow redraws it when it opens.
        if (message == Message.DailyNotification && Object.IsActive)
            UpdateUI();
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        UpdateUI();
    }

    public void Claim()
    {
        Sounds?.Play(SoundGet, Vector3.Zero);
        // Get may yield null, and then nothing is announced or given, but the window is still
        // redrawn.
        if (CurrentDaily.Get() is { } gift)
        {
            gift.Announce(Payer!);
            gift.Give(Payer!);
        }
        UpdateUI();
    }

    void UpdateUI()
    {
        Month?.Key = $"month_{Engine.Time.Utc.ToLocalTime().Month}";
        // Renew comes before IsDue and Number are read, so that button and list show the renewed
        // state.
        CurrentDaily.Renew();
        var canClaim = CurrentDaily.IsDue;
        BtnClaim?.Interactable = canClaim;
        TextButton?.Key = canClaim ? "daily_button_claim" : NextDayExists ? "daily_button_tomorrow" : "daily_button_nextMonth";
        var done = CurrentDaily.Number;
        // Days count from 0: day 14 still goes to the first parent, day 15 to the second, so
        // ItemsParent needs two entries.
        items.Fill(UIItemType.ItemDailyBonus, day => ItemsParent[day < FirstHalf ? 0 : 1], Gifts, (gift, day) => [gift, done, day]);
    }
}
