namespace Fairground.Shooter.Net;

/// <summary>A field for a name that nobody asks for yet.</summary>
public sealed class Login : Component
{
    public TextField? Input { get; set; }

    public void Change(string text) { }
}
