using System.Numerics;

namespace Fairground.Runtime;

/// <summary>What travels on the bus, each with the shapes of what it carries.</summary>
public enum Message
{
    None = -1,

    /// <summary>What the player presses, also on the screen; bots say the same to their own body.</summary>
    [Carries<ButtonKey, ButtonMode>]
    Button = 0,

    /// <summary>One axis and how far it is pushed, or all of them by their numbers.</summary>
    [Carries<Axis, float>]
    [Carries<Dictionary<int, float>>]
    Axis = 1,

    /// <summary>Of a player elsewhere the number of his weapon, and for his figure its class.</summary>
    [Carries]
    [Carries<int>]
    [Carries<WeaponClass>]
    [Carries<WeaponSlot>]
    [Carries<Transform>]
    WeaponUsed = 2,

    /// <summary>
    /// A shot: what it met, the place and the normal. A unit hears how much it has lost, or what it has left and from whom.
    /// The screen hears the loss, the place, whom it met and where on his body; or what the player has touched.
    /// </summary>
    [Carries<HitType, Surface, Vector3, Vector3>]
    [Carries<HitType, float>]
    [Carries<Clamper, Transform>]
    [Carries<float, Vector3, Transform, ColliderType>]
    [Carries<Vector3, SceneObject>]
    Hit = 3,

    /// <summary>
    /// Of a unit: its team, its number, that of whoever did it, and whether he has hit the head. An effect: its number and place.
    /// </summary>
    [Carries]
    [Carries<DestroyType>]
    [Carries<int, int, int, bool, DestroyType>]
    [Carries<int, Transform>]
    Destroy = 4,

    /// <summary>Where a unit goes, and how fast as its figure counts it; or the step of a camera, up or down.</summary>
    [Carries<Vector3>]
    [Carries<Vector3, float>]
    [Carries<int>]
    Movement = 5,

    /// <summary>The point, and the look that leads to it.</summary>
    [Carries<Vector3>]
    [Carries<Vector3, Ray>]
    Aiming = 6,

    /// <summary>The unit that the player controls from now on.</summary>
    [Carries<IUnitController, Transform>]
    Choose = 7,

    /// <summary>The number of who uses a thing, the ability that is used, or the controller that takes a unit over.</summary>
    [Carries<int>]
    [Carries<DataAbilityBindingBase>]
    [Carries<IUnitController>]
    Use = 8,

    /// <summary>Null when there is no target any more.</summary>
    [Carries<Transform>]
    Targetting = 9,

    /// <summary>True greets the player and gives him his aim back.</summary>
    [Carries]
    [Carries<bool>]
    Respawn = 10,

    /// <summary>A line of the log: its text, whom it concerns and the lines of the stack.</summary>
    [Carries<LogLevel, string, object, string[]>]
    Debug = 11,

    /// <summary>A command of the console.</summary>
    [Carries<Cheat, float, string>]
    Cheat = 12,

    /// <summary>The numbers of shell and shooter, muzzle, target, the point aimed at, his team; a grenade's arc.</summary>
    [Carries(
        typeof(int), typeof(int), typeof(Vector3), typeof(Quaternion), typeof(Transform), typeof(Vector3), typeof(Settings), typeof(int))]
    [Carries(
        typeof(int), typeof(int), typeof(Vector3), typeof(Quaternion), typeof(Transform), typeof(Vector3), typeof(Settings), typeof(int),
        typeof(Vector3[]))]
    ShellRequest = 13,

    [Carries]
    [Carries<Settings>]
    UpdateAmmo = 14,

    /// <summary>The arc of a grenade.</summary>
    [Carries]
    [Carries<Vector3[]>]
    WeaponPrepared = 15,

    /// <summary>The seconds left, and the phase of the match.</summary>
    [Carries<int>]
    [Carries<int, GamePhase>]
    [Carries<float, int>]
    Timer = 16,

    /// <summary>The phase of the match, and its number for those who read that.</summary>
    [Carries<GamePhase>]
    [Carries<GamePhase, int>]
    GamePhase = 17,

    /// <summary>What it is now and the most it can be; of a magazine, what is in it and what is left beside it.</summary>
    [Carries<SettingName, float, float>]
    ParameterChanged = 18,

    /// <summary>The number of the fighter that was chosen, or the unit that has come.</summary>
    [Carries<int>]
    [Carries<Transform>]
    FighterChase = 19,

