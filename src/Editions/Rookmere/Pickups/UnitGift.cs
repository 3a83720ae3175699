namespace Fairground.Rookmere;

/// <summary>A kind of gift: which outfit stands on it, and which record counts those that were taken.</summary>
public sealed record DataUnitGift(string DataLongId, string DataUnitId)
{
    public DataLong? DataLong => ReferenceType.Longs.GetNamed<DataLong>(DataLongId);

    public DataUnitPellix? DataUnit => ReferenceType.Units.GetNamed<DataUnitPellix>(DataUnitId);
}

/// <summary>A figure on a podium, for whoever collects them.</summary>
public sealed class UnitGift : BehaviourBase
{
    static readonly Mesh podium = new Toy()
        .Tube(Toy.Gold, 1.3f, 0.5f, new(0, 0.25f, 0), 0.1f)
        .Tube(Toy.White, 1, 0.2f, new(0, 0.6f, 0), 0.06f)
        .Build()
        .Outlined(Toy.Rim);

    DataUnitGift? gift;

    /// <summary>The number of an effect; -1 for none.</summary>
    public int GetEffect { get; set; } = -1;

    /// <summary>The number of a sound; -1 for none.</summary>
    public int GetSound { get; set; } = -1;

    /// <summary>On its day there is more in it.</summary>
    public GameEventProcessor? EventProcessor { get; set; }

    public static SceneObject Podium() => new() { new UnitGift(), new MeshDrawer { Mesh = podium } };

    public void Init(DataUnitGift newGift)
    {
        gift = newGift;
        Object.Name = $"gift[{newGift.DataLongId}]";
        if (newGift.DataUnit?.Reference is { } design && Resources.Load<SceneObject>(design.TemplatePath)?.Copy(Object) is { } figure)
            figure.Put(new(0, 0.7f, 0));
    }

    public void Get(bool isMine, PlayerPellix player)
    {
        Object.Active = false;
        if (isMine)
        {
            var count = EventProcessor?.Check() == true ? (long)EventProcessor.Reference!.Settings.ValueOf(SettingName.Count) : 1;
            gift?.DataLong?.Increment(count);
            player.IncrementStat("statuette", count);
        }
        if (GetEffect != -1)
            Effects?.Play(GetEffect, Transform.Position, System.Numerics.Quaternion.Identity);
        if (GetSound != -1)
            Sounds?.Play(GetSound, Transform.Position);
    }
}
