/*
 * Puts a purchase or sale to the player and sends his answer back under the same message,
 * ItemShopOperation. The first bool tells them apart: false is a question and opens the window
 * through Ask, true is an answer and is ignored here. The entity and operation are held from Ask
 * until Answer.
 */
namespace Fairground.Shooter;

/// <summary>Asks before something is bought or sold. It opens over whatever page is there.</summary>
public sealed class WindowApplyOperation : Window
{
    IShopEntity? entity;

    public Label? CaptionTitle { get; set; }

    public Label? CaptionText { get; set; }

    public ItemOperationType OperationType { get; set; } = ItemOperationType.Unlock;

    [NotAuthored]
    public override string Description { get => $"[WindowApplyExit] {Name}"; set => base.Description = value; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.ItemShopOperation && !parameters.Get<bool>())
            Ask(parameters);
        else if (message == Message.ItemShopOperationAply)
            Answer(true);
        else if (message == Message.ItemShopOperationCancel)
            Answer(false);
    }

    public override void Show(bool show, params object?[] parameters)
    {
        base.Show(show, parameters);
        Object.MoveToFront();
    }

    void Ask(object?[] parameters)
    {
        CaptionTitle?.ShowKey(parameters.Str());
        CaptionText?.Text = parameters.Get<string>(1) ?? "";
        (OperationType, entity) = (parameters.Get<ItemOperationType>(), parameters.Get<IShopEntity>());
        Log.Info($"[WindowApplyOperation] new request come to {entity?.Name} with operation {OperationType}", this);
        Show(true);
    }

    // Each question has one answer, however often its button is pressed.
    void Answer(bool isApplied)
    {
        // The entity is taken out before the event is sent, so a second press, or one that comes
        // while listeners still work, finds null and merely closes the window.
        var asked = entity;
        entity = null;
        if (asked is not null)
            Event(Message.ItemShopOperation, true, asked, OperationType, isApplied);
        Show(false);
    }
}
