namespace Fairground.Runtime;

/// <summary>A design record with a template: a model, a row or whatever else stands for it in a scene.</summary>
public abstract class Reference : ReferenceName
{
    SceneObject? templateObject;

    [Saved("templatePath")]
    public string TemplatePath { get; set; } = "";

    /// <summary>Null when there is none.</summary>
    public SceneObject? TemplateObject
    {
        get => templateObject ?? BehaviourBase.ResourcesLoader?.Load<SceneObject>(TemplatePath);
        set => templateObject = value;
    }
}
