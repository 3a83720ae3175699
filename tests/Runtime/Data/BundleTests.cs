/*
 * Tests how AssetBundlesLoader gets a bundle, checks it against its SHA-256 and serves its
 * contents by name. Pack builds a zip in memory, Load puts a loader into a running game with a
 * Fetch that answers from the server field, and fetched records each address asked for. A manifest
 * inside the zip maps asset and scene names either to templates declared here or to files in the
 * zip. The TemporaryCache lives as long as one test, so a restart within a test still finds what
 * was stored before.
 */
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;

namespace Fairground.Runtime.Tests;

public sealed class BundleTests : IDisposable
{
    /// <summary>
    /// The manifest refers to this by its template path, so the zip carries only a name and the
    /// object comes from the program.
    /// </summary>
    [Template("BundleTests/Zombie")]
    static SceneObject Zombie() => [];

    [Template("BundleTests/Harbour")]
    static SceneObject Harbour() => [];

    readonly TestGame game = new();
    readonly TemporaryCache cache = new();
    readonly List<string> fetched = [];
    /// <summary>
    /// What Fetch answers with; while it is null, each fetch fails with "No such file.". Set it
    /// before calling Load.
    /// </summary>
    byte[]? server;

    public void Dispose()
    {
        game.Dispose();
        cache.Dispose();
    }

    static byte[] Pack(params (string Name, string Text)[] files)
    {
        var archive = new MemoryStream();
        // A ZipArchive writes its directory when it is disposed, so this block must end before the
        // bytes are taken. ToArray still works on the MemoryStream that the archive has closed by
        // then.
        using (var zip = new ZipArchive(archive, ZipArchiveMode.Create))
        {
            foreach (var (name, text) in files)
            {
                using var entry = zip.CreateEntry(name).Open();
                entry.Write(Encoding.UTF8.GetBytes(text));
            }
        }
        return archive.ToArray();
    }

    /// <summary>
    /// Holds one asset of each kind: a template, a picture, a JSON table, and one whose path leads
    /// out of the bundle. The zip does have an entry "../secret.json", so the null that the test
    /// gets for it comes from refusing the path, not from a missing file.
    /// </summary>
    static readonly byte[] good = Pack(
        ("manifest.json", """
            {
              "assets": {
                "assets/orvel/_assetbundles/units/zombie": "BundleTests/Zombie",
                "assets/orvel/_assetbundles/units/face": "face.svg",
                "assets/orvel/_assetbundles/units/numbers": "numbers.json",
                "assets/orvel/_assetbundles/units/secret": "../secret.json"
              },
              "scenes": { "Assets/Orvel/_Scenes/Harbour.scene": "BundleTests/Harbour" }
            }
            """),
        ("face.svg", "<svg viewBox=\"0 0 20 30\"/>"),
        ("numbers.json", "{\"speed\": 2.5}"),
        ("../secret.json", "{}"));

    /// <summary>
    /// The hash is the one the loader shall insist on, not one computed from server, so a test can
    /// make the two disagree.
    /// </summary>
    AssetBundlesLoader Load(string hash, AssetBundleType type = AssetBundleType.Units)
    {
        var loader = new AssetBundlesLoader
        {
            Fetch = (address, progress) =>
            {
                fetched.Add(address);
                progress(0.5f);
                return server is null
                    ? Task.FromException<byte[]>(new HttpRequestException("No such file."))
                    : Task.FromResult(server);
            },
            Url = "https://example.org/bundles",
            BundleVersion = 12,
            Bundles = { new() { Type = type, Path = "units", AdditionalPath = "units/", Sha256 = hash } },
        };
        game.Add(new SceneObject("bundles") { new UIMain { PathToLoading = "" }, new DevelopmentInfo(), loader });
        // Fetching, checking and opening are spread over frames; the loader is not ready for Get
        // before these have run.
        game.Frames(5);
        return loader;
    }

