using System.Numerics;

namespace Fairground.Tarnvey;

static class Grips
{
    /// <summary>Says where the hands of whoever carries it belong. One hand is enough for short things.</summary>
    public static SceneObject HeldAt(this SceneObject weapon, Vector3 right, Vector3? left = null)
    {
        var hold = new SimpleModelWeapon();
        Add(IKGoal.RightHand, right);
        if (left is { } other)
            Add(IKGoal.LeftHand, other);
        weapon.Add(hold);
        return weapon;

        void Add(IKGoal goal, Vector3 at)
        {
            var place = new SceneObject($"{goal}", at);
            weapon.Add(place);
            hold.IKElements.Add(new IKElement { Goal = goal, TargetPosition = place.Transform });
        }
    }
}
