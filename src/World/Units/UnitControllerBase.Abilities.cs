namespace Fairground.World;

// Most units can do all that there is. Those of a game with abilities say here which they have.
public abstract partial class UnitControllerBase
{
    public virtual Data? Data => null;

    public Dictionary<string, object?> Stats { get; } = [];

    [NotAuthored]
    public int MiniGameInteractionCounter { get; set; }

    public Signal<string, bool> OnAbilityAvailabilityChanged { get; } = new();

    public Signal<string, int> OnAbilityCounterChangedCallback { get; } = new();

    public virtual bool AbilityIsAvailable(string id) => AbilityIsAvailable(id, out _);

    public virtual bool AbilityIsAvailable(string id, out ReferenceAbility? ability)
    {
        ability = null;
        return true;
    }

    public virtual ReferenceAbility? GetUnlockedAbility(string id) => null;

    public virtual void SetAbilityEffect(string id, Settings settings) { }

    public virtual void RemoveAbilityEffect(string id) { }
}
