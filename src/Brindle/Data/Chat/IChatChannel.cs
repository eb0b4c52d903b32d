using Kestrova.Core.Flow;

namespace Kestrova.Common.Data.Chat;

/// <summary>Carries the lines of a room's chat to everybody in it, the sender included, in one order.</summary>
public interface IChatChannel
{
    /// <summary>The lines that arrived, oldest first.</summary>
    IReadOnlyList<RemoteChatMessage> History { get; }

    /// <summary>Lines as they arrive, none of the history.</summary>
    ISource<RemoteChatMessage> Received { get; }

    void Post(string line);
}
