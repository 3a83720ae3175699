/*
 * Watches for damage to the player's files and opens a card about it once the profile is loaded.
 * OnUpdate does the check, and Words picks the text by the kind of damage, naming the affected
 * things if only parts are lost. Close makes PlayerFiles forget the damage, as a hidden card would
 * open again while any is reported.
 */
namespace Fairground.Runtime;

/// <summary>Tells the player what damage to his files has cost him: once, as soon as the game has looked at all of them.</summary>
public sealed class DamageNotice : BehaviourBase
{
    public SceneObject? Card { get; set; }

    public Label? Text { get; set; }

    public void Close()
    {
        PlayerFiles.ForgetDamage();
        Card?.Active = false;
    }

    protected override void OnWake() => Card?.Active = false;

    protected override void OnUpdate()
    {
        // The pattern on Card stops here both without a card and with one already open.
        if (PlayerFiles.Damage == FilesDamage.None || Card is not { Active: false } || Profile is not { IsLoaded: true })
            return;
        Text?.Says(static () => Words);
        Card.Active = true;
    }

    static string Words => PlayerFiles.Damage switch
    {
        FilesDamage.Moments => "damage_moments".Translate(),
        FilesDamage.Everything => "damage_everything".Translate(),
        _ => string.Format("damage_parts".Translate(), string.Join(", ", Parts)),
    };

    /// <summary>
    /// Files that share a word name it once: "units" and "weapons" together give one
    /// "damage_things". Sorting goes by key, before translation.
    /// </summary>
    static IEnumerable<string> Parts => PlayerFiles.Lost.Select(WordOf).Distinct().Order().Select(static word => word.Translate());

    static string WordOf(string file) => Path.GetFileNameWithoutExtension(file) switch
    {
        "resources" => "damage_balances",
        "units" or "weapons" or "colors" or "plants" or "lootboxes" => "damage_things",
        _ => "damage_progress",
    };
}
