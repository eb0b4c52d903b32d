/*
 * Plays the inbox, the players, the balance and the host for the models of the main menu. A test
 * fills Profile, Balance and Inbox, which are answered at once, and decides through Host when and
 * how the question of reachability is answered. The request counters show how often a model has
 * asked, and calls that the menu has no need of throw.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;

namespace Kestrova.Common.Tests.Domain;

/// <summary>A player as the server may know him. What isn't set doesn't answer.</summary>
internal sealed class MenuServices : IInboxRepository, IPlayersRepository, IBalanceRepository, IHostRepository
{
    private readonly EventsSource<PlayerProfile> _profiles = new();
    private readonly EventsSource<PlayerBalance> _balances = new();

    public PlayerProfile? Profile { get; set; }

    public PlayerBalance Balance { get; set; } = PlayerBalance.None;

    public List<InboxMessage> Inbox { get; } = [];

    public int InboxRequests { get; private set; }

    /// <summary>
    /// Every question gets the task of the current source, so one SetResult answers all that wait.
    /// A completed source can't be reused; a test replaces it to make the next question wait.
    /// </summary>
    public TaskCompletionSource<bool> Host { get; set; } = new();

    public int HostRequests { get; private set; }

    public Task<List<InboxMessage>> GetInboxMessages(LoadingMode loadingMode)
    {
        InboxRequests++;
        // A copy, so that a list already given out doesn't change when a test adds to Inbox.
        return Task.FromResult<List<InboxMessage>>([.. Inbox]);
    }

    public Task ReadMessage(string messageId) => throw new NotSupportedException();

    public Task ReadAllMessages() => throw new NotSupportedException();

    public ISource<PlayerProfile> OnPlayerProfileChanged() => _profiles;

    public Task<PlayerProfile?> GetPlayerProfile(LoadingMode loadingMode, string? playerId) => Task.FromResult(Profile);

    public void RefreshPlayerBalance() => throw new NotSupportedException();

    public Task<PlayerBalance> GetPlayerBalance(LoadingMode loadingMode) => Task.FromResult(Balance);

    public Task<PlayerBalance> SpendPlayerBalance(CurrencyId currencyId, long amount, string? paymentId = null, PaymentPurpose purpose = PaymentPurpose.Game) => throw new NotSupportedException();

    public PlayerBalance GetPlayerBalance() => Balance;

    public ISource<PlayerBalance> OnPlayerBalanceChanged() => _balances;

    public Task<bool> GetHostReachability()
    {
        HostRequests++;
        return Host.Task;
    }
}
