namespace Fairground.Engine.Tests
{
    public sealed class ResourceTests
    {
        public ResourceTests() => Game.Reset();

        [Theory]
        [InlineData("Fairground.First Fairground.Shared", "First")]
        [InlineData("Fairground.Second Fairground.Shared", "Shared")]
        [InlineData("Fairground.Second Fairground.First Fairground.Shared", "First")]
        [InlineData("Fairground.Fir", null)]
        public void The_first_root_that_has_a_path_answers(string roots, string? expected)
        {
            Resources.Use(roots.Split(' '));
            Assert.Equal(expected, Resources.Load<SceneObject>("Test//Doors/Red")?.Tag);
        }
    }
}

namespace Fairground.First
{
    using Engine;

    static class Doors
    {
        [Template("Test/Doors/Red")]
        static SceneObject Red() => new() { Tag = "First" };
    }
}

namespace Fairground.Shared.Doors
{
    using Engine;

    static class Doors
    {
        [Template("Test/Doors/Red")]
        static SceneObject Red() => new() { Tag = "Shared" };
    }
}
