/*
 * Points an environment variable of the whole process at a fresh folder until Dispose.
 */
namespace Fairground.Harness;

/// <summary>A cache folder that is empty at first and gone afterwards.</summary>
public sealed class TemporaryCache : IDisposable
{
    const string Variable = "FAIRGROUND_CACHE";
    /// <summary>
    /// Initializers run before the constructor's body, so this still reads the old value; null
    /// makes Dispose remove the variable.
    /// </summary>
    readonly string? former = Environment.GetEnvironmentVariable(Variable);

    public TemporaryCache() => Environment.SetEnvironmentVariable(Variable, Folder);

    public string Folder { get; } = Directory.CreateTempSubdirectory("fairground").FullName;

    public void Dispose()
    {
        Environment.SetEnvironmentVariable(Variable, former);
        Directory.Delete(Folder, recursive: true);
    }
}
