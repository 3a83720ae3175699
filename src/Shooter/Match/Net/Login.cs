namespace Fairground.Shooter.Net;

/// <summary>A field for a name. No game uses it yet.</summary>
public sealed class Login : Component
{
    public TextField? Input { get; set; }

    public void Change(string text) { }
}
