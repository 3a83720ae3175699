namespace Fairground.Engine;

/// <summary>Shows one of several options and, when clicked, a list of all of them to choose from.</summary>
[UpdateOrder(-1)] // The back key closes the open list, and not the window that it belongs to.
public sealed class Dropdown : Control, IClick
{
    readonly List<SceneObject> rows = [];
    SceneObject? backdrop;
    int value;

    /// <summary>Keys of the game's languages, or texts that are the same in all of them.</summary>
    public List<string> Options { get; } = [];

    /// <summary>The number of the chosen option, from 0.</summary>
    public int Value
    {
        get => Math.Clamp(value, 0, Math.Max(0, Options.Count - 1));
        set
        {
            var before = this.value;
            this.value = value;
            if (!IsReporting)
                return;
            this.value = Value;
            ShowChosen();
            if (this.value != before)
                Changed.Raise(this, this.value);
        }
    }

    public SceneEvent<int> Changed { get; } = new();

    /// <summary>The player has picked an option, be it the one that was shown already.</summary>
    public SceneEvent<int> Picked { get; } = new();

    /// <summary>Shows the chosen option.</summary>
    public Label? Caption { get; set; }

    /// <summary>Comes up with the options. Inactive until then, and on a canvas above all others.</summary>
    public SceneObject? List { get; set; }

    /// <summary>Inactive in the list, where its copies become the options: a button with a label on it or below it.</summary>
    public SceneObject? Row { get; set; }

    public bool IsOpen => List is { Active: true };

    protected override void OnWake() => value = Value;

    protected override void OnStart() => Refresh();

    protected internal override void OnUpdate()
    {
        if (!IsOpen || !Input.WentDown(Key.Escape))
            return;
        Input.Take(Key.Escape);
        Close();
    }

    protected override void OnDisable() => Close();

    /// <summary>To be called after the options have changed. Where the chosen one is gone, the last one takes its place.</summary>
    public void Refresh() => Value = value;

    public void Open()
    {
        if (IsOpen || List is null || Row is null || GetAbove<Canvas>()?.Root is not { } canvas)
            return;
        for (var i = 0; i < Options.Count; i++)
            AddRow(i);
        backdrop = Backdrop(canvas);
        List.Active = true;
    }

    public void Close()
    {
        if (List is not null)
            List.Active = false;
        backdrop?.Destroy();
        backdrop = null;
        foreach (var row in rows)
            row.Destroy();
        rows.Clear();
    }

    void IClick.OnClick(PointerEvent pointer)
    {
        if (Interactable)
            Open();
    }

    void ShowChosen()
    {
        if (Options.Count > 0)
            Caption?.Key = Options[value];
        else
            Caption?.Text = "";
    }

    void AddRow(int option)
    {
        var row = Row!.Copy(Row!.Parent);
        row.Active = true;
        if (row.GetBelow<Label>(alsoInactive: true) is { } label)
            label.Key = Options[option];
        row.Get<Button>()?.Clicked.Add(() => Choose(option));
        rows.Add(row);
    }

    void Choose(int option)
    {
        Close();
        Value = option;
        Picked.Raise(this, option);
    }

    // Everything else waits while the list is open: a click beside it only closes it.
    SceneObject Backdrop(Canvas canvas)
    {
        var button = new Button();
        button.Clicked.Add(Close);
        var area = new RectTransform();
        area.Stretch();
        var behind = new SceneObject("Backdrop") { area, button, new Canvas { Order = List!.Get<Canvas>()?.Order } };
        canvas.Object.Add(behind);
        // Of equal canvases the first one lies at the back.
        behind.MoveToBack();
        return behind;
    }
}
