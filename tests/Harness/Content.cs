using System.Reflection;
using Fairground.Engine;
using Fairground.Runtime;

namespace Fairground.Harness;

/// <summary>
/// Opens everything that a game can load, without a window, and lists all that is missing or broken at once. Each
/// file of this class looks at one kind of content.
/// </summary>
public sealed class Content(Edition edition)
{
    /// <summary>It speaks English to everybody.</summary>
    const string DevelopersConsole = "SystemInstantiator/Console";

    const int PictureWidth = 64;

    readonly List<string> faults = [];

    readonly Dictionary<Picture, string> pictures = [];

    readonly Dictionary<SoundClip, string> sounds = [];

    /// <summary>The page of each, by the path of its template.</summary>
    readonly Dictionary<string, Page> ownWindows = [], sharedWindows = [];

    readonly HashSet<object> searched = new(ReferenceEqualityComparer.Instance);

    /// <summary>Empty when the game is whole: one test for each game asserts it.</summary>
    public static IReadOnlyList<string> FaultsOf(Edition edition)
    {
        using var game = new TestGame();
        edition.Begin();
        var content = new Content(edition);
        if (Resources.Load<SceneObject>(edition.FirstScene) is null)
            content.Report(edition.Name, $"there is no first scene '{edition.FirstScene}'");
        foreach (var (path, thing, isOwn) in Resources.Everything())
        {
            content.Open(path, thing);
            if (thing is SceneObject template && template.Get<Runtime.Window>() is { Pages.Count: > 0 } window)
                (isOwn ? content.ownWindows : content.sharedWindows)[path] = window.Pages[0];
        }
        content.CompareWindows();
        content.CompareLanguages();
        content.OpenTables();
        content.DrawPictures();
        content.ListenToSounds();
        content.faults.AddRange(game.TakeFaults());
        return content.faults;
    }

    void Report(string where, string what) => faults.Add($"{where}: {what}");

    /// <summary>Two windows may well share a page, but a game that has made its own rarely wants the shared one too.</summary>
    void CompareWindows()
    {
        foreach (var (path, page) in sharedWindows)
        {
            var rival = ownWindows.FirstOrDefault(own => own.Value == page).Key;
            if (rival is not null && !ownWindows.ContainsKey(path))
                Report(path, $"'{rival}' shows page {page} too. Name the path of the shared window in LeftOut");
        }
    }

    /// <summary>One text that isn't translated keeps its language from being offered.</summary>
    void CompareLanguages()
    {
        var texts = Scenes.First<Localization>()?.Items ?? [];
        var languages = texts.SelectMany(static text => text.LocalizedValues.Keys).Distinct().ToList();
        foreach (var text in texts)
        {
            foreach (var language in languages.Where(language => !text.LocalizedValues.ContainsKey(language)))
                Report(text.Key, $"there is no text in {language}");
        }
    }

    void Open(string path, object? thing)
    {
        switch (thing)
        {
            case null:
                Report(path, "nothing was made");
                break;
            case SceneObject template:
                // Calls that hold parts of the template are told only when it is copied.
                template.CopyLoose();
                OpenTree(path, template);
                break;
            case Picture picture:
                Open(path, picture);
                break;
            case SoundClip sound:
                Open(path, sound);
                break;
        }
    }

    void OpenTree(string path, SceneObject thing)
    {
        foreach (var component in thing.Components)
            Open($"{path} ({thing}: {component.GetType().Name})", component);
        foreach (var child in thing.Children)
            OpenTree(path, child);
    }

    void Open(string where, Component component)
    {
        switch (component)
        {
            case Image image:
                Open(where, image.Picture);
                Open(where, image.OverridePicture);
                break;
            case SoundSource { Clip: { } sound }:
                Open(where, sound);
                break;
            case Sounds library:
                foreach (var record in library.Records)
                    Open(where, record.Clip);
                break;
            case Label { Key.Length: > 0 } label:
                OpenText(where, label.Key);
                break;
            case Animator animator:
                Open(where, animator);
                break;
            case SoundSettingsSimple { Selectors: var occasions }:
                occasions.ForEach(occasion => OpenSounds(where, occasion));
                break;
            case MusicController { Settings: var tunes }:
                tunes.ForEach(tune => OpenSounds(where, tune));
                break;
        }
        OpenSounds(where, component);
    }

    void Open(string where, Animator animator)
    {
        foreach (var part in animator.MissingParts)
            Report(where, $"there is no part '{part}' to move");
    }

    /// <summary>A text's name in the game's languages. One that is blank only keeps the place of a text that comes later.</summary>
    void OpenText(string where, string key)
    {
        var isForPlayers = !where.StartsWith(DevelopersConsole, StringComparison.Ordinal);
        if (isForPlayers && !string.IsNullOrWhiteSpace(key) && Scenes.First<Localization>()?.LocalizedItems.ContainsKey(key) != true)
            Report(where, $"there is no text '{key}'");
    }

    // Pictures and sounds. They take long: each is made once, all of them side by side.

    void Open(string where, Picture? picture)
    {
        if (picture is not null)
            pictures.TryAdd(picture, where);
    }

    void Open(string where, SoundClip? sound)
    {
        if (sound is not null)
            sounds.TryAdd(sound, where);
    }

