/*
 * Contract for turning a GameId into a name as text.
 */
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Names a variant.</summary>
public interface IBrindleGameNameMapper
{
    string Map(GameId gameId);
}
