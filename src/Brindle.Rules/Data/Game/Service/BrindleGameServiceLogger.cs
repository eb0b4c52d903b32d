/*
 * Records the way of a command through a table's game by handing a labelled text to the inherited
 * Write. A posted command is logged before it goes to the channel, and a received one before it is
 * parsed, so even a damaged text shows up ahead of its failure.
 */
using Kestrova.Common.Data.Game.Service.Net;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Game.Service;

/// <summary>What a table sends and receives.</summary>
public sealed class BrindleGameServiceLogger : GameLog
{
    private const string Header = "BrindleGameService: ";

    public void LogPosted(string command) => Write($"{Header}Posted", command);

    /// <summary>
    /// A refused command was never built or posted, so only its kind and the error can be logged.
    /// </summary>
    public void LogRefused(GameCommandId commandId, ErrorVariant error) => Write($"{Header}Refused", $"{commandId}: {error}");

    public void LogReceived(string command) => Write($"{Header}Received", command);

    public void LogFailed(Exception exception) => Write($"{Header}Failed", exception.Message);
}
