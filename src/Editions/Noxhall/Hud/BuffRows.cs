/*
 * Shows the abilities at work on the player's unit as items below this object. Reaction starts a
 * buff on AbilityBegin and ends it on AbilityEnd, and OnUpdate steps the known buffs every frame.
 * Each buff and its item are made at the first use of a key and kept in buffs for the next.
 */
namespace Fairground.Noxhall;

/// <summary>Shows what works on the player's unit just now, each thing for as long as it does.</summary>
public sealed class BuffRows : UIBase, ISubscriber
{
    const string Prefix = "settings.";

    readonly Dictionary<string, AbilityBuff> buffs = [];

    [NotAuthored]
    public string Description { get => $"[BuffRows] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        // The check on the prefix also makes the cut in BuffOf valid: it takes what follows
        // "settings." as the ability's name.
        if (parameters.Str() is not { } type || !type.StartsWith(Prefix, StringComparison.Ordinal))
            return;
        if (message == Message.AbilityBegin)
            BuffOf(type)?.Begin();
        else if (message == Message.AbilityEnd && buffs.TryGetValue(type, out var ended))
            ended.End();
    }

    protected override void OnStart() => this.Hear(StaticType.UI);

    protected override void OnUpdate()
    {
        foreach (var buff in buffs.Values)
            buff.Step(Time.Delta);
    }

    AbilityBuff? BuffOf(string type)
    {
        if (buffs.TryGetValue(type, out var known))
            return known;
        // Without a current unit team 0 is asked. The team counts just at the first use, as later
        // calls find the buff by its key.
        var id = AbilityTable.IdOf(GameManager?.Current?.Team ?? 0, type[Prefix.Length..]);
        if (ReferenceType.Abilities.GetRef<ReferenceAbility>(id) is not { } ability)
            return null;
        var buff = new AbilityBuff(ability);
        buffs.Add(type, buff);
        // The item is made before the buff is returned and begun, so it can be listening when
        // Begin raises OnActivate.
        UIItemType.ItemBuffInfo.Create(Object, buff);
        return buff;
    }
}
