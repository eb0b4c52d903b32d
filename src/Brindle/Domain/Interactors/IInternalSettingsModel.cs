using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>What testers change: how the game signs in and where, and what their account owns.</summary>
public interface IInternalSettingsModel
{
    /// <summary>Fails where the small games were never heard of, by which the account is filled.</summary>
    Task Initialize();

    IProperty<bool> IsRandomUserAuthEnabled();

    IProperty<bool> IsIgnorePlayFabAuthEnabled();

    IProperty<List<CloudHost>> CloudHosts();

    void SetActiveCloudHost(string host);

    void ToggleRandomUserAuthMode();

    void ToggleIgnorePlayFabAuthMode();

    Task<OperationResult> SpendAllCurrencies();

    /// <summary>Takes a ticket and plays the jackpot for it.</summary>
    Task<OperationResult> WinJackpot();

    Task<OperationResult> GetJackpotTicket();
}
