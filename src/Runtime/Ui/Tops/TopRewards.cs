namespace Fairground.Runtime;

/// <summary>Calls the player, at home, to what his place in a round that is over has earned him.</summary>
public sealed class TopRewards : BehaviourBase, ISubscriber
{
    string ISubscriber.Description { get => Name; set => Object.Name = value; }

    static DataTops? Tops => ReferenceType.Tops.GetDatas<DataTops>();

    protected override void OnStart() => this.Hear(StaticType.UI);

    // A copy from the server is another profile.
    void ISubscriber.Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.ProfileLoaded || Tops is not { } tops)
            return;
        foreach (var record in tops.Items)
            ((DataTop)record).Show = false;
        tops.OnChangedCollection.Remove(Tell);
        Listen(tops.OnChangedCollection, Tell);
        Tell();
    }

    [Template("SystemInstantiator/TopRewards")]
    static SceneObject Service() => [new TopRewards()];

    static void Tell()
    {
        foreach (var record in Tops?.Items ?? [])
        {
            if (record is not DataTop { RewardPlace: > 0, Show: false } top)
                continue;
            top.Show = true;
            // Most places earn nothing.
            if (top.Reference?.Rewards?.GetByPlace(top.RewardPlace) is not null)
                EventsQueue?.AddForHome(priority: 0, Page.CongratulationReward, top);
        }
    }
}