    /// <summary>
    /// The number of a weapon that was chosen for a slot, and its place in the stack; then the same with all that is known of it.
    /// Or the weapon that the player has taken into his hands.
    /// </summary>
    [Carries<WeaponSlot, int>]
    [Carries<int, ItemShopType, WeaponSlot, int>]
    [Carries<IWeaponEntity, int, WeaponClass, WeaponSlot, int>]
    [Carries<IWeaponBehaviour>]
    WeaponChase = 20,

    [Carries]
    Spawn = 21,

    /// <summary>Whether to show it or count it up, how the match has ended, what the player did, and why it is told.</summary>
    [Carries<bool>]
    [Carries<bool, ResultContext>]
    [Carries<BattleResult>]
    [Carries<bool, BattleResult, ResultContext>]
    [Carries<bool, BattleResult, IReadOnlyList<object>, ResultContext>]
    Result = 22,

    /// <summary>Always true: the player was asked before.</summary>
    [Carries<bool>]
    Exit = 23,

    /// <summary>How much, and whether it is added to what was there.</summary>
    [Carries<StatisticParameter, float, bool>]
    StatisticUpdate = 24,

    /// <summary>The numbers of the thing and of who has used it.</summary>
    [Carries<int, int>]
    UsedReactor = 25,

    /// <summary>What the player can use from where he stands.</summary>
    [Carries]
    [Carries<Transform>]
    SetCurrentInteract = 26,

    /// <summary>Somebody's name and number, or he himself.</summary>
    [Carries<string, int>]
    [Carries<IPlayer>]
    Connected = 27,

    /// <summary>His team and he himself.</summary>
    [Carries]
    [Carries<int, IPlayer>]
    Disconnected = 28,

    Say = 29,

    [Carries]
    [Carries<Page>]
    SignIn = 30,

    /// <summary>
    /// First a wish: any battle, whether as the hunter, or a kind of match, for how many, and true. Then from the scene manager
    /// the name of the map that it has led to, and the map.
    /// </summary>
    [Carries]
    [Carries<bool>]
    [Carries<GameMode, bool>]
    [Carries<int, GameMode, bool>]
    [Carries<string, IMapEntity>]
    ToBattle = 31,

    /// <summary>The key of a text; or whom it follows, a reward and the words. The flag hides the towers.</summary>
    [Carries<string>]
    [Carries<Transform, double, string>]
    [Carries<bool>]
    Annoncement = 32,

    /// <summary>The map by its number and its path, and whether it is a battle; or its record and its kind.</summary>
    [Carries<int, string, bool, IMapEntity>]
    [Carries<IMapEntity, MapType>]
    LevelLoaded = 33,

    /// <summary>From 0 to 1.</summary>
    [Carries<float>]
    LevelLoading = 34,

    /// <summary>How the run has ended, and whether its reward was doubled.</summary>
    [Carries]
    [Carries<BattleResult>]
    [Carries<bool, BattleResult>]
    ToHangar = 35,

    /// <summary>Whom the player looks at; nothing when he looks away.</summary>
    [Carries]
    [Carries<object>]
    Highlighted = 36,

    [Carries]
    TranslateAll = 37,

    /// <summary>Without a text the window shows its own.</summary>
    [Carries]
    [Carries<WarningMsg>]
    Warning = 38,

    /// <summary>The table and the id of a thing, and true from the button for a quick purchase; or the row of the shop.</summary>
    [Carries<ReferenceType, string>]
    [Carries<ReferenceType, string, bool>]
    [Carries<IUIItem>]
    ItemShopBuy = 39,

    [Carries<IUIItem>]
    ItemShopSelect = 40,

    /// <summary>All fighters, and all that the shop offers.</summary>
    [Carries<List<IUnitEntity>, IReadOnlyList<IEntity>>]
    EntitiesInited = 41,

    /// <summary>What the player has chosen in the shop, and the place for it.</summary>
    [Carries<IEntity, int>]
    ItemChange = 42,

    /// <summary>A fighter that was picked, or something that points unlock.</summary>
    [Carries<IEntity>]
    EntityUpdated = 43,

    [Carries<IUIItem>]
    ItemShopClick = 44,

    [Carries<WindowTabs, ItemShopType>]
    TabShopSelect = 45,

    [Carries]
    ToShop = 46,

    FromShop = 47,

    /// <summary>The wish, and then its answer: the number of the thing, and true.</summary>
    [Carries]
    [Carries<int, ItemShopType, bool>]
    AddToStackNew = 48,

