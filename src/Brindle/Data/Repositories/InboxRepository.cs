using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class InboxRepository : IInboxRepository
{
    /// <remarks>The server is asked only once the known messages are read.</remarks>
    public async Task<List<InboxMessage>> GetInboxMessages(LoadingMode loadingMode)
    {
        if (InboxStorage.Messages.Count > 0 || loadingMode == LoadingMode.Local)
            return [.. InboxStorage.Messages];

        if (await BrindleCloudServices.Inbox.GetMessages().Send() is { IsSuccess: true, Result.Messages: { } messages })
            InboxStorage.SaveMessages([.. messages.Select(InboxMessageMapper.Map)]);
        return [.. InboxStorage.Messages];
    }

    public async Task ReadMessage(string messageId)
    {
        await MarkAsRead([messageId]);
        InboxStorage.Messages.RemoveAll(message => message.Id == messageId);
    }

    public async Task ReadAllMessages()
    {
        string[] ids = [.. InboxStorage.Messages.Select(static message => message.Id)];
        await MarkAsRead(ids);

        // What has come meanwhile is not read yet.
        InboxStorage.Messages.RemoveAll(message => ids.Contains(message.Id));
    }

    /// <summary>Prizes are paid with it, so a balance that is asked for right afterwards has to wait.</summary>
    private static Task MarkAsRead(string[] ids) => RequestsInTurn.Wallet.Run(() => BrindleCloudServices.Inbox.MarkMessagesAsRead(ids).Send());
}
