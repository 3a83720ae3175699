/*
 * Starts the simulation that the first word names and hands it the remaining words; without a
 * known first word it prints the usage. The games with an economy go through Follow(), which takes
 * each kind of player through the chosen plan, one after another.
 */
using Fairground.Trials;

const string Usage = """
    Simulated players tell what they meet: dotnet run -c Release --project tools/Trials, and then one of

    fusemark|grovil hour|days|years [seed]                how a game's economy goes, for people of several kinds
    rookmere [town] [rank] [matches]                      how often a newcomer wins in the city
    noxhall [first seed] [matches] [level] [survivor]     how nights on the farm end
    tarnvey [rounds] [rank|open] [first seed]             how often a newcomer wins a round in the canyon,
                                                          and what becomes of who stands in the open
    """;

switch (args)
{
    case ["rookmere", .. var wishes]: Duels.Run(wishes); break;
    case ["noxhall", .. var wishes]: Nights.Run(wishes); break;
    case ["tarnvey", .. var wishes]: Rounds.Run(wishes); break;
    // Select makes a player only when the loop in Follow() asks for him, by which time the one
    // before is disposed. A finished list would start all their games at once.
    case ["fusemark", .. var wishes]: Follow(Captain.Kinds.Select(static kind => new Captain(kind)), wishes); break;
    case ["grovil", .. var wishes]: Follow(Gardener.Kinds.Select(static kind => new Gardener(kind)), wishes); break;
    default: Console.WriteLine(Usage); break;
}

// Each comes when the one before has left: they share one game.
static void Follow(IEnumerable<Person> people, string[] wishes)
{
    foreach (var person in people)
    {
        using (person)
        {
            // The seed is the second word, after the plan, and 1 if left out.
            person.Seed = wishes is [_, var seed, ..] ? int.Parse(seed) : 1;
            // Any other word, or none, means days.
            Console.WriteLine(wishes.FirstOrDefault() switch
            {
                "hour" => Plans.FirstHour(person),
                "years" => Plans.Years(person),
                _ => Plans.Days(person),
            });
        }
    }
}