    /// <summary>The name of a map or its kind; nothing for any battle.</summary>
    [Carries]
    [Carries<string>]
    [Carries<MapType>]
    LoadLevelRequest = 49,

    /// <summary>As <see cref="RequestPage"/>. When others than the hub send it, only the windows follow.</summary>
    [Carries<Page>(More = true)]
    SetPage = 50,

    ShopInited = 51,

    [Carries]
    ToGameMode = 52,

    [Carries]
    ToSettings = 53,

    [Carries]
    UpdateProfileInfo = 54,

    [Carries<ISettingGroup>]
    SettingsGroupClick = 55,

    /// <summary>What the options are now.</summary>
    [Carries<OptionsGroupType, Dictionary<OptionType, IOptionEntity>>]
    OptionSet = 56,

    OptionGet = 57,

    /// <summary>The row that the player has clicked.</summary>
    [Carries<IItemOption>]
    OptionSave = 59,

    /// <summary>All options.</summary>
    [Carries<List<IOptionEntity>>]
    SettingsInit = 60,

    /// <summary>Asks for <see cref="SettingsInit"/>, always with true.</summary>
    [Carries<bool>]
    InitOptions = 61,

    [Carries]
    OptionCancel = 62,

    /// <summary>What holds from now on: one option, a group, or the one of a group that was changed.</summary>
    [Carries<OptionType, float>]
    [Carries<OptionsGroupType, Dictionary<OptionType, IOptionEntity>>]
    [Carries<OptionsGroupType, Dictionary<OptionType, IOptionEntity>, OptionType, float>]
    OptionApply = 63,

    [Carries]
    SettingsSave = 64,

    [Carries]
    BattleMenuToExit = 65,

    [Carries]
    Shot = 66,

    /// <summary>Whether the player looks through his sight; or how far a camera above him draws back, from 0 to 1.</summary>
    [Carries<bool>]
    [Carries<float>]
    Zoom = 67,

    /// <summary>What the player has just chosen.</summary>
    [Carries<float, OptionType>]
    OptionChanged = 68,

    [Carries]
    OptionRefresh = 69,

    [Carries]
    StartLogIn = 70,

    /// <summary>Asks for <see cref="SendTip"/>, always with true.</summary>
    [Carries<bool>]
    GetTip = 71,

    [Carries<object>]
    SendTip = 72,

    ShowTab = 73,

    /// <summary>A place in the stack.</summary>
    [Carries<int>]
    SetWeapon = 74,

    [Carries]
    ExitMenu = 75,

    [Carries]
    ExitMenuReturn = 76,

    [Carries]
    BattleMenuToBase = 77,

    ScrollClick = 78,
    BuyDetailedEntity = 79,

    /// <summary>1 for the next, -1 for the one before.</summary>
    [Carries<int>]
    SwitchWeapon = 80,

    /// <summary>Whose it is, nobody's below 0, and where.</summary>
    [Carries<int, Vector3>]
    Explosion = 81,

    [Carries]
    OptionOk = 82,

    /// <summary>The question, and where a yes leads to: <see cref="Page.None"/> ends the game. Nobody reads the flag.</summary>
    [Carries<string, Page>]
    [Carries<string, bool, Page>]
    ApplyExitWindow = 83,

    /// <summary>Nothing from the button; then from its window the page to go to, and true.</summary>
    [Carries]
    [Carries<Page, bool>]
    ApplyWindowApply = 84,

    [Carries]
    ApplyWindowCancel = 85,

    [Carries<bool>]
    LockCursor = 86,

    [Carries]
    EndPause = 87,

    /// <summary>As <see cref="ApplyExitWindow"/>.</summary>
    [Carries<string, Page>]
    ApplyExitWindowData = 88,

    [Carries]
    MainMenuToExit = 89,

    /// <summary>Nothing asks for the numbers of the weapons; they come with true.</summary>
    [Carries]
    [Carries<bool, List<int>>]
    SetStackElements = 90,

    /// <summary>The page that is given up. True: the question for stars is.</summary>
    [Carries<Page>]
    [Carries<bool>]
    CancelPage = 91,

    [Carries]
    Disconnect = 92,

    GetAudioSource = 93,

    [Carries<SoundSource, AudioSourceType, ItemAudioSource>]
    SetAudioSource = 94,

