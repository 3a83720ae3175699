namespace Fairground.Rovanta;

/// <summary>
/// Leads through the levels: the next road lies behind the menu, the first touch starts the run, and its end opens the
/// result or the fail page.
/// </summary>
public sealed class GameControllerRovanta : StaticBehaviour, IGameManager
{
    /// <summary>Two of them stand at each road: one where it begins, one where it ends.</summary>
    public List<SceneObject> Buildings { get; } = [];

    public List<SceneObject> Passengers { get; } = [];

    /// <summary>The road's. A country is another texture on it.</summary>
    public Material LevelMaterial { get; set; } = new();

    public List<Texture> LevelTextures { get; } = [];

    /// <summary>What each country fades into.</summary>
    public List<Color> LevelColors { get; } = [];

    public RateUsHelperMeterline RateUsHelper { get; set; } = new();

    /// <summary>Goes along with the vehicle.</summary>
    public Transform? Follower { get; set; }

    public IColorScheme? ColorScheme { get; set; }

    CameraSystemRovanta? cameraSystem;
    LevelRovanta? currentLevel;
    VehicleRovanta? currentUnit;
    DataLevel? currentDataLevel;
    Routine? setUp;
    bool isHidden;

    public override StaticType StaticType => StaticType.GameManager;

    /// <summary>Nobody drives but the player.</summary>
    IUnitController? IGameManager.Current => null;

    float IGameManager.SessionLength => 0;

    public Transform? CurrentTransform => currentUnit.Alive()?.Transform;

