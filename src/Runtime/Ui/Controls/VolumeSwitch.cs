namespace Fairground.Runtime;

/// <summary>Switches a volume of the player's between silence and full.</summary>
public sealed class VolumeSwitch : UIBase
{
    public Toggle? Toggle { get; set; }

    /// <summary>The resource that holds it.</summary>
    public string Volume { get; set; } = "";

    protected override void OnStart()
    {
        if (Toggle is null || ReferenceType.Resources.GetNamed<DataResource>(Volume) is not { } volume)
            return;
        Toggle.IsOn = volume.Value > 0;
        Toggle.Changed.Add(isOn => volume.Set(isOn ? 1 : 0));
    }
}