    /// <summary>The team, and its score.</summary>
    [Carries<int, int>]
    SetTeamScore = 95,

    [Carries]
    RespawnRequest = 96,

    /// <summary>What the clock shows, and the phase of the match.</summary>
    [Carries<string, GamePhase>]
    BattleTime = 97,

    RespawnMessage = 98,

    [Carries<int>]
    SetTeam = 99,

    /// <summary>How many there were; then the seconds for a clock over the grenade, its icon, and the grenade itself.</summary>
    [Carries<int>]
    [Carries<int, int, string, Transform>]
    GrenadesUse = 100,

    /// <summary>How many there were, the seconds for a clock over the turret, its icon, and the turret itself.</summary>
    [Carries<int, int, string, Transform>]
    TurretUse = 101,

    [Carries]
    ToEquipment = 102,

    /// <summary>What lies under the pointer. Nothing: the player wants to see all that lies about.</summary>
    [Carries]
    [Carries<Transform>]
    ShowDropedItem = 103,

    /// <summary>Whether the player wants to know what lies under his pointer.</summary>
    [Carries<bool>]
    ViewInteractiveUse = 104,

    [Carries]
    WeaponDropped = 105,

    StackChecked = 106,

    /// <summary>The place in the stack, and the weapon that is there now.</summary>
    [Carries<WeaponSlot, int, int>]
    StackChange = 107,

    /// <summary>The weapon that is in hand now, -1 for none, and the whole stack.</summary>
    [Carries<WeaponSlot, int, List<StackItem>>]
    StackWeaponTaken = 108,

    /// <summary>The weapon that is there now.</summary>
    [Carries<WeaponSlot, int>]
    ProfileWeaponChase = 109,

    [Carries]
    InitSlots = 110,

    [Carries<int>]
    DeselectSlot = 111,

    [Carries]
    RefreshDebug = 112,

    /// <summary>False asks: title, text, what to do and with what. True answers, and ends with the player's yes or no.</summary>
    [Carries<bool, string, string, ItemOperationType, IEntity>]
    [Carries<bool, IEntity, ItemOperationType, bool>]
    ItemShopOperation = 113,

    [Carries]
    ItemShopOperationAply = 114,

    [Carries]
    ItemShopOperationCancel = 115,

    /// <summary>What a body shall do, and how: whether, in which state, or how far. Hands have words of their own.</summary>
    [Carries<AnimationType>]
    [Carries<Enum>]
    [Carries<AnimationType, bool>]
    [Carries<AnimationType, int>]
    [Carries<AnimationType, bool, float>]
    AnimationRequest = 116,

    /// <summary>
    /// A place of the equipment asks: for what kind, its number, whether it may stay empty, and what is in it. The answer:
    /// what was bought, and whether any place may take it. Or a season, by its place in the order.
    /// </summary>
    [Carries<MessageType, ItemShopType, int, bool, IEntity>]
    [Carries<MessageType, IEntity, bool>]
    [Carries<ReferenceType, long>]
    SelectItem = 117,

    /// <summary>The number of what was sold.</summary>
    [Carries<int>]
    EntitySell = 118,

    [Carries<IUIItem>]
    ItemDoubleClick = 119,

    /// <summary>Whether it is a request, as without a word, or the answer: all is up to date.</summary>
    [Carries]
    [Carries<MessageType>]
    RefreshShopItemStats = 120,

    /// <summary>The key of what the player has done, and the points for it.</summary>
    [Carries<string, int>]
    BattleAchieveRequest = 121,

    /// <summary>How far the view jumps, in degrees.</summary>
    [Carries<float>]
    Recoil = 122,

    /// <summary>Who has a name, and whether it always stands over him.</summary>
    [Carries<Component, bool>]
    HighlighlerCreated = 123,

    [Carries<EffectTarget>]
    [Carries<EffectTarget, Transform>]
    EffectRequest = 124,

    /// <summary>Whether the player looks from elsewhere than from his own unit.</summary>
    [Carries<bool>]
    ShowWindowRequest = 125,

    /// <summary>The rank that the player has reached; within a match his level, and how many frags it takes.</summary>
    [Carries<IRank>]
    [Carries<int, int>]
    RankUp = 126,

    /// <summary>How many there are on this level.</summary>
    [Carries<int>]
    FragUp = 127,

    /// <summary>The occasion, or the number of a sound.</summary>
    [Carries<EffectTarget>]
    [Carries<int>]
    SoundRequest = 128,

