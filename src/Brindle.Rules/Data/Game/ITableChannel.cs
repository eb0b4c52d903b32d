namespace Kestrova.Common.Data.Game;

/// <summary>What connects the copies of a table. Each message comes back to every copy, the sender's own included, in one order for all.</summary>
public interface ITableChannel
{
    /// <param name="code">What kind of message it is.</param>
    void Post(byte code, string message);

    /// <summary>Calls the receiver with each message of that kind, never while another one is still being received.</summary>
    IDisposable Subscribe(byte code, Action<string> receiver);
}
