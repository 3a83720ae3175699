/*
 * Checks that the README contains the class of NewWindowTests.cs word for word, so that the
 * example shown there is one that compiles and runs.
 */
using System.Runtime.CompilerServices;

namespace Fairground.Runtime.Tests;

public sealed class ReadmeTests
{
    [Fact]
    public void Its_example_is_a_test_that_runs()
    {
        var folder = Path.GetDirectoryName(Here())!;
        var test = File.ReadAllText(Path.Combine(folder, "Ui", "NewWindowTests.cs"));
        Assert.Contains(test[test.IndexOf("public sealed class", StringComparison.Ordinal)..].Trim(),
            File.ReadAllText(Path.Combine(folder, "../../README.md")));
    }

    /// <summary>
    /// The compiler fills in the caller's source path, so the folders are found from the sources
    /// and not from the build output.
    /// </summary>
    static string Here([CallerFilePath] string path = "") => path;
}