    bool IsSettingUp => setUp is { IsRunning: true };

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        cameraSystem = GetBelow<CameraSystemRovanta>();
    }

    protected override void OnUpdate()
    {
        if (currentUnit is not null)
            Follower?.Position = currentUnit.Transform.Position;
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.ProfileLoaded:
                PrepareToStartGame();
                break;
            case Message.ToHangar:
                AllowSave(true);
                if (parameters.Get<BattleResult>() == BattleResult.Victory && Payer is { } payer)
                    RateUsHelper.Init(payer, []);
                PrepareToStartGame();
                break;
            case Message.ToBattle when currentUnit is not null && currentLevel is not null && !IsSettingUp:
                StaticType.UI.Reaction(Message.RequestPage, Page.GameMode);
                AllowSave(false);
                break;
            case Message.SetPage when parameters.Get<Page>() == Page.GameMode:
                AllowSave(false);
                StartGame(revive: parameters.Get<bool>());
                break;
            case Message.SetPage when parameters.Get<Page>() == Page.Base:
                AllowSave(true);
                ShowPassenger(true);
                break;
            case Message.SetPage when parameters.Get<Page>() == Page.Shop:
                ShowPassenger(false);
                break;
            // Whoever catches a bag has its money already: here it is only told.
            case Message.RandomBonusBought when CurrentTransform is { } mine:
                Sounds?.Play(SoundId.Buy);
                StaticType.UI.Reaction(Message.Annoncement, mine, parameters.Get<double>(), "label_bag".Translate());
                break;
        }
    }

    /// <summary>Builds the player's next road, or clears the one that he has lost on.</summary>
    public void PrepareToStartGame()
    {
        Log.Told("PrepareToStartGame", this);
        if (Records.Levels.Data?.CurrentLevel is not { } next)
            Log.Told("All levels complete!", this);
        else if (!IsSettingUp)
            setUp = Run(SetUp(next));
    }

    public void StartGame(bool revive)
    {
        if (IsSettingUp || currentUnit is null)
            return;
        if (revive)
        {
            // His passenger is gone with the accident: another one like him gets out at the goal.
            var passenger = currentLevel?.Passenger.Alive()?.Copy();
            currentUnit.Revive();
            if (passenger is not null)
            {
                currentLevel!.CreatePassenger(passenger);
                passenger.Active = false;
            }
            currentLevel?.DeleteCrashes();
            currentLevel?.ResetSpawns();
            return;
        }
        currentUnit.StartGame();
        if (currentDataLevel?.Reference is { } design)
            currentLevel?.StartGame((ReferenceRewardUniversal)design.Reward.Clone());
        StaticType.UI.Reaction(Message.UnitInstantiated, currentUnit);
    }

    void OnEndMove(VehicleRovanta vehicle, bool result)
    {
        vehicle.CanMove = false;
        if (!result)
        {
            StaticType.UI.Reaction(Message.RequestPage, Page.Fail, vehicle.DistancePercent);
            return;
        }
        // Or it would roll out of the picture.
        vehicle.Body.Drag = 5;
        Sounds?.Play(Tones.Gate);
        Run(LetOut(vehicle, currentLevel?.Passenger));
        // The result page moves on to the next level at once.
        var next = (int)Records.Levels.Data!.Current + 1;
        StaticType.UI.Reaction(Message.RequestPage, Page.Result, currentDataLevel, currentLevel);
        Run(Stages.BuildAhead(next));
    }

    // He would stand behind the paints of the garage.
    void ShowPassenger(bool isShown)
    {
        if (currentLevel?.Passenger.Alive() is { } passenger && (isHidden || !isShown))
            passenger.Active = isShown;
        isHidden = !isShown;
    }

    // Once the vehicle stands.
    static IEnumerator<Wait> LetOut(VehicleRovanta vehicle, SceneObject? passenger)
    {
        yield return Wait.Seconds(0.9f);
        if (!passenger.IsAlive() || UI?.CurrentPage != Page.Result)
            yield break;
        passenger.Active = true;
        passenger.Get<Waving>()?.GetOut(vehicle.Transform);
    }

    // While somebody drives, a save would cost him frames.
    static void AllowSave(bool isAllowed) => Profile?.AllowSave = isAllowed;

    // Road and vehicle change between two pictures: in the next one he stands at the new stop already.
    IEnumerator<Wait> SetUp(DataLevel next)
    {
        yield return Wait.Frame;
        var isNew = next != currentDataLevel;
        if (isNew)
        {
            if (LoadLevel(next) is not { } template)
                yield break;
            template.Init();
            currentLevel = template.Copy();
            Dress(currentLevel, next);
        }
        // He who got in before an accident is gone.
        if (Passengers.RandomElement() is { } passenger)
            currentLevel!.CreatePassenger(passenger.Copy());
        // The garage may be open already.
        ShowPassenger(!isHidden);
        Place(currentLevel!, isNew);
        yield return Wait.Frame;
        currentLevel!.ResetSpawns();
        currentLevel.ResetBonus();
    }

    // A level that can't be loaded leaves the controller able to try again.
    LevelRovanta? LoadLevel(DataLevel next)
    {
        // Roads are large, and nobody drives all of them in one evening.
        if (currentDataLevel?.Reference is { } last)
            ResourcesLoader?.Unload(last.TemplatePath);
        currentDataLevel = null;
        currentLevel.Alive()?.Object.Destroy();
        currentLevel = null;
        var path = next.Reference?.TemplatePath ?? "";
        var template = ResourcesLoader?.Load<LevelRovanta>(path);
        if (template is null)
            Log.Error($"Prefab of {next.ReferenceId} is NULL: {path}", this);
        else
            currentDataLevel = next;
        return template;
    }

    void Dress(LevelRovanta level, DataLevel data)
    {
        if (Buildings.RandomElement() is { } start && Buildings.RandomElement() is { } end)
            level.CreateBuildings(start.Copy(), end.Copy());
        var country = (int)(data.Reference?.Color ?? -1);
        if (country == -1)
            country = Chance.Range(0, LevelTextures.Count);
        if (country < LevelTextures.Count)
            LevelMaterial.Texture = LevelTextures[country];
        if (country < LevelColors.Count)
            cameraSystem?.Get<RoadView>()?.Haze = LevelColors[country];
    }

    void Place(LevelRovanta level, bool isNew)
    {
        if (currentUnit is null)
        {
            if (ResourcesLoader?.Load<VehicleRovanta>(VehicleRovanta.TemplatePath) is not { } template)
                return;
            currentUnit = template.Copy();
            currentUnit.OnEndMove.Add(OnEndMove);
        }
        (currentUnit.Camera, currentUnit.LevelRovanta) = (cameraSystem, level);
        currentUnit.Object.Name = "[Player]";
        currentUnit.Init(true);
        if (level.PlayerSpawn is not { Way: { } way } spawn)
            return;
        currentUnit.Transform.Rotation = spawn.Transform.Rotation;
        currentUnit.SetWay(way, isNew ? null : way.GetByType(WaypointType.Stop));
    }
}
