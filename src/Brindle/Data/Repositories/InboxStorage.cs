using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Utils;

namespace Kestrova.Common.Data.Repositories;

/// <summary>The messages of the player, for as long as the game runs.</summary>
public static class InboxStorage
{
    private static readonly Lock s_threadLocker = new();
    private static readonly PerGame<List<InboxMessage>> s_messages = new(static () => []);

    public static List<InboxMessage> Messages => s_messages.Value;

    public static void SaveMessages(List<InboxMessage> messages)
    {
        lock (s_threadLocker)
        {
            Messages.Clear();
            Messages.AddRange(messages);
        }
    }
}
