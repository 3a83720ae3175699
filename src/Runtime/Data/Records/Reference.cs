namespace Fairground.Runtime;

/// <summary>A design record with a template: a model, a row or whatever else stands for it in a scene.</summary>
public abstract class Reference : ReferenceName
{
    SceneObject? templateObject;

    public string TemplatePath { get; set; } = "";

    /// <summary>Null when there is none.</summary>
    public SceneObject? TemplateObject
    {
        get => templateObject ?? BehaviourBase.ResourcesLoader?.Load<SceneObject>(TemplatePath);
        set => templateObject = value;
    }

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("templatePath", TemplatePath);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is not null)
            TemplatePath = data.Extract<string>("templatePath") ?? "";
    }
}
