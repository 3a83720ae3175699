namespace Fairground.Rookmere;

/// <summary>Falls before the city while one map goes and another comes.</summary>
public sealed class LoadingCurtainComponent : MultipleComponentBase<LoadingCurtainComponent>
{
    /// <summary>It falls, or with false it lifts.</summary>
    public static readonly Signal<bool> Show = new();

    /// <summary>Says where one is going.</summary>
    public Label? Place { get; set; }
}
