/*
 * Reads a user's wallets from the user's own collection and writes them back as one batch of
 * drafts.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;

namespace Kestrova.Nimbal.Data.Wallets.Remote;

/// <summary>Reads and writes the documents of a user's wallets.</summary>
public sealed class RemoteWalletsRepository(
    ICloudStorage cloudStorage,
    ICommand<IDocumentDraft, FillOutRemoteWalletDocumentDraftCommandArgs> fillOutWallet,
    IMapper<IDocument, RemoteWallet> mapper) : IRemoteWalletsRepository
{
    public async Task<IReadOnlyList<RemoteWallet>> GetRemoteWallets(string userId)
    {
        var documents = await cloudStorage.CreateQuery(UsersWalletsScheme.GetCollectionPath(userId)).Execute();
        return [.. documents.Select(mapper.Map)];
    }

    /// <summary>
    /// All drafts go out in one call, which lets the storage accept or refuse them together; a
    /// write per wallet could leave half of them changed.
    /// </summary>
    public async Task AddOrUpdateRemoteWallets(string userId, string pushId, IEnumerable<RemoteWallet> wallets) =>
        await cloudStorage.WriteDocuments([.. wallets.Select(wallet => CreateDraft(userId, pushId, wallet))]);

    private IDocumentDraft CreateDraft(string userId, string pushId, RemoteWallet remote)
    {
        var (ownerId, currencyId, balance) = remote.Wallet;
        // The currency id names the document, so a user has one document per currency.
        var draft = cloudStorage.CreateDocumentDraft(UsersWalletsScheme.GetCollectionPath(userId), currencyId);
        // Each wallet carries its own revision, while the push id is shared by the whole batch.
        remote.Revision.Advance(draft, pushId);
        return fillOutWallet.Execute(new(draft, ownerId, currencyId, balance));
    }
}
