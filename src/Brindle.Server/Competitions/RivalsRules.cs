namespace Kestrova.Brindle.Server.Competitions;

/// <param name="Weakest">Points that the weakest rival makes in an average game.</param>
/// <param name="Strongest">Points that the strongest one makes.</param>
/// <param name="Names">By the code of their country.</param>
public sealed record RivalsRules(
    int Weakest, int Strongest, int MostGamesADay, IReadOnlyList<string> Avatars, IReadOnlyDictionary<string, IReadOnlyList<string>> Names);
