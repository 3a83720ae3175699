namespace Fairground.Runtime;

/// <summary>Somebody who lies on the ground and can be carried off to a cage.</summary>
public interface IMoveToCage
{
    IInteractiveProcessor? InteractiveProcessor { get; }

    /// <summary>How often he was struck on the way.</summary>
    int CageDamageCounter { get; set; }

    /// <summary>What each of these blows takes of his life.</summary>
    float CageDamageDamage { get; set; }

    void Init();
}
