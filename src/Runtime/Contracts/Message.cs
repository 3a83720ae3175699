namespace Fairground.Runtime;

/// <summary>
/// What travels on the bus. A message's parameters stand beside it, in their order; those without a word have none, or
/// wait for the game that sends them. How they are read: <see cref="ISubscriber"/>.
/// </summary>
public enum Message
{
    None = -1,

    /// <summary><see cref="ButtonKey"/> and <see cref="ButtonMode"/>: what the player presses, also on the screen.</summary>
    Button = 0,

    Axis = 1,
    WeaponUsed = 2,

    /// <summary><see cref="HitType"/>, <see cref="Surface"/>, place and normal.</summary>
    Hit = 3,

    /// <summary>The number of an effect, and the transform where it belongs.</summary>
    Destroy = 4,

    Movement = 5,
    Aiming = 6,
    Choose = 7,
    Use = 8,
    Targetting = 9,
    Respawn = 10,

    /// <summary><see cref="LogLevel"/>, text, context and the lines of the stack.</summary>
    Debug = 11,

    /// <summary><see cref="Runtime.Cheat"/>, a float and a text: a command of the console.</summary>
    Cheat = 12,

    ShellRequest = 13,
    UpdateAmmo = 14,
    WeaponPrepared = 15,
    Timer = 16,
    GamePhase = 17,
    ParameterChanged = 18,

    /// <summary>The number of a unit.</summary>
    FighterChase = 19,

    /// <summary><see cref="WeaponSlot"/> and the number of a weapon.</summary>
    WeaponChase = 20,

    Spawn = 21,
    Result = 22,
    Exit = 23,
    StatisticUpdate = 24,
    UsedReactor = 25,
    SetCurrentInteract = 26,
    Connected = 27,
    Disconnected = 28,
    Say = 29,
    SignIn = 30,

    /// <summary>From a button nothing about a map; from the scene manager the name of one and its <see cref="IMapEntity"/>.</summary>
    ToBattle = 31,

    /// <summary>The key of a text.</summary>
    Annoncement = 32,

    /// <summary>The map, and either its <see cref="MapType"/> or its number, path and whether it is a battle.</summary>
    LevelLoaded = 33,

    /// <summary>A float from 0 to 1.</summary>
    LevelLoading = 34,

    ToHangar = 35,
    Highlighted = 36,
    TranslateAll = 37,

    /// <summary><see cref="WarningMsg"/>.</summary>
    Warning = 38,

    ItemShopBuy = 39,
    ItemShopSelect = 40,
    EntitiesInited = 41,
    ItemChange = 42,
    EntityUpdated = 43,
    ItemShopClick = 44,

    /// <summary>The tab and its <see cref="ItemShopType"/>.</summary>
    TabShopSelect = 45,

    ToShop = 46,
    FromShop = 47,
    AddToStackNew = 48,

    /// <summary>The name of a map or a <see cref="MapType"/>; nothing for any battle.</summary>
    LoadLevelRequest = 49,

    /// <summary>As <see cref="RequestPage"/>. The hub alone sends it, to say that the page has changed.</summary>
    SetPage = 50,

    ShopInited = 51,
    ToGameMode = 52,
    ToSettings = 53,
    UpdateProfileInfo = 54,

    /// <summary>The <see cref="SettingGroup"/>.</summary>
    SettingsGroupClick = 55,

    /// <summary><see cref="OptionsGroupType"/> and its options: what they are now.</summary>
    OptionSet = 56,

    OptionGet = 57,

    /// <summary>The <see cref="IItemOption"/> that the player has clicked.</summary>
    OptionSave = 59,

    /// <summary>All options.</summary>
    SettingsInit = 60,

    InitOptions = 61,
    OptionCancel = 62,

    /// <summary><see cref="OptionsGroupType"/> and its options; of a single one also its <see cref="OptionType"/> and value.</summary>
    OptionApply = 63,

    SettingsSave = 64,
    BattleMenuToExit = 65,
    Shot = 66,

    /// <summary>Whether the player looks through his sight.</summary>
    Zoom = 67,

    /// <summary><see cref="OptionType"/> and a float: what the player has chosen.</summary>
    OptionChanged = 68,

    OptionRefresh = 69,
    StartLogIn = 70,
    GetTip = 71,
    SendTip = 72,
    ShowTab = 73,
    SetWeapon = 74,
    ExitMenu = 75,
    ExitMenuReturn = 76,
    BattleMenuToBase = 77,
    ScrollClick = 78,
    BuyDetailedEntity = 79,
    SwitchWeapon = 80,
    Explosion = 81,
    OptionOk = 82,

    /// <summary>The text of the question, and the page that a yes leads to.</summary>
    ApplyExitWindow = 83,

