namespace Fairground.Rookmere;

/// <summary>The cars that drive through a town all day, one on each of its rounds.</summary>
static class StreetCars
{
    const float East = 90;

    public static SceneObject Of(Town town)
    {
        var cars = new SceneObject("Traffic");
        foreach (var (number, between) in town.Crossings(town.Traffic).Chunk(2).Index())
        {
            var corners = Rounds.Corners(between[0], between[1]);
            var car = CarModels.Everyday(number);
            car.Add(new AutoCarLogic());
            cars.Add(car.Put((corners[0] + corners[1]) / 2, East));
        }
        return cars;
    }
}
