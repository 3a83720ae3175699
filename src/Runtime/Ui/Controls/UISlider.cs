namespace Fairground.Runtime;

/// <summary>Tells everybody its value whenever that changes. No game uses it yet.</summary>
public sealed class UISlider : UIBase
{
    public Message Message { get; set; } = Message.ZoomPercent;

    /// <summary>Found on the same object if it isn't named.</summary>
    public Slider? Slider { get; set; }

    protected override void Init()
    {
        base.Init();
        Slider ??= Get<Slider>();
        Slider?.Changed.Add(value => StaticType.UI.Reaction(Message, value));
    }
}
