namespace Fairground.Rookmere;

/// <summary>What a person of the city consists of, his looks among it.</summary>
public sealed class ColliderInfo : World.ColliderInfo
{
    /// <summary>How fast people turn to where they aim.</summary>
    const float TurnSpeed = 14;

    SceneObject? model;

    /// <summary>The template of the looks. Others can be put on later.</summary>
    public string ModelPath { get; set; } = CityUnit.ModelPath;

    /// <summary>Made when it is first asked for.</summary>
    public SceneObject? Model => model ??= MakeModel();

    [MustCallBase]
    protected override void OnDestroy()
    {
        base.OnDestroy();
        model?.Destroy();
    }

    SceneObject? MakeModel()
    {
        if (Resources.Load<SceneObject>(ModelPath) is not { } template)
        {
            Log.Error($"{Name} has no model '{ModelPath}': write a template under that path.", this);
            return null;
        }
        var made = template.Copy();
        made.Transform.Position = Transform.Position;
        if (made.Get<AnimatorSystemBase>() is null)
            made.Add(new AnimatorSystemBase { LogicType = AnimatorLogicType.SimplePack, AngularSpd = TurnSpeed });
        return made;
    }
}
