namespace Fairground.World;

/// <summary>Somebody who is another one for as long as a bonus lasts: faster, or with a longer reach.</summary>
public interface IBonusActor
{
    /// <param name="parameters">What the bonus brings, such as a speed.</param>
    void BeginBonus(string type, params object?[] parameters);

    /// <param name="parameters">What was there before.</param>
    void EndBonus(string type, params object?[] parameters);
}
