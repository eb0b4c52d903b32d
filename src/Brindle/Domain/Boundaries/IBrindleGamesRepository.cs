using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The variants that are offered, in their order.</summary>
public interface IBrindleGamesRepository
{
    List<BrindleGame> GetBrindleGames();
}
