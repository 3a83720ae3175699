namespace Fairground.Noxhall;

/// <summary>What has a button beside it, for whoever shows that button.</summary>
public interface IContextObject
{
    /// <summary>The button can be pressed from now on, or no longer.</summary>
    Action<bool>? OnInteractable { get; set; }

    Action<bool>? OnSetVisible { get; set; }

    /// <inheritdoc cref="IInteractiveProcessor.OnMiniGameIntervalCallback"/>
    Action<IActor, bool, float>? OnProcessorMiniGameInterval { get; set; }

    Action<bool>? OnProcessorMiniGameInteract { get; set; }

    Action<float>? OnChanceChange { get; set; }

    Action<IActor?>? OnStartInteract { get; set; }

    Action<IActor?>? OnStopInteract { get; set; }

    string Name { get; }

    /// <summary>What the player reads while he uses it.</summary>
    string TextKey { get; }

    string Icon { get; }

    string IconBG { get; }

    string IconBorder { get; }

    /// <summary>The button shows itself only when the player comes near.</summary>
    bool HideOnStart { get; }

    Transform Point { get; }

    void OnClick();
}
