using System.Globalization;
using Kestrova.Crowd;

// A crowd of players meets on a real server, plays, leaves, dies and comes back, until so many games were played to their end:
//   dotnet run -c Release --project tests/Crowd -- 1000 [SEED]
var numbers = args.Select(static text => int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : 0).ToArray();
if (numbers.Length > 2 || numbers.Contains(0))
{
    Console.Error.WriteLine("How many games? And which seed, if you like?");
    return 2;
}

// What goes wrong at a table is told below; thousands of lines of what players do there would hide it.
Console.SetError(TextWriter.Null);
var seed = numbers.Length > 1 ? numbers[1] : Random.Shared.Next(1, int.MaxValue);
Console.WriteLine($"Seed {seed}");
using var crowd = new Crowd(players: 40, seed);
crowd.Play(numbers is [var games, ..] ? games : 1000);
Console.WriteLine(crowd.Report());
return crowd.HasFaults ? 1 : 0;
