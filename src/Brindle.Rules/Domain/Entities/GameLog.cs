namespace Kestrova.Common.Domain.Entities;

/// <summary>Keeps what happens at a table, while somebody wants to know.</summary>
public abstract class GameLog
{
    private readonly List<LogMessage> _log = [];

    public bool Enabled { get; set; }

    public List<LogMessage> GetLog() => [.. _log];

    public void Clear() => _log.Clear();

    protected void Write(string message, string details)
    {
        if (Enabled)
            _log.Add(new(message, details));
    }
}
