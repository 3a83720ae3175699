using Fairground.Tools;

// Makes the levels after the teaching ones: for each silhouette one of middling and one of greater length.
// Usage: dotnet run -c Release --project tools/QuibloLevels [tries] > found.txt
var tries = args.Length > 0 ? int.Parse(args[0]) : 20000;
var shapes = File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "shapes.txt"));
var jobs = ("\n" + shapes).Split("\n= ", StringSplitOptions.RemoveEmptyEntries)
    .Select(block => block.TrimEnd().Split('\n'))
    .SelectMany((lines, number) => new[] { (lines, number, wanted: 8 + number % 8), (lines, number, wanted: 18 + number % 15) })
    .ToList();

var found = jobs.AsParallel()
    .Select(job => new MazeMaker(job.lines[0].Trim(), job.lines[1..], job.number * 31 + job.wanted).Search(tries, job.wanted))
    .Where(level => level is not null)
    .Select(level => level!.Value)
    .OrderBy(level => level.Moves)
    .ToList();

foreach (var (maze, rows, moves) in found)
    Console.WriteLine($"= {maze.Name} ({moves})\n{string.Join('\n', rows.Select(row => row.TrimEnd()))}\n");
