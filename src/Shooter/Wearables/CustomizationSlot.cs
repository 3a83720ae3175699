namespace Fairground.Shooter;

/// <summary>One of the things that a part of a body can look like.</summary>
public interface ICustomizationItem
{
    string Name { get; }

    void Activate(bool value);
}

/// <summary>A part of a body, of which there are several to choose from.</summary>
public interface ICustomizationSlot
{
    /// <summary>Null while none is chosen.</summary>
    ICustomizationItem? CurrentItem { get; }

    CustomizeType Parameter { get; }

    IReadOnlyList<ICustomizationItem> Items { get; }

    /// <summary>Goes on by so many. After the last comes the first.</summary>
    void Next(int direction);

    void Randomize();

    /// <summary>Takes what the player has chosen earlier.</summary>
    void Load();
}

/// <inheritdoc cref="ICustomizationItem"/>
public sealed class CustomizationItem(string name, SceneObject? thing) : ICustomizationItem
{
    public string Name => name;

    public void Activate(bool value) => thing?.Active = value;
}

/// <inheritdoc cref="ICustomizationSlot"/>
/// <param name="isMine">The choice is the player's, and lasts.</param>
public sealed class CustomizationSlot(CustomizeType parameter, bool isMine) : ICustomizationSlot
{
    readonly List<ICustomizationItem> items = [];
    int currentIndex = -1;

    public CustomizeType Parameter => parameter;

    public IReadOnlyList<ICustomizationItem> Items => items;

    public ICustomizationItem? CurrentItem => currentIndex < 0 ? null : items[currentIndex];

    public void Add(ICustomizationItem item, bool current)
    {
        items.Add(item);
        if (current)
            currentIndex = items.Count - 1;
    }

    public void Set(int index)
    {
        if (items.Count == 0)
        {
            Log.Error($"Items count with parameter {parameter} is 0!");
            return;
        }
        if (index == currentIndex)
            return;
        CurrentItem?.Activate(false);
        currentIndex = index < 0 ? items.Count - 1 : index < items.Count ? index : 0;
        items[currentIndex].Activate(true);
        Log.Told($"{parameter} set item {currentIndex}");
        if (isMine)
            Kept(currentIndex).Save();
    }

    public void Next(int direction) => Set(currentIndex + direction);

    public void Randomize() => Set(Chance.Range(0, items.Count));

    public void Load() => Set((int)Kept(Math.Max(0, currentIndex)).Load());

    // Not in the profile's slots for equipment: a face and a hat would share one there, and the later would replace the other.
    SaveParameter Kept(int index) => new SaveInt(SaveKey.Skin, (int)parameter).SetDepth(new SaveInt(SaveKey.Skin, index));
}
