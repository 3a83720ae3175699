namespace Fairground.Shooter;

/// <summary>Changes what a unit looks like when a message says so.</summary>
public interface ICustomizer : ISubscriber;

/// <summary>Shows whose side a unit is on.</summary>
public sealed class DiffuseChanger : Component, ICustomizer
{
    int team;

    public List<Drawer> Renderers { get; } = [];

    /// <summary>One for each side.</summary>
    public List<Texture> Textures { get; set => Show(field = value); } = [];

    [NotAuthored]
    public string Description { get => $"[DiffuseChanger] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.SetTeam)
            return;
        team = parameters.Get<int>();
        Show(Textures);
    }

    protected override void OnStart() => Show(Textures);

    void Show(List<Texture> textures)
    {
        if (textures.Count == 0 || Object?.Scene is null)
            return;
        var texture = textures[Math.Clamp(team, 0, textures.Count - 1)];
        foreach (var part in Renderers)
        {
            if (part.IsAlive())
                part.OwnMaterial.Texture = texture;
        }
    }
}