    /// <summary>Components name sounds by numbers of the library, in members that are called after them.</summary>
    void OpenSounds(string where, object thing)
    {
        foreach (var member in thing.GetType().GetProperties().Where(member => member.Name.Contains("Sound")))
        {
            var numbers = member.GetValue(thing) switch
            {
                int number => [number],
                IEnumerable<int> several => several,
                _ => [],
            };
            foreach (var number in numbers.Where(number => number >= 0 && BehaviourBase.Sounds?.GetClip(number) is null))
                Report(where, $"there is no sound '{number}' in the library for {member.Name}");
        }
    }

    void ListenToSounds()
    {
        var heard = sounds.AsParallel().AsOrdered().SelectMany(entry => SoundFaults.Of(entry.Key).Select(fault => (entry, fault)));
        foreach (var ((sound, where), fault) in heard.ToList())
            Report(where, $"the sound '{sound}' {fault}");
    }

    void DrawPictures()
    {
        var unreadable = pictures.AsParallel().AsOrdered().Select(entry =>
        {
            PictureDrawing.Draw(new PictureCopy(entry.Key, PictureWidth), out var fault);
            return (Where: entry.Value, Picture: entry.Key, Fault: fault);
        });
        foreach (var (where, picture, fault) in unreadable.Where(drawn => drawn.Fault is not null).ToList())
            Report(where, $"the picture '{picture}' can't be read: {fault}");
    }

    // What the design tables name: pictures, templates and other records.

    void OpenTables()
    {
        var tables = CommonRecords.Complete(edition.Tables);
        foreach (var table in tables)
        {
            foreach (var record in table.Items)
            {
                var where = $"{table.GetType().Name} '{record.Id}'";
                Open(where, record);
                foreach (var name in NamesIn(record).Distinct())
                    OpenRecord(tables, where, name.Type, name.Id);
            }
        }
        foreach (var (place, name) in OwnRecords())
            OpenRecord(tables, place, name.Type, name.Id);
    }

    void OpenRecord(List<ReferenceCollection> tables, string where, ReferenceType type, string id)
    {
        if (id.Length > 0 && !tables.Exists(table => table.Type == type && table.ItemsDict.ContainsKey(id)))
            Report(where, $"there is no design record '{id}' among its {type}");
    }

    /// <summary>What a record is paid with, waits for or watches, also in the records that belong to it.</summary>
    IEnumerable<(ReferenceType Type, string Id)> NamesIn(object? thing) => thing switch
    {
        // Records may know each other in a circle.
        null => [],
        _ when !searched.Add(thing) => [],
        ReferenceGetter getter => [(getter.ReferenceType, getter.ReferenceId)],
        RequirementTimeResource timer => [(ReferenceType.Resources, timer.TimeResource)],
        ReferenceCollection table => table.Items.SelectMany(NamesIn),
        ReferenceBase or Requirement => thing.GetType().GetProperties().Where(IsAuthored).SelectMany(part => NamesIn(part.GetValue(thing))),
        IReadOnlyList<object> several => several.SelectMany(NamesIn),
        _ => [],
    };

    // A record knows its own table too, which is no part of it.
    static bool IsAuthored(PropertyInfo part) => part.DeclaringType != typeof(ReferenceBase)
        && (part.SetMethod is not null || part.PropertyType.IsAssignableTo(typeof(ReferenceCollection)));

    /// <summary>The names in the game's own lists.</summary>
    IEnumerable<(string Place, Record Name)> OwnRecords() =>
        from list in edition.GetType().Assembly.GetTypes()
        where list.Namespace == edition.GetType().Namespace && !list.ContainsGenericParameters
        from field in list.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
        where field.FieldType.IsAssignableTo(typeof(Record))
        select ($"{list.Name}.{field.Name}", (Record)field.GetValue(null)!);

    void Open(string where, IReference record)
    {
        if (record is ReferenceIcon { Icon.Length: > 0 } shown)
            OpenNamed<Picture>(where, shown.Icon);
        if (record is Reference { TemplatePath.Length: > 0 } built)
            OpenNamed<SceneObject>(where, built.TemplatePath);
        if (record is ReferencePurchase or ReferenceQuest or ReferenceActionBase)
            OpenWords(where, (ReferenceName)record);
        // A bonus is called after its grade.
        var name = $"{record.Id}.name";
        if (record is ReferenceName { Name.Length: 0 } and not ReferencePermanentBonus
            && Scenes.First<Localization>()?.LocalizedItems.ContainsKey(name) == true)
            Report(where, $"there is a text '{name}', but the record has no name");
    }

    /// <summary>Whoever sells, offers or asks for something says what it is. A plain amount speaks for itself.</summary>
    void OpenWords(string where, ReferenceName record)
    {
        if (record.Name.Length > 0)
            OpenText(where, record.Name);
        else if (record is not ReferenceActionBase { Reward.Amount: > 0 })
            OpenText(where, $"{record.Id}.text");
    }

    void OpenNamed<T>(string where, string path) where T : class
    {
        if (Resources.Load<T>(path) is null)
            Report(where, $"there is no {typeof(T).Name} '{path}'");
    }
}
