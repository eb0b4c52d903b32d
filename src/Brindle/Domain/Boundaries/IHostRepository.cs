namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The server that players and wallets live on.</summary>
public interface IHostRepository
{
    /// <summary>Never fails.</summary>
    Task<bool> GetHostReachability();
}
