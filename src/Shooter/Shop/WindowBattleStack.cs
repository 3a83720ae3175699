/*
 * Draws the stack of a match as numbered rows and marks the first. StackWeaponTaken brings the
 * current stack during a battle, and all rows are then built anew. If the window is shown before
 * any such message, it takes the lasting stack from the controller instead.
 */
namespace Fairground.Shooter;

/// <summary>The weapons that the player has with him in a match, the next one first.</summary>
public sealed class WindowBattleStack : Window
{
    const float Full = 1;

    Rows<IItemStackElement>? items;

    /// <summary>Where the rows go.</summary>
    public SceneObject? Parent { get; set; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.StackWeaponTaken && ScenesManager?.InBattle == true && parameters.Get<List<StackItem>>() is { } stack)
            RefreshItems(stack);
    }

    public void RefreshItems(List<StackItem> stack)
    {
        // Also creates the rows if there are none yet, which the count in the log below relies on.
        ClearItems();
        Fill(StackController.NormaliseStack(stack), static item => item.WeaponCharge);
        Log.Info($"[WindowBattleStack] refresh elements {items!.Count}", this);
    }

    public void ClearItems() => (items ??= new()).Clear();

    protected override void OnStart()
    {
        base.OnStart();
        Show(true);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        // Null means that no stack has been drawn so far. Rows that were cleared aren't null, so a
        // stack that was used up isn't filled again here.
        if (items is null && StaticType.StackController.Instance<IStackController>() is { } stack)
            Fill(stack.NormaliseStack(), static _ => Full);
    }

    void Fill(List<StackItem> stack, Func<StackItem, float> chargeOf)
    {
        items ??= new();
        // ItemStackElement picks these out by type: the weapon, its number counted from 1, and its
        // charge.
        items.Fill(
            UIItemType.ItemStackElement, Parent, stack,
            (item, index) => [EntitiesContainer.Present?.GetWeaponByID(item.WeaponId), $"{index + 1}", chargeOf(item)]);
        // Each row switches itself off when it is set up, so the first is switched on afterwards;
        // an empty stack has none to mark.
        if (items is [var first, ..])
            first.On(true);
    }
}
