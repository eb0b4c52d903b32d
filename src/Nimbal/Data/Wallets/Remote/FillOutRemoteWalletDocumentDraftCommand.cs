/*
 * Sets owner, currency and balance in a draft and returns that same draft, so the call can stand
 * directly in front of the write. All three are set each time, a balance of zero included. The
 * remote wallet mapper reads the same three fields back.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;

namespace Kestrova.Nimbal.Data.Wallets.Remote;

/// <summary>What to write of a wallet.</summary>
public readonly record struct FillOutRemoteWalletDocumentDraftCommandArgs(
    IDocumentDraft DocumentDraft, string OwnerId, string CurrencyId, long Balance);

/// <summary>Writes a wallet into the draft of its document.</summary>
public sealed class FillOutRemoteWalletDocumentDraftCommand
    : ICommand<IDocumentDraft, FillOutRemoteWalletDocumentDraftCommandArgs>
{
    public IDocumentDraft Execute(FillOutRemoteWalletDocumentDraftCommandArgs args)
    {
        args.DocumentDraft.SetValue(UsersWalletsScheme.OwnerId, args.OwnerId);
        args.DocumentDraft.SetValue(UsersWalletsScheme.CurrencyId, args.CurrencyId);
        args.DocumentDraft.SetValue(UsersWalletsScheme.Balance, args.Balance);
        return args.DocumentDraft;
    }
}