    [Fact]
    public void A_bundle_is_fetched_once_and_names_what_the_program_has()
    {
        server = good;
        var hash = Convert.ToHexString(SHA256.HashData(good));
        var loader = Load(hash);
        // The address is put together from Url, BundleVersion, the platform and Path.
        Assert.Equal([$"https://example.org/bundles/12/{Platform.Kind}/units"], fetched);
        Assert.Equal("Zombie", loader.Get<SceneObject>(AssetBundleType.Units, "Zombie")!.Name);
        // The same asset can be asked for as a whole object or as one of its components.
        Assert.NotNull(loader.Get<Transform>(AssetBundleType.Units, "Zombie"));
        // The height comes from the viewBox "0 0 20 30" of the packed picture.
        Assert.Equal(30, loader.Get<Picture>(AssetBundleType.Units, "face")!.Size.Y);
        Assert.Equal(2.5, loader.Get<Dictionary<string, object?>>(AssetBundleType.Units, "numbers")!["speed"]);
        Assert.Null(loader.Get<Dictionary<string, object?>>(AssetBundleType.Units, "secret"));
        Assert.Single(loader.GetAll<SceneObject>(AssetBundleType.Units)!);

        loader.LoadSceneFullPath(AssetBundleType.Units, "Assets/Orvel/_Scenes/Harbour.scene");
        game.Frames(1);
        Assert.Equal("BundleTests/Harbour", Scenes.Main.Path);

        // The second game asks for the same hash and must be served from the cache: fetched still
        // holds one address at the end.
        game.Restart();
        Assert.NotNull(Load(hash).Get<SceneObject>(AssetBundleType.Units, "Zombie"));
        Assert.Single(fetched);
    }

    [Fact]
    public void A_map_of_a_bundle_is_named_as_it_was_asked_for()
    {
        const string harbour = "Assets/Orvel/_Scenes/Harbour.scene";
        server = good;
        // The loader's object must outlive the change of scene, or the second request in the loop
        // would find no bundle.
        Load(Convert.ToHexString(SHA256.HashData(good)), AssetBundleType.Scenes).Object.SurviveSceneChanges();
        game.Add(new SceneObject("maps") { new ScenesFromBundles() });
        game.Frames(1);
        // An empty path also ends at the harbour, the one scene in the manifest. Both times the
        // scene manager reports the name from the manifest, while the scene itself has the
        // template's path.
        foreach (var path in (string[])["", harbour])
        {
            StaticType.UI.Reaction(Message.LoadLevelRequest, path);
            game.Seconds(0.2);
            Assert.Equal(("BundleTests/Harbour", harbour), (Scenes.Main.Path, BehaviourBase.ScenesManager!.Current!.Path));
        }
    }

    [Theory]
    [InlineData("other", "It isn't the authored one.")]
    [InlineData("rubbish", "can't be opened")]
    [InlineData("nothing", "No such file.")]
    public void What_is_not_the_authored_bundle_stays_closed(string answer, string fault)
    {
        // Three ways to fail: a proper zip whose hash is not the wanted one, bytes that match
        // their hash but are no zip, and a fetch that throws.
        server = answer switch
        {
            "other" => good,
            "rubbish" => [1, 2, 3],
            _ => null,
        };
        game.Expect(fault);
        game.Expect("Bundles data 'Units' is not loaded yet!");
        var loader = Load(Convert.ToHexString(SHA256.HashData(answer == "rubbish" ? server! : [])));
        Assert.Null(loader.Get<SceneObject>(AssetBundleType.Units, "Zombie"));
        // Progress reaches its end after a failure too, so whoever waits for 1 is not held up.
        Assert.Equal(1, loader.SummaryProgress);
    }

    /// <summary>
    /// The task is looked at without awaiting it, so the refusal has to come from the address
    /// alone, before any request could have been answered.
    /// </summary>
    [Theory]
    [InlineData("http://example.org/units")]
    [InlineData("file:///etc/passwd")]
    public void Files_come_over_https_only(string address) => Assert.True(WebFile.Fetch(address, _ => { }).IsFaulted);
}
