using Fairground.Trials;

// How a game's economy goes, for people of several kinds:
// dotnet run -c Release --project tools/Trials [fusemark|grovil] [hour|days|years] [seed]
// Or how often a newcomer wins in the city, by town and rank:
// dotnet run -c Release --project tools/Trials rookmere [town] [rank] [matches]
if (args.FirstOrDefault() == "rookmere")
{
    Duels.Run(args[1..]);
    return;
}
// Or how nights on the farm end: dotnet run -c Release --project tools/Trials noxhall [first seed] [matches] [level] [survivor]
if (args.FirstOrDefault() == "noxhall")
{
    Nights.Run(args[1..]);
    return;
}
// Or how often a newcomer wins a round in the canyon, and what becomes of who stands in the open:
// dotnet run -c Release --project tools/Trials tarnvey [rounds] [rank|open] [first seed]
if (args.FirstOrDefault() == "tarnvey")
{
    Rounds.Run(args[1..]);
    return;
}
IEnumerable<Func<Person>> people = args.Contains("grovil")
    ? Gardener.Kinds.Select(static kind => (Func<Person>)(() => new Gardener(kind)))
    : Captain.Kinds.Select(static kind => (Func<Person>)(() => new Captain(kind)));
var seed = int.TryParse(args.LastOrDefault(), out var number) ? number : 1;
foreach (var come in people)
{
    using var person = come();
    person.Seed = seed;
    Console.WriteLine(args.FirstOrDefault(static wish => wish is "hour" or "years") switch
    {
        "hour" => Plans.FirstHour(person),
        "years" => Plans.Years(person),
        _ => Plans.Days(person),
    });
}
