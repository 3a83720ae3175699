/*
 * Lets the player see his id and change his name. UpdateData brings the stored values into the
 * controls, at each showing and after each change. OnTextChanged compares the input with the
 * stored name and shows the two buttons only while there is something to keep or take back.
 * Confirm stores the name; ReturnName simply calls UpdateData again.
 */
namespace Fairground.Noxhall;

/// <summary>The player's card: his id, and the name that he wants to have.</summary>
public sealed class WindowUnitStateNoxhall : Window
{
    public Label UserIDText { get; set; } = null!;

    public TextField InputField { get; set; } = null!;

    public Button ContinueButton { get; set; } = null!;

    public Button ReturnName { get; set; } = null!;

    static string StoredName => CommonRecords.Login.Data?.Value ?? "";

    public void UpdateData()
    {
        UserIDText.Text = CommonRecords.PlayerId.Data is { Value.Length: > 0 } id ? $"ID {id.Value}" : "";
        InputField.Text = StoredName;
        // Called directly too, so the buttons fit the text even if setting it raises no Changed.
        OnTextChanged(InputField.Text);
    }

    public void OnTextChanged(string text)
    {
        var isNew = text.Trim(' ').Length > 0 && text != StoredName;
        ContinueButton.Interactable = ReturnName.Interactable = isNew;
        ContinueButton.Object.Active = ReturnName.Object.Active = isNew;
    }

    public void ClearSpaces() => InputField.Text = InputField.Text.Trim(' ');

    protected override void OnStart()
    {
        base.OnStart();
        InputField.Changed.Add(OnTextChanged);
        ContinueButton.OnPress(Confirm);
        ReturnName.OnPress(UpdateData);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        UpdateData();
    }

    void Confirm()
    {
        // Trimmed before the check and the saving: "  Bob " is stored as "Bob", and an input of
        // spaces alone changes nothing.
        ClearSpaces();
        if (InputField.Text.Length == 0)
            return;
        Log.Told($"Changed name to {InputField.Text}", this);
        CommonRecords.Login.Data?.Set(InputField.Text);
        UpdateData();
    }
}
