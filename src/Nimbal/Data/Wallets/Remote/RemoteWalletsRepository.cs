using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;
using Kestrova.Nimbal.Core.Entities;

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

    public async Task AddOrUpdateRemoteWallets(string userId, IEnumerable<Wallet> wallets)
    {
        var path = UsersWalletsScheme.GetCollectionPath(userId);
        await cloudStorage.WriteDocuments([.. wallets.Select(wallet => fillOutWallet.Execute(new(
            cloudStorage.CreateDocumentDraft(path, wallet.CurrencyId), wallet.UserId, wallet.CurrencyId, wallet.Balance)))]);
    }
}
