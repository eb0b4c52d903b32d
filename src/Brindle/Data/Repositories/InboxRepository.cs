using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class InboxRepository : IInboxRepository
{
    public Task<List<InboxMessage>> GetInboxMessages(LoadingMode loadingMode) => throw new NotImplementedException();

    public Task ReadMessage(string messageId) => throw new NotImplementedException();

    public Task ReadAllMessages() => throw new NotImplementedException();
}
