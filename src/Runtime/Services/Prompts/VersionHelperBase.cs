namespace Fairground.Runtime;

/// <summary>Tells the player once what a new version brings. No game uses it yet.</summary>
public class VersionHelperBase
{
    /// <summary>The version that he was last told of.</summary>
    public ReferenceGetter VersionInfo { get; set; } = CommonRecords.Version;

    public string NewVersionCaption { get; set; } = "label_version_caption";

    public string NewVersionText { get; set; } = "label_version_text";

    public virtual void Init()
    {
        if (VersionInfo.GetData<DataString>() is not { } told || told.Value == Platform.Version)
            return;
        BehaviourBase.EventsQueue?.AddToQueue(StaticType.UI, Message.RequestPage, immediate: true, priority: 10,
            Page.UpdateInfo, NewVersionCaption, NewVersionText);
        told.Set(Platform.Version);
    }
}
