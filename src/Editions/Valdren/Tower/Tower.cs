using System.Numerics;

namespace Fairground.Valdren;

public interface ITowerValdren
{
    IReadOnlyList<TowerLevel> TowerBlocks { get; }

    /// <summary>Over the tower: the menu hangs its bar there.</summary>
    Transform? MenuPoint { get; }

    void DeactivateAllVisually();
}

/// <summary>Stands on the home island and grows by a floor whenever there are stars enough. Other heroes live around it.</summary>
public sealed class Tower : BehaviourBase, ITowerValdren, ISubscriber
{
    /// <summary>Behind the way, on the home island.</summary>
    internal static readonly Vector3 Place = new(6.4f, 0, 4.6f);

    const int VibrationMilliseconds = 400, BuildSteps = 50;

    const float AboveRoof = 8.4f;

    /// <summary>A new floor comes from below, and a bit from behind.</summary>
    static readonly Vector3 move = new(0, TowerModel.FloorHeight, -0.2f);

    /// <summary>Its windows and its sign come out of the wall last: they would show through the floor below.</summary>
    static readonly Vector3 frontMove = new(0, 0, -2);

    readonly Dictionary<DataUnitValdren, UnitFakeValdren> spawnedSkins = [];
    Routine? growth;

    public ReferenceGetter Data { get; init; } = Records.Tower;

    public Transform? MenuPoint { get; set; }

    /// <summary>From below to above.</summary>
    public List<TowerLevel> Blocks { get; init; } = [];

    public IReadOnlyList<TowerLevel> TowerBlocks => Blocks;

    /// <summary>Where heroes stand.</summary>
    public List<Transform> SpawnPoints { get; init; } = [];

    public SoundGetter ImproveTowerSound { get; set; } = Tones.Floor;

    [NotAuthored]
    public string Description { get => $"{"[Tower]".Color("green")} {Name}"; set { } }

    /// <summary>A floor is on its way, or there are stars enough for one.</summary>
    internal bool IsGrowing => growth is { IsRunning: true }
        || TowerData is { Max: false, CurrentGrade: { } floor } tower && Payer is { } payer && tower.Available(floor, payer);

    internal long Floors => TowerData?.Level ?? 0;

    DataTowerValdren? TowerData => Data.GetData<DataTowerValdren>();

    static DataUnitsValdren? Skins => Records.Heroes.Data;

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        WhenDestroyed(() => Skins?.OnChangedCollection.Remove(UpdateSkins));
        UpdateTowerData();
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message is Message.RespawnRequest or Message.Reload or Message.ProfileLoaded)
            UpdateTowerData();
        else if (message == Message.TowerBuild)
            Build();
    }

    // A floor that is bought makes the menu ask for the next one at once: each call shows the floor that it has bought.
    void Build()
    {
        if (TowerData is not { } tower || Payer is not { } payer)
            return;
        var bought = tower.Level + 1;
        if (tower.Upgrade(payer))
            ImproveVisually(bought);
    }

    public void SetTowerLevel(int level) => InstantlySetHeightAccordingToLevel(level);

    public void InstantlySetHeightAccordingToLevel(int level)
    {
        for (var i = 0; i < Blocks.Count; i++)
            Blocks[i].Object.Active = i < level;
        ShowHeight();
    }

    // The menu keeps its roof in sight, and hangs its bar over it.
    void ShowHeight()
    {
        var top = Blocks.FindLast(static block => block.Object.Active);
        var height = top is null ? 0 : top.Transform.LocalPosition.Y + TowerModel.FloorHeight;
        MenuPoint?.LocalPosition = new(0, height + AboveRoof, 0);
        CameraController?.IncreazeCameraSizeOnTowerBuilding(height / TowerModel.FloorHeight);
    }

    public void UpdateTowerData()
    {
        if (TowerData is not { } tower)
            return;
        InstantlySetHeightAccordingToLevel((int)tower.Level);
        Skins?.OnChangedCollection.Remove(UpdateSkins);
        Skins?.OnChangedCollection.Add(UpdateSkins);
        UpdateSkins();
    }

    public void ImproveVisually(long level)
    {
        if (TowerData is null)
            Log.Error("Tower/ ImproveVisually TowerData is Null", this);
        if (level < 1 || level > Blocks.Count)
            return;
        var block = Blocks[(int)level - 1];
        block.Object.Active = true;
        growth = Run(Raise(block));
    }

    IEnumerator<Wait> Raise(TowerLevel block)
    {
        var place = block.Transform.LocalPosition;
        ImproveTowerSound.Play(Transform, Transform.Position);
        VibrationSystem?.Vibrate(VibrationMilliseconds);
        for (var step = 0; step <= BuildSteps; step++)
        {
            var left = 1 - step / (float)BuildSteps;
            block.Transform.LocalPosition = place - left * move;
            block.Front?.LocalPosition = -left * frontMove;
            ShowHeight();
            yield return Wait.Seconds(Time.Step);
        }
        yield return Wait.FrameEnd;
        GivePlayerBonus(fromUpgrade: true);
    }

    /// <summary>Nothing to do at once: whoever finds a weapon asks how many floors forge it.</summary>
    public void GivePlayerBonus(bool fromUpgrade) => DeactivateAllVisually();

    public void DeactivateAllVisually() { }

    /// <summary>Whoever is bought and not worn stands somewhere around the tower.</summary>
    public void UpdateSkins()
    {
        var free = SpawnPoints.FindAll(point => point.Object.IsActive && !spawnedSkins.Values.Any(figure => figure.Spawn == point));
        foreach (var skin in Skins?.Items.OfType<DataUnitValdren>().Where(skin => skin.Bought) ?? [])
        {
            if (skin.Current)
            {
                if (!spawnedSkins.Remove(skin, out var worn))
                    continue;
                free.Add(worn.Spawn!);
                worn.Object.Destroy();
            }
            else if (free.Count > 0 && !spawnedSkins.ContainsKey(skin) && UnitFakeValdren.Template?.Copy(Object) is { } figure)
            {
                spawnedSkins[skin] = figure.Get<UnitFakeValdren>()!;
                (spawnedSkins[skin].Unit, spawnedSkins[skin].Spawn) = (skin, free.GetAtRandom(remove: true));
                spawnedSkins[skin].Init();
            }
        }
    }
}
