namespace Fairground.Runtime;

/// <summary>
/// Short ways that all games share, each topic in a file of its own beside what it is about: parameters of messages,
/// amounts, durations and colours as texts, chance, places on the screen, buttons, labels and pictures. Services, records
/// and tables are reached by <see cref="ExtensionsBase"/>. Some things go by other names than one may look for:
/// <code>
/// FindRecursively, FindDeepChild     SceneObject.Descendant(name)
/// GetOrAdd(sceneObject)              SceneObject.GetOrAdd&lt;T>()
/// SetParentEmpty                     SetParent(parent)
/// Instantiate, DeepCopy              SceneObject.Copy, Settings.Clone, record.Clone
/// SetAlpha, GetColor                 Color.WithAlpha, Color.Hex
/// OnVoidEvent, OnBoolEvent...        SceneEvent, SceneEvent&lt;T>
/// GetRandomRange                     GetRandom(from, to)
/// GetNegative_50x50                  _50x50() ? -value : value
/// CurrentTime(), GetUnixEpoch        ExtensionsBase.CurrentTime, GetTimestamp
/// Convert, ToList                    what the language has: Cast, ToList
/// </code>
/// What <see cref="QeltToolBox"/> had in common with this class is here alone.
/// </summary>
public static partial class ExtensionMethods;
