/*
 * Rebuilds a save and its token from one row, so a query has to select all seven columns read
 * here. The token is passed on as stored; comparing it with the save is the job of
 * LocalGameSaveAuthenticator.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Games.Local;

/// <summary>Reads a row of GAMES_SAVES.</summary>
public sealed class LocalGameSaveFromCursorMapper : IMapper<ICursor, LocalGameSave>
{
    public LocalGameSave Map(ICursor input) => new(
        new GameSave(
            input.GetString(GamesSavesScheme.UserId),
            input.GetString(GamesSavesScheme.SaveId),
            input.GetString(GamesSavesScheme.GameId),
            input.GetString(GamesSavesScheme.Data),
            input.GetLong(GamesSavesScheme.CreatedAt),
            input.GetLong(GamesSavesScheme.UpdatedAt)),
        input.GetString(GamesSavesScheme.Token));
}
