using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Presentation.DI;

/// <summary>Makes the repositories that both games share, a new one on each call.</summary>
public interface ICommonRepositoriesFactory
{
    IPlayerPrefsRepository CreatePlayerPrefsRepository();

    ISessionDataRepository CreateSessionDataRepository();

    IDailyDataRepository CreateDailyDataRepository();

    IDailyChallengesPlayerPrefsRepository CreateDailyChallengesPlayerPrefsRepository();

    IPurchasesRepository CreatePurchasesRepository();

    ICommonAudioRepository CreateAudioRepository();
}
