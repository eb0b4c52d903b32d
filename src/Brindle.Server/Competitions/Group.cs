namespace Kestrova.Brindle.Server.Competitions;

/// <summary>Those who compete with one another in a season.</summary>
internal readonly record struct Group(string Competition, int Season, int League, int Number);
