using System.Numerics;

namespace Fairground.Bench;

/// <summary>10,000 objects, each moved by its own component.</summary>
static class Movers
{
    public static SceneObject Make()
    {
        var all = new SceneObject();
        for (var i = 0; i < 10_000; i++)
        {
            var thing = new SceneObject { new Mover() };
            thing.Transform.LocalPosition = new Vector3(i % 300, i / 300, 0);
            all.Add(thing);
        }
        return all;
    }
}

/// <summary>The work that every moving thing of a game does in a frame.</summary>
sealed class Mover : Component
{
    const float Speed = 30;
    const float End = 300;

    protected internal override void OnUpdate()
    {
        var position = Transform.LocalPosition;
        position.X += Speed * Time.Delta;
        if (position.X > End)
            position.X = 0;
        Transform.LocalPosition = position;
    }
}
