using Kestrova.Core.Flow.Generic;

namespace Kestrova.Common.Data.Game;

/// <summary>Connects the copies of a table within this process. What is posted while a message is being received waits for its turn.</summary>
public sealed class LocalTableChannel : ITableChannel
{
    private readonly EventsSource<(byte Code, string Message)> _messages = new();

    public void Post(byte code, string message) => _messages.Accept((code, message));

    public IDisposable Subscribe(byte code, Action<string> receiver) =>
        _messages.Filter(sent => sent.Code == code).Subscribe(sent => receiver(sent.Message));
}
