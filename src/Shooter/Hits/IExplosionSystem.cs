namespace Fairground.Shooter;

/// <summary>Lets things go off.</summary>
public interface IExplosionSystem
{
    /// <param name="parameters">
    /// Who is to blame, the number of the effect if it wasn't shown yet, and whose side he is on; the place; what was touched,
    /// if anything was; and the numbers of what explodes.
    /// </param>
    void Explosion(params object?[] parameters);
}
