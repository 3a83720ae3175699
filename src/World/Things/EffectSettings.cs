using System.Numerics;

namespace Fairground.World;

/// <summary>What is to be seen when something happens to a thing. Whoever has it among its subscribers can ask for it.</summary>
public sealed class EffectSettings : BehaviourBase, IEffectSettings, ISubscriber
{
    Dictionary<EffectTarget, EffectSetting>? dictionary;

    /// <summary>Of several for one occasion the last counts.</summary>
    public List<EffectSetting> Settings { get; } = [];

    [NotAuthored]
    public string Description { get => $"[EffectSettings] {Name}"; set => Object.Name = value; }

    Dictionary<EffectTarget, EffectSetting> ByTarget
    {
        get
        {
            if (dictionary is not null)
                return dictionary;
            dictionary = [];
            foreach (var setting in Settings)
                dictionary[setting.Target] = setting;
            return dictionary;
        }
    }

    public Transform? Play(EffectTarget target, Vector3 point, Quaternion rotation) =>
        ByTarget.TryGetValue(target, out var setting) ? Effects?.Play(setting.Id, point, rotation) : null;

    public void SetEffect(EffectTarget target, int effectId)
    {
        if (ByTarget.TryGetValue(target, out var setting))
            setting.Id = effectId;
    }

    public void SetEffect(EffectTarget target, int effectId, IEnumerable<Transform> points)
    {
        var setting = new EffectSetting { Target = target, Id = effectId };
        setting.Points.AddRange(points);
        ByTarget[target] = setting;
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.EffectRequest || !ByTarget.TryGetValue(parameters.Get<EffectTarget>(), out var setting))
            return;
        if (parameters.Get<Transform>() is { } place)
        {
            Effects?.Play(setting.Id, place, setting.SetParent);
            return;
        }
        if (setting.Points.Count == 0)
            Effects?.Play(setting.Id, Transform, setting.SetParent);
        foreach (var point in setting.Points)
            Effects?.Play(setting.Id, point, setting.SetParent);
    }
}

/// <summary>One effect for one occasion.</summary>
public sealed class EffectSetting
{
    public EffectTarget Target { get; set; } = EffectTarget.Shot;

    /// <summary>Its number; -1 for none.</summary>
    public int Id { get; set; } = -1;

    /// <summary>Where it plays; without any, at the thing itself.</summary>
    public List<Transform> Points { get; } = [];

    /// <summary>It goes along with its point.</summary>
    public bool SetParent { get; set; }
}
