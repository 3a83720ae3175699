using Fairground.Trials;

// How a game's economy goes, for people of several kinds:
// dotnet run -c Release --project tools/Trials [hour|days|years]
foreach (var kind in Captain.Kinds)
{
    using var captain = new Captain(kind);
    Console.WriteLine(args.FirstOrDefault() switch
    {
        "hour" => Plans.FirstHour(captain),
        "years" => Plans.Years(captain),
        _ => Plans.Days(captain),
    });
}