    AxisVector = 129,

    [Carries<bool>]
    Crouch = 130,

    Jump = 131,

    [Carries]
    Reload = 132,

    /// <summary>How the unit moves now, and how fast it was before.</summary>
    [Carries<SpeedState, float>]
    SpeedChanged = 133,

    [Carries<WindowType>]
    WindowOpened = 134,

    /// <summary>Its kind, and the first of its pages.</summary>
    [Carries<WindowType, Page>]
    WindowClosed = 135,

    /// <summary>Null where there is no such model.</summary>
    [Carries<Component>]
    ModelInstantiated = 136,

    [Carries]
    InAppInitialized = 137,

    BattleMessage = 138,

    /// <summary>Who, whom, the key of what, and an icon; then the team, and whether it was a shot in the head.</summary>
    [Carries<string, string, string, string, int>]
    [Carries<string, string, string, string, int, bool>]
    BattleMessageRequest = 139,

    ItemShopChase = 140,

    /// <summary>The number of the thing.</summary>
    [Carries<int>]
    DestroyObjectRequest = 141,

    /// <summary>As <see cref="DestroyObjectRequest"/>.</summary>
    [Carries<int>]
    DestroyObjectReceive = 142,

    [Carries<WeaponSlot, bool>]
    HighlightItem = 143,

    /// <summary>Then what its window wants to know: most read a second page as the one to return to.</summary>
    [Carries<Page>(More = true)]
    RequestPage = 144,

    [Carries]
    NextItem = 145,

    /// <summary>The places of a figure that can be dressed.</summary>
    [Carries<IReadOnlyList<object>>]
    ItemsInited = 146,

    /// <summary>As <see cref="SwitchWeapon"/>.</summary>
    [Carries<int>]
    NextSkin = 147,

    [Carries<Texture>]
    SkinSet = 148,

    /// <summary>What hands have done.</summary>
    [Carries<AnimationType>]
    AnimationResponse = 149,

    [Carries]
    PickedUp = 150,

    /// <summary>The number of the thing, where it is hit, how hard, and how far around.</summary>
    [Carries<int, Vector3, float, float>]
    FracturedRequest = 151,

    /// <summary>As <see cref="FracturedRequest"/>.</summary>
    [Carries<int, Vector3, float, float>]
    FracturedReceive = 152,

    /// <summary>A line, which nothing takes away; or a bonus that begins, and whose it is.</summary>
    [Carries]
    [Carries<string>]
    [Carries<object, IPlayer>]
    BattleInformation = 153,

    /// <summary>An event of the match, and what belongs to it: a number or players, a hit, a place to come back to.</summary>
    [Carries<NetEvent>]
    [Carries<NetEvent, int>]
    [Carries<NetEvent, ISender>]
    [Carries<NetEvent, ISender, ISender>]
    [Carries<NetEvent, ISender, ISender, bool>]
    [Carries<NetEvent, int, float, int, int>]
    [Carries<NetEvent, int, Vector3, Quaternion>]
    NetMessageReceive = 154,

    DestroyPlayerRequest = 155,

    [Carries]
    ImpactApplied = 156,

    [Carries<Transform>]
    [Carries<IUnitController>]
    [Carries<BehaviourBase>]
    UnitInstantiated = 157,

    [Carries]
    ItemDropped = 158,

    [Carries]
    NextUnit = 159,

    FoundObject = 160,

    [Carries]
    ToMatchMaker = 161,

    [Carries]
    JoinRoom = 162,

    /// <summary>Also comes again, with the tables that were taken over from a server.</summary>
    [Carries]
    [Carries<DataResources, DataDepartments>]
    ProfileLoaded = 163,

    [Carries<StaticType>]
    DestroyStatic = 164,

    /// <summary>Null when it is let go.</summary>
    [Carries<IDraggableObject>]
    DragEvent = 165,

    [Carries]
    PrivatePolicyAgreed = 166,

    /// <summary>The number of stars.</summary>
    [Carries<int>]
    Rate = 167,

    SetSound = 168,
    SetMusic = 169,
    LoginChange = 170,

    /// <summary>Where, and the level of the new one.</summary>
    [Carries<RectTransform, long>]
    MergeUnit = 171,

    [Carries]
    PutUnitToWay = 172,

    [Carries]
    ReturnUnit = 173,

