/*
 * Turns the trigger callbacks of each stretch of water into two static signals carrying the
 * collider and the water, so listeners need no reference to a particular one.
 */
namespace Fairground.Rookmere;

/// <summary>Water that one drowns in.</summary>
public sealed class WaterComponent : MultipleComponentBase<WaterComponent>, ITriggerEnter, ITriggerExit
{
    public static readonly Signal<Collider, WaterComponent> OnFallWater = new();

    public static readonly Signal<Collider, WaterComponent> OnOutWater = new();

    void ITriggerEnter.OnTriggerEnter(Collider other) => OnFallWater.Raise(other, this);

    void ITriggerExit.OnTriggerExit(Collider other) => OnOutWater.Raise(other, this);
}
