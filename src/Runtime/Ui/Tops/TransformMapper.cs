using System.Numerics;

namespace Fairground.Runtime;

/// <summary>A leaderboard within a window. It asks the player to take part, and then lists those around him.</summary>
public sealed class TransformMapper
{
    /// <summary>So many rows below the player's own are brought into view.</summary>
    const int RowsBelow = 5;

    readonly Rows<ItemTop> items = new();
    ReferenceRewardsPlace? rewards;
    ItemTop? myItem;
    bool isConnected;

    public string RefId { get; set; } = "tops.earnings";

    /// <summary>Holds the rows.</summary>
    public SceneObject? Parent { get; set; }

    /// <summary>There until the player takes part.</summary>
    public SceneObject? EnterTab { get; set; }

    /// <summary>There from then on.</summary>
    public SceneObject? TopTab { get; set; }

    public Button? Button { get; set; }

    /// <summary>There while nobody is listed.</summary>
    public SceneObject? Loading { get; set; }

    public ScrollView? Scroll { get; set; }

    /// <summary>Chooses this leaderboard among several.</summary>
    public Toggle? Toggle { get; set; }

    public UIItemType ItemType { get; set; } = UIItemType.ItemTop;

    /// <summary>The player's own name for himself.</summary>
    public string DataUserNameStringId { get; set; } = CommonRecords.Login;

    public DataTop? DataTop { get; private set; }

    /// <summary>Whenever its window opens.</summary>
    public void Init()
    {
        DataTop = ReferenceType.Tops.GetNamed<DataTop>(RefId);
        rewards = DataTop?.Reference?.Rewards;
        if (!isConnected)
        {
            Button?.Clicked.Add(OnClick);
            Toggle?.Changed.Add(ScrollToMe);
        }
        isConnected = true;
        Update();
    }

    public void Update()
    {
        if (DataTop is not { } top)
            return;
        EnterTab?.Active = !top.Entered;
        TopTab?.Active = top.Entered;
        OnChangeTops();
        if (!top.Entered)
            return;
        // The server's answer is still on its way.
        if (items.Count == 0)
        {
            top.OnChangedItem.Remove(OnChangeTops);
            top.OnChangedItem.Add(OnChangeTops);
        }
        top.SaveLastPlace();
    }

    public void OnClick()
    {
        DataTop?.Enter();
        StaticType.UI.Reaction(Message.TournamentEnter);
        Update();
    }

    /// <summary>Lists the members anew. The record also changes for other reasons: it is watched until there are some.</summary>
    public void OnChangeTops()
    {
        Log.Info("!!!OnChangeTops ".FormatString("color:yellow"));
        if (DataTop is not { } top)
            return;
        if (top.Entered && Parent.IsAlive())
            Draw(top.Members);
        if (items.Count > 0 || !Parent.IsAlive())
            top.OnChangedItem.Remove(OnChangeTops);
        Loading?.Active = items.Count == 0;
    }

    void Draw(DataMembers members)
    {
        items.Clear();
        myItem = null;
        Log.Info("!!!OnChangeTops ".FormatString("color:orange") + $"{items.Count}/{members.Items.Count}");
        BehaviourBase.Coroutines?.StartStaticCoroutine(items, AddAll([.. members.Items.OfType<DataMember>()]));
    }

    IEnumerator<Wait> AddAll(DataMember[] members)
    {
        foreach (var (index, member) in members.Index())
        {
            if (index >= TableRows.AtOnce && index % TableRows.InEachFrame == 0)
                yield return Wait.Frame;
            if (!Parent.IsAlive())
                yield break;
            Add(member);
        }
        ScrollToMe(true);
    }

    void Add(DataMember member)
    {
        if (member.IsMe)
            member.Nick = ReferenceType.Strings.GetData<DataString>(DataUserNameStringId)?.Value ?? member.Nick;
        var item = items.Add(ItemType, Parent, member, rewards);
        if (member.IsMe)
            myItem = item;
    }

    // The rows have their places with the next frame.
    void ScrollToMe(bool isShown)
    {
        if (isShown && myItem is not null && Scroll is not null)
            BehaviourBase.Coroutines?.StartStaticCoroutine(this, ScrollLater(Scroll, HeightOf(items.IndexOf(myItem))));
    }

    float HeightOf(int row)
    {
        var last = Math.Max(0, row + RowsBelow);
        if (last <= RowsBelow)
            return 1;
        return last < items.Count - RowsBelow ? 1 - last / (float)items.Count : 0;
    }

    static IEnumerator<Wait> ScrollLater(ScrollView scroll, float height)
    {
        yield return Wait.Frame;
        if (scroll.IsAlive())
            scroll.Position = new Vector2(0, height);
    }
}
