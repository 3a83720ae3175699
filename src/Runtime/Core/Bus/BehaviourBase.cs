/*
 * Gives components typed access to services through static properties. Most reads go to
 * Service<T>.At, which returns the remembered object while it is alive and otherwise asks
 * StaticContainer by key. A StaticBehaviour enters that container when it wakes and leaves it when
 * it is destroyed, so what a read finds depends on who has woken by then. The memory is shared by
 * all components, and a few properties can also be set by hand.
 */
namespace Fairground.Runtime;

/// <summary>
/// The base of nearly every component: names the common services, so that nobody has to look them up. Each is
/// null while there is none.
/// </summary>
public abstract class BehaviourBase : Component
{
    /// <summary>
    /// A miss is not remembered: a read before the service has woken gives null, and the next read
    /// asks the container again. Callers must therefore allow for null, as StaticBehaviour does
    /// when it leaves the UI.
    /// </summary>
    public static IUI? UI => Service<IUI>.At(StaticType.UI);
    public static IStatistics? Statistics => Service<IStatistics>.At(StaticType.Statistics);
    public static IEffects? Effects => Service<IEffects>.At(StaticType.Effects);
    public static IScenesManager? ScenesManager => Service<IScenesManager>.At(StaticType.ScenesManager);

    /// <summary>
    /// Has no key of its own: with nothing put here, the lookup goes to the object under the
    /// ScenesManager key.
    /// </summary>
    public static ILevelController? LevelController
    {
        get => Service<ILevelController>.At(StaticType.ScenesManager);
        // Fills the memory of this contract alone and registers nothing in StaticContainer, so a
        // lookup by StaticType doesn't see the change.
        set => Service<ILevelController>.Put(value);
    }

    public static IRankSystem? RankSystem => Service<IRankSystem>.At(StaticType.RankSystem);

    public static IPlayerValdren? PlayerData
    {
        get => Service<IPlayerValdren>.At(StaticType.PlayerData);
        // Null clears the memory, and the next read falls back to the PlayerData key.
        set => Service<IPlayerValdren>.Put(value);
    }

    public static ILocalization? Localizator => Service<ILocalization>.At(StaticType.Localization);
    public static IGameManager? GameManager => Service<IGameManager>.At(StaticType.GameManager);
    /// <summary>
    /// Shares its key with GameManager but is remembered apart, because the memory goes by
    /// contract. If another object takes the key, each of the two switches only once its own
    /// remembered object is destroyed.
    /// </summary>
    public static IGameController? GameController => Service<IGameController>.At(StaticType.GameManager);
    public static IInput? InputController => Service<IInput>.At(StaticType.Input);
    public static ISounds? Sounds => Service<ISounds>.At(StaticType.Sounds);
    public static ICollidersContainer? CollidersContainer =>
        Service<ICollidersContainer>.At(StaticType.CollidersContainer);
    public static IColliderInfoContainer? ColliderInfoContainer =>
        Service<IColliderInfoContainer>.At(StaticType.CollidersContainer);
    public static IMainCamera? MainCamera => Service<IMainCamera>.At(StaticType.MainCamera);

    public static ICameraController? CameraController
    {
        // After a put this can be another object than MainCamera, though both ask under the same
        // key.
        get => Service<ICameraController>.At(StaticType.MainCamera);
        set => Service<ICameraController>.Put(value);
    }

    public static IDevelopmentInfo? DevelopmentInfo => Service<IDevelopmentInfo>.At(StaticType.DevelopmentInfo);
    public static ITaskDispatcher? TaskDispatcher => Service<ITaskDispatcher>.At(StaticType.TaskDispatcher);
    public static ICrashableContainer? CrashableContainer =>
        Service<ICrashableContainer>.At(StaticType.CrashableContainer);
    public static INavigation? Navigation => Service<INavigation>.At(StaticType.Navigation);
    public static IQuestDispatcher? QuestDispatcher => Service<IQuestDispatcher>.At(StaticType.QuestDispatcher);
    public static IAIDispacther? AIDispacther => Service<IAIDispacther>.At(StaticType.AIDispatcher);
    public static IProfileCommon? Profile => Service<IProfileCommon>.At(StaticType.ProfileCommon);
    /// <summary>
    /// Cast anew from the profile at each read, with no memory of its own; null also when the
    /// profile is no IPayer.
    /// </summary>
    public static IPayer? Payer => Profile as IPayer;
    public static IReferencesContainer? ReferencesContainer =>
        Service<IReferencesContainer>.At(StaticType.ReferencesContainer);
    public static IFiles? Files => Service<IFiles>.At(StaticType.Files);
    public static IDragAndDropController? DragAndDrop =>
        Service<IDragAndDropController>.At(StaticType.DragAndDropController);
    public static ICaseGenerator? CaseGenerator => Service<ICaseGenerator>.At(StaticType.CaseGenerator);
    public static IEventsQueue? EventsQueue => Service<IEventsQueue>.At(StaticType.EventsQueue);
    public static ICoroutines? Coroutines => Service<ICoroutines>.At(StaticType.Coroutines);
    public static IResourcesLoader? ResourcesLoader => Service<IResourcesLoader>.At(StaticType.ResourcesLoader);

    public static IMusic? MusicController
    {
        get => Service<IMusic>.At(StaticType.Music);
        // The value put here wins over the Music key while it lives: after putting A, reads give A
        // even if B registers under the key.
        set => Service<IMusic>.Put(value);
    }

    public static ISummaryInfo? SummaryInfo => Service<ISummaryInfo>.At(StaticType.SummaryInfo);
    public static IImpactFactory? ImpactFactory => Service<IImpactFactory>.At(StaticType.ImpactFactory);
    public static IActionsFactory? ActionsFactory => Service<IActionsFactory>.At(StaticType.ActionsFactory);
    public static IRespawnController? RespawnController => Service<IRespawnController>.At(StaticType.RespawnController);
    public static IActionDispatcher? ActionDispatcher => Service<IActionDispatcher>.At(StaticType.ActionDispatcher);
    public static IUpdateSystem? UpdateSystem => Service<IUpdateSystem>.At(StaticType.UpdateSystem);
    public static IVibrationSystem? VibrationSystem => Service<IVibrationSystem>.At(StaticType.VibrationSystem);
    public static IPool? Pool => Service<IPool>.At(StaticType.Pool);
    public static IGameInformer? GameInformer => Service<IGameInformer>.At(StaticType.GameInformer);
    public static IADS? AdsManager => Service<IADS>.At(StaticType.AdsManager);
    public static ITweenAnimation? TweenEngine => Service<ITweenAnimation>.At(StaticType.TweenEngine);
    public static IAnimationController? AnimationController =>
        Service<IAnimationController>.At(StaticType.AnimationController);
    /// <summary>
    /// A new property needs a contract that isn't used with another key: two keys for one contract
    /// would share one memory, and both would return whichever was found first.
    /// </summary>
    public static IAnalytics? Analytics => Service<IAnalytics>.At(StaticType.Analytics);
}
