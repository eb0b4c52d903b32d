using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>The variants that are offered.</summary>
public interface IBrindleGamesModel
{
    List<BrindleGame> GetBrindleGames();

    BrindleGame? GetBrindleGame(BrindleGameId id);
}