    /// <summary>Nothing from the button; then from its window the page to go to, and true.</summary>
    ApplyWindowApply = 84,

    ApplyWindowCancel = 85,
    LockCursor = 86,
    EndPause = 87,

    /// <summary>As <see cref="ApplyExitWindow"/>.</summary>
    ApplyExitWindowData = 88,

    MainMenuToExit = 89,
    SetStackElements = 90,

    /// <summary>The page that is given up.</summary>
    CancelPage = 91,

    Disconnect = 92,
    GetAudioSource = 93,

    /// <summary>The source, its <see cref="AudioSourceType"/> and its owner.</summary>
    SetAudioSource = 94,

    SetTeamScore = 95,
    RespawnRequest = 96,
    BattleTime = 97,
    RespawnMessage = 98,
    SetTeam = 99,
    GrenadesUse = 100,
    TurretUse = 101,
    ToEquipment = 102,
    ShowDropedItem = 103,
    ViewInteractiveUse = 104,
    WeaponDropped = 105,
    StackChecked = 106,
    StackChange = 107,

    /// <summary>As <see cref="WeaponChase"/>.</summary>
    StackWeaponTaken = 108,

    /// <summary>As <see cref="WeaponChase"/>.</summary>
    ProfileWeaponChase = 109,

    InitSlots = 110,
    DeselectSlot = 111,
    RefreshDebug = 112,
    ItemShopOperation = 113,
    ItemShopOperationAply = 114,
    ItemShopOperationCancel = 115,
    AnimationRequest = 116,
    SelectItem = 117,
    EntitySell = 118,
    ItemDoubleClick = 119,
    RefreshShopItemStats = 120,
    BattleAchieveRequest = 121,
    Recoil = 122,
    HighlighlerCreated = 123,
    EffectRequest = 124,
    ShowWindowRequest = 125,

    /// <summary>The <see cref="ReferenceRank"/> that the player has reached.</summary>
    RankUp = 126,

    FragUp = 127,

    /// <summary><see cref="EffectTarget"/>.</summary>
    SoundRequest = 128,

    AxisVector = 129,
    Crouch = 130,
    Jump = 131,
    Reload = 132,
    SpeedChanged = 133,

    /// <summary>What kind of window it is.</summary>
    WindowOpened = 134,

    /// <summary>What kind of window it was, and its first page.</summary>
    WindowClosed = 135,

    ModelInstantiated = 136,
    InAppInitialized = 137,
    BattleMessage = 138,
    BattleMessageRequest = 139,
    ItemShopChase = 140,
    DestroyObjectRequest = 141,
    DestroyObjectReceive = 142,
    HighlightItem = 143,

    /// <summary><see cref="Page"/>, and then what its window wants to know: most read as a second page where to return to.</summary>
    RequestPage = 144,

    NextItem = 145,
    ItemsInited = 146,
    NextSkin = 147,
    SkinSet = 148,
    AnimationResponse = 149,
    PickedUp = 150,
    FracturedRequest = 151,
    FracturedReceive = 152,
    BattleInformation = 153,
    NetMessageReceive = 154,
    DestroyPlayerRequest = 155,
    ImpactApplied = 156,
    UnitInstantiated = 157,
    ItemDropped = 158,
    NextUnit = 159,
    FoundObject = 160,
    ToMatchMaker = 161,
    JoinRoom = 162,

    /// <summary>Also comes again, with the tables that were taken over from a server.</summary>
    ProfileLoaded = 163,

    /// <summary><see cref="StaticType"/> of the service that ends.</summary>
    DestroyStatic = 164,

    /// <summary>The <see cref="IDraggableObject"/>; nothing when it is let go.</summary>
    DragEvent = 165,

    PrivatePolicyAgreed = 166,

    /// <summary>The number of stars.</summary>
    Rate = 167,

    SetSound = 168,
    SetMusic = 169,
    LoginChange = 170,
    MergeUnit = 171,
    PutUnitToWay = 172,
    ReturnUnit = 173,
    OpenBox = 174,
    Exchange = 175,
    OthersClick = 176,

    /// <summary>A float from 0 to 1.</summary>
    ZoomPercent = 177,

    Earnings = 178,
    ServerClick = 179,
    LocalClick = 180,
    LandingBox = 181,

    /// <summary>The key of a line, and perhaps the seconds that it stays; or a <see cref="WarningMsg"/> for a window.</summary>
    ShowWarning = 182,

    AutoShotTimer = 183,

    /// <summary>A float from 0 to 1.</summary>
    LoadingProgress = 184,

    /// <summary>What the row stands for.</summary>
    ItemClick = 185,

