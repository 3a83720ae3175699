namespace Fairground.Runtime;

// Windows and panels that only have a name of their own, by which templates and searches tell them apart.

public sealed class WindowComputer : Window;

public sealed class WindowOrder : Window;

public sealed class WindowOrders : Window;

public sealed class WindowPR : Window;

public sealed class WindowQuests : Window;

public sealed class WindowShop : Window;

public sealed class PanelLootBoxes : PanelCollection;

public sealed class WorkSpaceView : Component;
