using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>The months of daily challenges and their cups, kept up to date until it is disposed.</summary>
public interface IDailyChallengesModel : IDisposable
{
    /// <summary>Every month up to today's, the oldest first; none until they are loaded.</summary>
    IProperty<List<DailyChallengesMonthlySummary>?> Overview { get; }

    /// <summary>The months are there, with all that the cloud knows of them.</summary>
    ISource<OnDailyChallengesInitializedEventArgs> OnInitialized { get; }

    /// <summary>The pages that explain the daily challenges are to be shown.</summary>
    ISource<List<Illustration>> OnRequestShowDailyChallengesInfo { get; }

    /// <summary>Loads the months from the device and then from the cloud, and asks for the explanation while the player has not seen it.</summary>
    void Initialize();

    /// <summary>Gives the player the months' cups. Only for a screen that shows them.</summary>
    /// <returns>The months whose cups the player has now received.</returns>
    Task<List<DailyChallengesMonthlySummary>> TakeRewards(IEnumerable<DailyChallengesMonthlySummary> months);

    void LogDailyChallengesOpen();

    void RequestShowDailyChallengesInfo();

    /// <summary>The player has the explanation before their eyes: it will not open by itself again.</summary>
    void ConfirmDailyChallengesInfoShown();
}
