/*
 * Gives the name of a game variant in the player's language; an id that is not listed gives an
 * empty text instead of an exception.
 */
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class BrindleGameNameMapper : IBrindleGameNameMapper
{
    public static IBrindleGameNameMapper Default { get; } = new BrindleGameNameMapper();

    public string Map(GameId gameId) => gameId switch
    {
        GameId.AllFives => StringId.AllFivesGameName.ToText(),
        GameId.Draw => StringId.DrawGameName.ToText(),
        GameId.Block => StringId.BlockGameName.ToText(),
        _ => "",
    };
}
