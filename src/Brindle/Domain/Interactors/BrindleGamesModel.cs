/*
 * Lists the games that the repository offers and finds one by its id.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc cref="IBrindleGamesModel"/>
public sealed class BrindleGamesModel(IBrindleGamesRepository gamesRepository) : IBrindleGamesModel
{
    public BrindleGamesModel() : this(new BrindleGamesRepository())
    {
    }

    public List<BrindleGame> GetBrindleGames() => gamesRepository.GetBrindleGames();

    /// <summary>
    /// Searches the list anew each time and takes the first match; an unknown id causes no
    /// exception.
    /// </summary>
    public BrindleGame? GetBrindleGame(BrindleGameId id) => GetBrindleGames().Find(game => game.Id == id);
}