    /// <summary>Nothing; or the plant, its box, and which part of it was found.</summary>
    [Carries]
    [Carries<Data, DataLootBox, object>]
    OpenBox = 174,

    [Carries]
    Exchange = 175,

    [Carries]
    OthersClick = 176,

    /// <summary>Whether the view is a near one; or the value of a slider.</summary>
    [Carries<bool>]
    [Carries<float>]
    ZoomPercent = 177,

    [Carries]
    Earnings = 178,

    [Carries]
    ServerClick = 179,

    [Carries]
    LocalClick = 180,

    [Carries]
    LandingBox = 181,

    /// <summary>The key of a line, and the seconds that it stays; or what a window says. Nothing: its usual words.</summary>
    [Carries]
    [Carries<string>]
    [Carries<string, int>]
    [Carries<WarningMsg>]
    ShowWarning = 182,

    [Carries<Clamper>]
    AutoShotTimer = 183,

    /// <summary>From 0 to 1. The beginning is a whole number, and reads as 0 as well.</summary>
    [Carries<float>]
    [Carries<int>]
    LoadingProgress = 184,

    /// <summary>What the row stands for, and where that isn't enough, which list it is in.</summary>
    [Carries<IPrice>]
    [Carries<string>]
    [Carries<Reference>]
    [Carries<Data>]
    [Carries<Data, Page>]
    [Carries<DataSelectableObject, ReferenceType>]
    ItemClick = 185,

    [Carries<int>]
    Kills = 186,

    [Carries<bool>]
    HidePanels = 187,

    /// <summary>Two texts, their seconds and their colour; or the page of what pops up, and what it shows.</summary>
    [Carries<string, string, float, Color>]
    [Carries<Page>]
    [Carries<Page, int>]
    [Carries<Page, Enum>]
    [Carries<Page, IPrice>]
    InformerShow = 188,

    OwnKilled = 189,

    /// <summary>The name of the camera through which the player looks now. Nothing asks for the other kind of view.</summary>
    [Carries]
    [Carries<string>]
    SwitchCamera = 190,

    SetVibration = 191,

    [Carries]
    RestoreTransactions = 192,

    [Carries]
    CreateRoom = 193,

    SetBlood = 194,
    SlotClick = 194,

    [Carries]
    RequestAchievment = 195,

    [Carries]
    RequestLogin = 196,

    [Carries]
    RequestLeaderboard = 197,

    /// <summary>The hero's record.</summary>
    [Carries<Data>]
    RentSkin = 198,

    /// <summary>So many coins to credit. Nobody reads the flags.</summary>
    [Carries<int, bool, bool, bool>]
    AddMoney = 199,

    [Carries]
    TowerBuild = 200,

    /// <summary>The number of the achievement.</summary>
    [Carries<int>]
    AchieveIncrement = 201,

    PassengerState = 202,

    /// <summary>Its own name.</summary>
    [Carries<Message>]
    DailyNotification = 203,

    DailyClaim = 204,

    /// <summary>What is shown once all is loaded.</summary>
    [Carries<Page>]
    SetStartPage = 205,

    [Carries]
    DailyNewMonth = 206,

    /// <summary>The step that is done. The record still stands at it.</summary>
    [Carries<long>]
    TutorialStepComplete = 207,

    /// <summary>The kind of note, and what it tells: the id of what was bought or the path of a picture, or an amount.</summary>
    [Carries<Enum>]
    [Carries<Enum, string>]
    [Carries<Enum, double>]
    NewPopup = 208,

    [Carries]
    TutorialCompleted = 209,

    /// <summary>Its rewards fly to their counters.</summary>
    [Carries<ReferenceRank>]
    AnimateResources = 210,

    /// <summary>What shows the resource: rewards fly there.</summary>
    [Carries<DataResource, Label, Image>]
    [Carries<DataResource, Image>]
    RegisterResourceElements = 211,

    [Carries]
    GameNotificationAdded = 212,

    [Carries]
    NoMoreSlots = 213,

    [Carries]
    UnitTrashed = 214,

    [Carries]
    LevelUpReward = 215,

    AddResources = 216,

    /// <summary>How the run has ended, if it was lost.</summary>
    [Carries]
    [Carries<BattleResult>]
    RequestADS = 217,

    /// <summary>The alert, and how the player is told of it.</summary>
    [Carries<BehaviourBase, Enum>]
    AlertCreated = 218,

    /// <summary>The hash code of the one row that goes on explaining itself.</summary>
    [Carries<int>]
    HideHint = 219,

