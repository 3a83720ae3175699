namespace Fairground.Engine;

/// <summary>What came with the program and lies beside it. Paths begin there.</summary>
public static class ShippedFiles
{
    public static bool HasFolder(string path) => Directory.Exists(Full(path));

    /// <summary>Null when there is no such file.</summary>
    public static byte[]? Read(string path) => File.Exists(Full(path)) ? File.ReadAllBytes(Full(path)) : null;

    static string Full(string path) => Path.Combine(AppContext.BaseDirectory, path);
}
