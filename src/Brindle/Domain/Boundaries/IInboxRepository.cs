using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The messages that the server has for the player.</summary>
public interface IInboxRepository
{
    Task<List<InboxMessage>> GetInboxMessages(LoadingMode loadingMode);

    Task ReadMessage(string messageId);

    Task ReadAllMessages();
}
