namespace Fairground.Harness;

/// <summary>Where the project is checked out: tests run in a folder somewhere below.</summary>
static class ProjectFolder
{
    public static string Path { get; } = Find();

    static string Find()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (folder.Parent is { } parent && !File.Exists(System.IO.Path.Combine(folder.FullName, "Fairground.slnx")))
            folder = parent;
        return folder.FullName;
    }
}
