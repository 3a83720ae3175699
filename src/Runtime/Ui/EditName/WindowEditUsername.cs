/*
 * Builds the card for changing the login name and runs it. Each showing fills the field with the
 * stored name, and each edit decides whether the button may be pressed. Confirming stores the
 * trimmed text and requests the page to return to, while cancelling only requests that page.
 */
using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>The player gives himself another name, and goes on where he was.</summary>
public sealed class WindowEditUsername : Window
{
    Page forcedReturnPage;

    public TextField? InputField { get; set; }

    public Button? ContinueButton { get; set; }

    /// <summary>For whoever comes without a page of his own.</summary>
    public Page ReturnToPage { get; set; } = Page.Career;

    public ReferenceGetter DataLoginString { get; set; } = CommonRecords.Login;

    /// <summary>
    /// Off for an empty name or the present one: with the login "Ann", typing " Ann " is trimmed
    /// and stays off, while "Anna" turns it on.
    /// </summary>
    public void OnTextChanged() => ContinueButton?.Interactable = NewName is { Length: > 0 } name && name != Login?.Value;

    public void ContinueButtonClick()
    {
        Log.Told($"Changed name to {NewName}");
        Login?.Set(NewName);
        StaticType.UI.Reaction(Message.RequestPage, BackTo);
    }

    public void OnExitButton() => StaticType.UI.Reaction(Message.RequestPage, BackTo);

    [Template("UI/Parts/Common/EditUserName")]
    static SceneObject Card()
    {
        var card = Widgets.Card(760, 0,
            Title("edit_name_title"),
            Field("edit_name_hint", limit: 20).As(out TextField field),
            MainButton("edit_name_ok").Named("continue").As(out Button next)
                .Runs<WindowEditUsername>(static window => window.ContinueButtonClick()),
            Button("edit_name_cancel").Named("cancel").Runs<WindowEditUsername>(static window => window.OnExitButton()));
        field.Changed.Runs<WindowEditUsername>(static (window, _) => window.OnTextChanged());
        // Goes through the button, so that submitting and pressing share ContinueButtonClick.
        field.Submitted.Runs<WindowEditUsername>(static (window, _) => window.ContinueButton?.Click());
        return new() { new WindowEditUsername { Pages = { Page.EditUserName }, InputField = field, ContinueButton = next }, card };
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        forcedReturnPage = parameters.Get<Page>(1);
        InputField?.Text = Login?.Value ?? "";
        // Judges the text just filled in, so that the button starts switched off for an unchanged
        // name.
        OnTextChanged();
        Run(FocusField());
    }

    // The card from which he comes may lie over the field for a moment, and keep all keys from it.
    IEnumerator<Wait> FocusField()
    {
        if (InputField is not { } field)
            yield break;
        yield return Wait.Until(() => field.IsInReach());
        field.Focus();
    }

    DataString? Login => DataLoginString.GetData<DataString>();

    string NewName => InputField?.Text.Trim() ?? "";

    /// <summary>
    /// A page given at the opening wins; Page.None leaves the choice to ReturnToPage.
    /// </summary>
    Page BackTo => forcedReturnPage != Page.None ? forcedReturnPage : ReturnToPage;
}
