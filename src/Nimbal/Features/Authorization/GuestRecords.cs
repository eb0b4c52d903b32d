using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.Users.Local;
using Kestrova.Nimbal.Data.Wallets.Local;
using Kestrova.Nimbal.Domain.Users;

namespace Kestrova.Nimbal.Features.Authorization;

/// <summary>What was played on this device before the cloud told whose it is.</summary>
public sealed class GuestRecords(
    ILocalUsersRepository users,
    ILocalUsersGamesStatisticsRepository statistics,
    ILocalWalletsRepository wallets,
    IApplyGameStatisticsToUserUseCase applyGameStatistics)
{
    /// <summary>Whom the cloud knows is nobody's guest, but a player of their own.</summary>
    public bool IsKnownToCloud(string userId) => statistics.GetLocalUserGameStatistics(userId).Any(row => !row.IsDirty);

    /// <summary>Adds it to what the player has, and forgets the guest.</summary>
    public void MoveTo(string userId, string guestId)
    {
        users.MoveMissingRecords(guestId, userId);
        AddStatistics(userId, guestId);
        AddBalances(userId, guestId);
        users.DeleteLocalUser(guestId);
    }

    private void AddStatistics(string userId, string guestId)
    {
        var played = statistics.GetLocalUserGameStatistics(guestId)
            .Where(LocalUserGameStatisticsItemAuthenticator.IsAuthentic)
            .Select(row => row.StatisticsItem)
            .Where(item => item.GamePropertyValue.PropertyValue is var value && value != new PropertyValue(value.Type));
        foreach (var game in played.GroupBy(item => item.GameId))
            applyGameStatistics.Execute(new(userId, game.Key, [.. game.Select(item => item.GamePropertyValue)]));
    }

    /// <summary>Only what was earned or spent: every guest begins with the same gift.</summary>
    private void AddBalances(string userId, string guestId)
    {
        foreach (var row in wallets.GetLocalWallets(guestId).Where(LocalWalletAuthenticator.IsAuthentic))
        {
            var currencyId = row.Wallet.CurrencyId;
            var change = row.Wallet.Balance - (wallets.GetAgreedLocalWallet(guestId, currencyId)?.Wallet.Balance ?? 0);
            if (change == 0 || wallets.GetLocalWallet(userId, currencyId) is not { } own)
                continue;

            var balance = Math.Max(0, own.Wallet.Balance + change);
            wallets.UpdateLocalWallets([LocalWallet.Create(own.Wallet with { Balance = balance }, isDirty: true)]);
        }
    }
}
