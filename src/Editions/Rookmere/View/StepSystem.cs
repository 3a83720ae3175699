/*
 * Calls Check on each registered StepController in every update, in the order of their list.
 */
namespace Fairground.Rookmere;

/// <summary>Listens to everybody's steps.</summary>
public sealed class StepSystem : BehaviourBase
{
    protected override void OnUpdate()
    {
        for (var i = 0; i < StepController.Items.Count; i++)
            StepController.Items[i].Check();
    }
}
