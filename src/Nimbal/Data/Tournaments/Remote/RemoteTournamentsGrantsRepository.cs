/*
 * Pays out ended seasons by writing results, rewards, wallets and inventory items to the cloud in
 * one batch. Each part of the grant is first turned into document drafts, and the result drafts
 * carry the condition that stops a second payment. Documents are written by the single
 * WriteDocuments call, after all drafts have been built.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.Inventory.Remote;
using Kestrova.Nimbal.Data.Wallets.Remote;
using Kestrova.Platform.Cloud;

namespace Kestrova.Nimbal.Data.Tournaments.Remote;

/// <summary>What seasons that have ended give a player: the places' rewards, and what the player owns with them.</summary>
public sealed record TournamentsGrant(
    IReadOnlyList<TournamentPlayerResult> Results,
    IReadOnlyList<PlainTournamentPlayerRewards> Rewards,
    IReadOnlyList<RemoteWallet> Wallets,
    IReadOnlyList<RemoteInventoryItem> Items);

/// <summary>Pays out what was won.</summary>
public interface IRemoteTournamentsGrantsRepository
{
    /// <summary>Writes all of it, or nothing when another device of the player has done so already.</summary>
    Task Grant(TournamentsGrant grant);
}

/// <inheritdoc cref="IRemoteTournamentsGrantsRepository"/>
public sealed class RemoteTournamentsGrantsRepository(
    ICloudStorage cloudStorage,
    ICommand<IDocumentDraft, FillOutRemoteWalletDocumentDraftCommandArgs> fillOutWallet,
    ICommand<IDocumentDraft, FillOutRemoteInventoryDocumentDraftCommandArgs> fillOutItem)
    : IRemoteTournamentsGrantsRepository
{
    /// <summary>
    /// The drafts go out together because the payment condition sits on the result documents:
    /// wallets written in a call of their own could be paid even when the results were refused.
    /// </summary>
    public async Task Grant(TournamentsGrant grant) => await cloudStorage.WriteDocuments(
    [
        .. grant.Results.Select(CreateDraft),
        .. grant.Rewards.Select(rewards => SeasonRewardDrafts.Create(cloudStorage, rewards)),
        .. grant.Wallets.Select(CreateDraft),
        .. grant.Items.Select(CreateDraft),
    ]);

    private IDocumentDraft CreateDraft(TournamentPlayerResult result)
    {
        var draft = SeasonResultDrafts.Create(cloudStorage, result, invalidateCreatedAt: false);
        // Payment serves as both condition and mark: the write requires the field's earlier value
        // and puts a fresh id there. When two devices try, the first changes the field, and the
        // condition of the second no longer holds.
        draft.Condition = new CloudCondition(UsersTournamentsSeasonsResultsScheme.Payment, string.Empty);
        draft.SetValue(UsersTournamentsSeasonsResultsScheme.Payment, Identifier.CreateId());
        return draft;
    }

    /// <summary>
    /// The currency id is the document id, so a user has one wallet document for each currency. The
    /// revision is applied to the draft before the balance is filled in, and both end up in the
    /// same write.
    /// </summary>
    private IDocumentDraft CreateDraft(RemoteWallet remote)
    {
        var (userId, currencyId, balance) = remote.Wallet;
        var draft = cloudStorage.CreateDocumentDraft(UsersWalletsScheme.GetCollectionPath(userId), currencyId);
        remote.Revision.Replace(draft, Identifier.CreateId());
        return fillOutWallet.Execute(new(draft, userId, currencyId, balance));
    }

    /// <summary>
    /// The catalog item id is the document id, so a user has one inventory document for each item.
    /// </summary>
    private IDocumentDraft CreateDraft(RemoteInventoryItem item) => fillOutItem.Execute(new(
        cloudStorage.CreateDocumentDraft(UsersInventoryScheme.GetCollectionPath(item.UserId), item.CatalogItemId), item));
}