    Kills = 186,
    HidePanels = 187,
    InformerShow = 188,
    OwnKilled = 189,
    SwitchCamera = 190,
    SetVibration = 191,
    RestoreTransactions = 192,
    CreateRoom = 193,
    SetBlood = 194,
    SlotClick = 194,
    RequestAchievment = 195,
    RequestLogin = 196,
    RequestLeaderboard = 197,
    RentSkin = 198,

    /// <summary>So many coins to credit. Three flags follow that nobody reads.</summary>
    AddMoney = 199,

    TowerBuild = 200,
    AchieveIncrement = 201,
    PassengerState = 202,
    DailyNotification = 203,
    DailyClaim = 204,
    SetStartPage = 205,
    DailyNewMonth = 206,

    /// <summary>The number of the step.</summary>
    TutorialStepComplete = 207,

    NewPopup = 208,
    TutorialCompleted = 209,

    /// <summary>The <see cref="ReferenceRank"/> whose rewards fly to their counters.</summary>
    AnimateResources = 210,

    /// <summary>A <see cref="DataResource"/>, with the label and the image that show it.</summary>
    RegisterResourceElements = 211,

    GameNotificationAdded = 212,
    NoMoreSlots = 213,
    UnitTrashed = 214,
    LevelUpReward = 215,
    AddResources = 216,
    RequestADS = 217,
    AlertCreated = 218,
    HideHint = 219,
    RequestItemContext = 219,
    QuestStarted = 220,
    EndGame = 221,
    AlertCreatedForBot = 222,
    SpawnCop = 223,
    StartShoting = 224,
    StopShoting = 225,
    SpawnGangMember = 226,
    SpawnCITGuard = 227,

    DragUnitStart = 300,
    DragUnitEnd = 301,
    ShowSimplePanel = 302,
    RandomBonusSpawn = 303,
    SpeedUpButton = 304,
    RandomBonusRelocate = 305,
    TournamentEnter = 306,

    /// <summary>What has been picked up: an amount, or the thing itself.</summary>
    RandomBonusBought = 307,

    QuestsRefreshed = 308,
    QuestSkip = 309,

    GardenModeChanged = 500,
    IncomeCollected = 501,
    NextSeason = 502,
    ShopNotification = 503,
    BonusCloud = 504,
    ExpCollected = 505,
    SiloCollect = 506,
    ToHarvest = 507,
    HarvestAnimation = 508,
    SlotHarvested = 509,
    GardenPCMModeChanged = 510,
    SiloReceived = 511,
    SiloOffer = 512,
    PartFound = 513,
    SlotOpened = 514,
    BoxReceived = 515,
    RemakeChain = 516,
    ChainRewardReady = 517,
    ChainAdsStep = 518,
    AllSlotsHarvested = 519,

    /// <summary>The <see cref="DataQuest"/>.</summary>
    QuestStateChanged = 520,

    QuestsNotification = 521,
    SeedsAnimation = 522,

    /// <summary>Whether the game stands still.</summary>
    PauseGame = 601,

    /// <summary>A double: so much is about to be paid. True: it has been.</summary>
    CheckAddMoney = 602,

    Reward = 603,
    BossDie = 604,
    ShowEmotion = 605,
    BlockMovement = 606,
    LastPage = 607,
    CheckPoint = 608,
    UpdateWeapon = 609,

    /// <summary>Whether the window is wide now.</summary>
    ChangeOrientation = 610,

    PlayerDie = 611,
    SpawnCoin = 612,

    Subscribe = 701,
    GameProgress = 702,
    Wanted = 703,

    TextBoxLink = 901,

    ShowDescription = 1001,
    NoResource = 1002,
    BuffActivate = 1003,
    PlayerInstantiated = 1004,
    MiniGameCage = 1005,
    MiniGameInspiration = 1006,
    MiniGameInteraction = 1007,
    AbilityBegin = 1008,
    AbilityEnd = 1009,
    Imprisoned = 1010,
    PlayerPreEscaped = 1011,
    CreateHint = 1012,
    SendHint = 1013,
    HintBegin = 1014,
    HintEnd = 1015,
    HintContextBegin = 1016,
    HintContextEnd = 1017,
    AbilityEffect = 1018,
    MiniGamePursuit = 1020,
    ColorSchemeChange = 1021,
    ManagedActionSimulation = 1024,
    ManagedActionResult = 1025,

    AvailableCar = 2000,
    AddUnit = 2001,
    RemoveUnit = 2002,
    JoystickRadius = 2003,

    ToGlobalMap = 3000,
    ToGarage = 3001,
    ToSkinMenu = 3002,
    ToGangMenu = 3003,
    ToNextHouse = 3004,
    ToPrevHouse = 3005,
    ToEditHouse = 3006,
    ToBuyHardCurrency = 3007,
    ToBuySoftCurrency = 3008,
    ToTownMap = 3009,
    BackToMainMenu = 3010,

    ChoseTown = 3100,
}
