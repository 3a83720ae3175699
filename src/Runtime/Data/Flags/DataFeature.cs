namespace Fairground.Runtime;

/// <summary>How far the player has come with a feature: first it is available, then he has seen it.</summary>
public class DataFeature : Data
{
    /// <summary>The player has seen it.</summary>
    [Saved("show")]
    public bool Show { get; private set; }

    [Saved("available")]
    public bool Available { get; protected set; }

    public override ReferenceFeature? Reference => base.Reference as ReferenceFeature;

    public void SetShow()
    {
        Show = true;
        Send();
    }

    /// <summary>Begins to watch what opens the feature.</summary>
    public virtual void Subscribe() { }

    public virtual bool Opened(IPayer payer) => Available;

    public override bool Reward(IPrice price, IPayer payer, long count)
    {
        Available = true;
        Send();
        return true;
    }
}

/// <summary>Opens when its counter is high enough, or by a reward.</summary>
public sealed class DataFeatureLong : DataFeature
{
    public override ReferenceFeatureLong? Reference => base.Reference as ReferenceFeatureLong;

    DataLong? Counter => Reference?.DataLong.GetData<DataLong>();

    public override void Subscribe()
    {
        // Every window that comes to show it subscribes, and windows come again.
        Counter?.OnChangedItem.Remove(OnChangedLong);
        Counter?.OnChangedItem.Add(OnChangedLong);
        OnChangedLong();
    }

    public override bool Opened(IPayer payer) => Available || Counter?.Value >= Reference?.Target;

    /// <summary>Once the player has seen the feature, its counter no longer matters.</summary>
    public void OnChangedLong()
    {
        if (Show)
            return;
        if (BehaviourBase.Payer is { } payer && Opened(payer))
            Available = true;
        Send();
    }
}
