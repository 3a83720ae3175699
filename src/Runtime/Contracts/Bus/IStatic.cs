namespace Fairground.Runtime;

/// <summary>A service: others find it by its key, see <see cref="StaticContainer"/>.</summary>
public interface IStatic
{
    /// <summary>An empty service counts as absent.</summary>
    bool IsEmpty { get; }

    StaticType StaticType { get; }

    void SaveInstance();

    void DeleteInstance();
}
