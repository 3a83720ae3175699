using Fairground.Quiblo;
using Fairground.Runtime;

Edition[] editions = [new Quiblo()];

var wanted = args.FirstOrDefault() ?? editions[0].Name;
var edition = Array.Find(editions, edition => edition.Name.Equals(wanted, StringComparison.OrdinalIgnoreCase));
if (edition is null)
{
    Console.Error.WriteLine($"There is no game '{wanted}'. There are: {string.Join(", ", editions.Select(edition => edition.Name))}.");
    return 1;
}
if (edition.Play())
    return 0;
Console.Error.WriteLine("There is no screen to open a window on: run this from a desktop, or set DISPLAY.");
return 1;
