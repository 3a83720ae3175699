namespace Fairground.Runtime;

// Windows and panels that only have a name of their own, by which templates and searches tell them apart.

/// <summary>No game uses it yet.</summary>
public sealed class WindowComputer : Window;

/// <summary>No game uses it yet.</summary>
public sealed class WindowOrder : Window;

/// <summary>No game uses it yet.</summary>
public sealed class WindowOrders : Window;

/// <summary>No game uses it yet.</summary>
public sealed class WindowPR : Window;

/// <summary>No game uses it yet.</summary>
public sealed class WindowQuests : Window;

/// <summary>No game uses it yet.</summary>
public sealed class WindowShop : Window;

/// <summary>No game uses it yet.</summary>
public sealed class PanelLootBoxes : PanelCollection;

/// <summary>No game uses it yet.</summary>
public sealed class WorkSpaceView : Component;
