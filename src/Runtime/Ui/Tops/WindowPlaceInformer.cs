using System.Numerics;

namespace Fairground.Runtime;

/// <summary>Shows how the player has risen: he stays where he is, and those whom he has overtaken sink past him.</summary>
public sealed class WindowPlaceInformer : Window
{
    const int MostFillers = 30;

    /// <summary>Here the list has come to its top.</summary>
    const float Top = 0.95f;

    readonly Rows<ItemTop> items = new();
    DataTop? dataTop;
    ReferenceRewardsPlace? reward;
    Routine? rising;
    long delta;

    /// <summary>Holds the rows.</summary>
    public SceneObject? Parent { get; set; }

    public ScrollView? Scroll { get; set; }

    /// <summary>Holds the player's row while the list moves.</summary>
    public SceneObject? ItemParent { get; set; }

    /// <summary>Parts of the list in a second.</summary>
    public float MinSpeed { get; set; } = 0.05f;

    /// <summary>The same for each unit of the way that is left.</summary>
    public float LerpSpeed { get; set; } = 0.00025f;

    public Label? Caption { get; set; }

    /// <summary>Says which place he has reached.</summary>
    public Label? PlaceText { get; set; }

    public string DataRewardsId { get; set; } = "rewards.place.tournament";

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        reward = ReferenceType.RewardsPlace.GetRef<ReferenceRewardPlaceContainer>(DataRewardsId)?.Rewards;
        dataTop = parameters.Get<DataTop>();
        delta = parameters.Get<long>();
        Caption?.ShowKey(dataTop?.ReferenceId);
        PlaceText?.Text = dataTop is { Place: >= 0 } top ? (top.Place + 1).ToPlace("tournament_risen") : "";
        Draw();
        dataTop?.SaveLastPlace();
    }

    void Draw()
    {
        rising?.Stop();
        items.Clear();
        foreach (var member in dataTop?.Members.Items.OfType<DataMember>() ?? [])
            Add(member, member.IsMe ? delta : 0);
        if (items.Count > 0)
            rising = Run(Rise(items.FirstOrDefault(static item => item.DataMember is { IsMe: true })));
    }

    void Add(DataMember member, long gained) => items.Add(UIItemType.ItemTop, Parent, member, gained, reward);

    IEnumerator<Wait> Rise(ItemTop? me)
    {
        yield return Wait.Frame;
        AddFillers();
        if (me is null || Scroll is null || ItemParent is null || items.IndexOf(me) is var row && row + 1 >= items.Count)
            yield break;
        var (place, next) = (me.Object.SiblingIndex, items[row + 1].Transform);
        me.Object.SiblingIndex = items[(int)Math.Min(row + delta, items.Count - 1)].Object.SiblingIndex;
        yield return Wait.Frame;
        Scroll.Position = Vector2.Zero;
        yield return Wait.Frame;
        me.Object.SetParent(ItemParent, keepWorldPlace: false);
        me.Transform.LocalPosition = Vector3.Zero;
        while (HeightOf(me) < next.Position.Y && Scroll.Position.Y < Top)
        {
            var left = next.Position.Y - HeightOf(me);
            Scroll.Position += new Vector2(0, Time.Delta * MathF.Max(LerpSpeed * left, MinSpeed));
            if (LowestAbove(me) is { DataMember: { } member })
                me.SetPosition(member.Place + 1);
            yield return Wait.Frame;
        }
        var isAtTop = Scroll.Position.Y >= Top;
        me.UpdateInfo();
        me.Object.SetParent(Parent, keepWorldPlace: false);
        me.Object.SiblingIndex = place;
        // With his row the list is longer again: that of the first would lie above the window.
        if (isAtTop)
            Scroll.Position = Vector2.UnitY;
    }

    // Those whom he has overtaken and whom the server doesn't tell of.
    void AddFillers()
    {
        var last = items[^1].DataMember;
        for (var left = Math.Min(MostFillers, delta); left > 0 && last is not null; left--)
            Add(last = last.Next(FreeNick()), 0);
    }

    // Nobody stands in the list twice.
    string FreeNick() =>
        AIDispacther?.Nicks.Except(items.Select(static item => item.DataMember?.Nick ?? "")).RandomElement() ?? "";

    /// <summary>Whom he overtakes next.</summary>
    ItemTop? LowestAbove(ItemTop me) => items.LastOrDefault(item => item != me && HeightOf(item) > HeightOf(me));

    static float HeightOf(ItemTop item) => item.Transform.Position.Y;
}
