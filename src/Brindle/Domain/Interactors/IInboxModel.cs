using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>What the cloud has to tell the player, and what it brings.</summary>
public interface IInboxModel
{
    Task<List<InboxMessage>> GetInboxMessages(LoadingMode mode);

    Task ReadMessage(string messageId);

    Task ReadAllMessages();

    /// <summary>Fetches the balance after a message has added to it; whoever shows it hears of the change.</summary>
    Task RefreshBalance();
}
