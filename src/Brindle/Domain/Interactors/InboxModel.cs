/*
 * Passes inbox reads and read marks straight to the inbox repository and keeps no state of its
 * own, so a repository's failure reaches the caller unchanged.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
public sealed class InboxModel : IInboxModel
{
    private readonly IInboxRepository _inboxRepository = new InboxRepository();
    private readonly IBalanceRepository _balanceRepository = new BalanceRepository();

    public Task<List<InboxMessage>> GetInboxMessages(LoadingMode mode) => _inboxRepository.GetInboxMessages(mode);

    public Task ReadMessage(string messageId) => _inboxRepository.ReadMessage(messageId);

    public Task ReadAllMessages() => _inboxRepository.ReadAllMessages();

    /// <summary>
    /// Fetches from the server; callers can wait for the fetch but are not handed the balance.
    /// </summary>
    public Task RefreshBalance() => _balanceRepository.GetPlayerBalance(LoadingMode.Remote);
}
