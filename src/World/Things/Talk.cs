namespace Fairground.World;

static class Talk
{
    /// <summary>Both hear each other, if the other one is there.</summary>
    public static void TalkTo(this StaticBehaviour service, StaticType type)
    {
        service.Hear(type);
        if (type.Instance() is ISubscriber other)
            service.AddSubscriber(other);
    }
}
