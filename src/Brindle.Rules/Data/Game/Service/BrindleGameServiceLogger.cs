using Kestrova.Common.Data.Game.Service.Net;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Game.Service;

/// <summary>Keeps what a table sends and receives, while somebody wants to know.</summary>
public sealed class BrindleGameServiceLogger
{
    private readonly List<LogMessage> _log = [];

    public bool Enabled { get; set; }

    public List<LogMessage> GetLog() => [.. _log];

    public void Clear() => _log.Clear();

    public void LogPosted(string command) => Write("Posted", command);

    public void LogRefused(GameCommandId commandId, ErrorVariant error) => Write("Refused", $"{commandId}: {error}");

    public void LogReceived(string command) => Write("Received", command);

    public void LogFailed(Exception exception) => Write("Failed", exception.Message);

    private void Write(string call, string details)
    {
        if (Enabled)
            _log.Add(new LogMessage($"BrindleGameService: {call}", details));
    }
}
