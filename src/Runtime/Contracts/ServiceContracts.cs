namespace Fairground.Runtime;

// Services that are found by these contracts; the members come with the services themselves.

/// <summary>Finds units by the colliders that are hit.</summary>
public interface ICollidersContainer;

/// <summary>Finds what a hit collider is made of.</summary>
public interface IColliderInfoContainer;

/// <summary>Things of a match that break.</summary>
public interface ICrashableContainer;

/// <summary>Ways over walkable ground.</summary>
public interface INavigation;

/// <summary>The objectives of a match.</summary>
public interface IQuestDispatcher;

/// <summary>Drops boxes with new units.</summary>
public interface ICaseGenerator;

/// <summary>What all bonuses together make of a number.</summary>
public interface ISummaryInfo
{
    /// <summary>Null when nothing changes that number.</summary>
    DataBonusSummary? GetSummary(SettingName settingName);
}

/// <summary>Makes effects that act on units for a time.</summary>
public interface IImpactFactory;

/// <summary>Makes what bots do next.</summary>
public interface IActionsFactory;

/// <summary>Places where units come back.</summary>
public interface IRespawnController;

/// <summary>Actions of a match that several take part in.</summary>
public interface IActionDispatcher;

/// <summary>Animates far units less often.</summary>
public interface IAnimationController;