    [Carries<IInteractive>]
    RequestItemContext = 219,

    /// <summary>The objective.</summary>
    [Carries<object>]
    QuestStarted = 220,

    /// <summary>The objective that has decided the match.</summary>
    [Carries<object>]
    EndGame = 221,

    /// <summary>As <see cref="AlertCreated"/>, also for what the player doesn't hear.</summary>
    [Carries<BehaviourBase, Enum>]
    AlertCreatedForBot = 222,

    /// <summary>Where, on what duty, and the number of his skin if it isn't the usual one.</summary>
    [Carries<Vector3, object>]
    [Carries<Vector3, object, int>]
    SpawnCop = 223,

    StartShoting = 224,
    StopShoting = 225,

    /// <summary>The number of his skin, where, and his gang.</summary>
    [Carries<int, Vector3, Component>]
    SpawnGangMember = 226,

    /// <summary>The number of his skin, where, and the way that he guards.</summary>
    [Carries<int, Vector3, Component>]
    SpawnCITGuard = 227,

    [Carries]
    DragUnitStart = 300,

    [Carries]
    DragUnitEnd = 301,

    /// <summary>For how many seconds, 0 for good, and the text. True hides it.</summary>
    [Carries<int, string>]
    [Carries<bool>]
    ShowSimplePanel = 302,

    [Carries]
    RandomBonusSpawn = 303,

    [Carries]
    SpeedUpButton = 304,

    /// <summary>The helicopter that brings it.</summary>
    [Carries<Transform, UIBase>]
    RandomBonusRelocate = 305,

    [Carries]
    TournamentEnter = 306,

    /// <summary>The amount that was picked up, or the helicopter that has brought it.</summary>
    [Carries<double>]
    [Carries<Transform, UIBase>]
    RandomBonusBought = 307,

    [Carries]
    QuestsRefreshed = 308,

    /// <summary>The task, and the place of today's that gets another.</summary>
    [Carries<DataQuestWithDifficulties, int>]
    QuestSkip = 309,

    /// <summary>What a touch does now: pick or plant.</summary>
    [Carries<Enum>]
    GardenModeChanged = 500,

    /// <summary>The bed's coin, and the bed.</summary>
    [Carries<Image, UIBase>]
    IncomeCollected = 501,

    [Carries]
    NextSeason = 502,

    [Carries]
    ShopNotification = 503,

    BonusCloud = 504,

    /// <summary>The bed's star, and the bed.</summary>
    [Carries<Image, UIBase>]
    ExpCollected = 505,

    /// <summary>Where the coins fly from.</summary>
    [Carries<RectTransform>]
    SiloCollect = 506,

    [Carries]
    ToHarvest = 507,

    /// <summary>The plant that goes to the cart.</summary>
    [Carries<UIBase>]
    HarvestAnimation = 508,

    /// <summary>The bed's group, the bed, and whether nothing is left on it.</summary>
    [Carries<int, UIBase, bool>]
    SlotHarvested = 509,

    /// <summary>How many plants are bought at once.</summary>
    [Carries<Enum>]
    GardenPCMModeChanged = 510,

    [Carries]
    SiloReceived = 511,

    [Carries]
    SiloOffer = 512,

    /// <summary>The plant, and whether the player had that part already.</summary>
    [Carries<Data, bool>]
    PartFound = 513,

    /// <summary>How many beds are planted.</summary>
    [Carries<long>]
    SlotOpened = 514,

    [Carries]
    BoxReceived = 515,

    [Carries]
    RemakeChain = 516,

    /// <summary>After a stage: how many more times its coins are paid. Nobody reads the flags.</summary>
    [Carries]
    [Carries<long, bool, bool>]
    ChainRewardReady = 517,

    /// <summary>How many steps are done.</summary>
    [Carries<int>]
    ChainAdsStep = 518,

    [Carries]
    AllSlotsHarvested = 519,

    [Carries<DataQuest>]
    QuestStateChanged = 520,

    [Carries]
    QuestsNotification = 521,

    /// <summary>Where seeds fly from. Without it one of them flies.</summary>
    [Carries]
    [Carries<RectTransform>]
    SeedsAnimation = 522,

    /// <summary>Whether the game stands still. The second flag says the same.</summary>
    [Carries<bool>]
    [Carries<bool, bool>]
    PauseGame = 601,

