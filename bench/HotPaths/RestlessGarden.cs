/*
 * Plants nine beds with the same jerking plant and measures either the median time of a frame or
 * the bytes it allocates. Both entry points start with Begin, which resets the game, adds the
 * tween engine and fills the beds. Bed puts together by hand the objects that SlotAnimations works
 * on.
 */
using System.Numerics;
using Fairground.Grovil;

namespace Fairground.Bench;

/// <summary>Nine full beds, all of whose plants jerk: far more movement than any plant of the garden makes.</summary>
static class RestlessGarden
{
    const int Beds = 9;

    public static double MeasureTime(int rounds)
    {
        Begin();
        return Rounds.Time(rounds, Rounds.PlayFrame);
    }

    public static double MeasureMemory(int rounds)
    {
        Begin();
        // As many frames go by unmeasured as are measured afterwards, so that what is allocated
        // only at the start isn't counted.
        for (var i = 0; i < rounds; i++)
            Rounds.PlayFrame();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < rounds; i++)
            Rounds.PlayFrame();
        // This is a mean, so a single allocation shows: 500 bytes once in 5000 frames give 0.1.
        // Only the current thread is counted.
        return (GC.GetAllocatedBytesForCurrentThread() - before) / (double)rounds;
    }

    static void Begin()
    {
        Game.Reset();
        Scenes.Main.Add(new SceneObject { new TweenEngineAPI() });
        Rounds.PlayFrame();
        var plants = new ReferencePlants
        {
            ["restless"] = new() { SeedsDensity = SeedsImageDensity.C24, SeedsAnimation = SeedsImageAnimation.Jerk },
        };
        var plant = new DataPlant { ReferenceId = "restless", ReferenceCollection = plants };
        var canvas = new SceneObject("Canvas") { new Canvas() };
        Scenes.Main.Add(canvas);
        for (var i = 0; i < Beds; i++)
        {
            var bed = Bed();
            canvas.Add(bed);
            bed.Get<SlotAnimations>()!.PlantImages(plant);
        }
    }

    static SceneObject Bed()
    {
        // The two images are shared: the pair refers to them, and the child objects below carry
        // the same instances as components.
        var pair = new PlantPair { Plant = new Image { Picture = Icons.Gem }, Shadow = new Image { Picture = Icons.Coin } };
        var plant = new SceneObject("Plant") { pair, new SceneObject("Shadow") { pair.Shadow }, new SceneObject("Picture") { pair.Plant } };
        plant.Active = false;
        pair.Plant.Rect.Pivot = new Vector2(0.5f, 0.1f);
        var bed = new SceneObject("Bed") { new SlotAnimations { PlantRect = pair }, plant };
        // This can be set only once the bed exists, since it is the bed's own Rect.
        bed.Get<SlotAnimations>()!.PlantsParent = bed.Rect!;
        return bed;
    }
}