    /// <summary>So much is about to be paid. True: it has been.</summary>
    [Carries<double>]
    [Carries<bool>]
    CheckAddMoney = 602,

    /// <summary>What is paid, from where, how often, whether with a show, and whether with the stage's coins.</summary>
    [Carries<ReferenceLootBox, Vector3, long, bool, bool>]
    Reward = 603,

    [Carries]
    BossDie = 604,

    /// <summary>What is said or shown, over whom, and for how many seconds, 0 for the usual time. True ends all.</summary>
    [Carries<string, Transform, float>]
    [Carries<Picture, Transform, float>]
    [Carries<bool>]
    ShowEmotion = 605,

    BlockMovement = 606,

    /// <summary>Where the settings lead back to.</summary>
    [Carries<Page>]
    LastPage = 607,

    CheckPoint = 608,
    UpdateWeapon = 609,

    /// <summary>Whether the window is wide now.</summary>
    [Carries<bool>]
    ChangeOrientation = 610,

    [Carries]
    PlayerDie = 611,

    /// <summary>How many, to where, of what, and from where on the screen, in parts of its size. True: no more come.</summary>
    [Carries<long, RectTransform, DataResource, Vector2>]
    [Carries<bool>]
    SpawnCoin = 612,

    Subscribe = 701,
    GameProgress = 702,

    [Carries]
    Wanted = 703,

    /// <summary>The page that the link leads to.</summary>
    [Carries<QeltParams>]
    TextBoxLink = 901,

    /// <summary>Over what, the text, its seconds, what kind of row asks, and the title or its key.</summary>
    [Carries<RectTransform, string, float, UIItemType, string>]
    ShowDescription = 1001,

    /// <summary>What is said, the id of what is missing, the page that sells it, and the page to return to.</summary>
    [Carries<WarningMsg, string, Page, Page>]
    NoResource = 1002,

    BuffActivate = 1003,

    [Carries<IPlayer>]
    PlayerInstantiated = 1004,

    /// <summary>Whether it was won.</summary>
    [Carries<bool>]
    MiniGameCage = 1005,

    /// <summary>Whether it was won.</summary>
    [Carries<bool>]
    MiniGameInspiration = 1006,

    MiniGameInteraction = 1007,

    /// <summary>The ability, as in "settings.frighten".</summary>
    [Carries<string>]
    AbilityBegin = 1008,

    /// <summary>As <see cref="AbilityBegin"/>.</summary>
    [Carries<string>]
    AbilityEnd = 1009,

    Imprisoned = 1010,

    [Carries<IUnitController>]
    PlayerPreEscaped = 1011,

    CreateHint = 1012,
    SendHint = 1013,

    /// <summary>The key of its text.</summary>
    [Carries<string>]
    HintBegin = 1014,

    [Carries]
    HintEnd = 1015,

    /// <summary>Where, and the key of its text.</summary>
    [Carries<Transform, string>]
    HintContextBegin = 1016,

    [Carries<Transform>]
    HintContextEnd = 1017,

    /// <summary>As <see cref="AbilityBegin"/>.</summary>
    [Carries<string>]
    AbilityEffect = 1018,

    /// <summary>Whether it was won, and where the noise came from.</summary>
    [Carries<bool, Transform>]
    MiniGamePursuit = 1020,

    /// <summary>The team whose colours are shown. True: those of neither.</summary>
    [Carries<long>]
    [Carries<bool>]
    ColorSchemeChange = 1021,

    /// <summary>What a bot does, and how much of it is done, from 0 to 1.</summary>
    [Carries<Enum, float>]
    ManagedActionSimulation = 1024,

    ManagedActionResult = 1025,

    /// <summary>Whether the player can get into a car, or out of his.</summary>
    [Carries<bool>]
    AvailableCar = 2000,

    [Carries]
    AddUnit = 2001,

    [Carries]
    RemoveUnit = 2002,

    [Carries<int>]
    JoystickRadius = 2003,

    [Carries]
    ToGlobalMap = 3000,

    [Carries]
    ToGarage = 3001,

    ToSkinMenu = 3002,
    ToGangMenu = 3003,
    ToNextHouse = 3004,
    ToPrevHouse = 3005,
    ToEditHouse = 3006,
    ToBuyHardCurrency = 3007,
    ToBuySoftCurrency = 3008,

    [Carries]
    ToTownMap = 3009,

    [Carries]
    BackToMainMenu = 3010,

    ChoseTown = 3100,
}
