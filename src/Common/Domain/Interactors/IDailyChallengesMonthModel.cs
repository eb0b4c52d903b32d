using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>One month of daily challenges, and the day that the player wants to play.</summary>
public interface IDailyChallengesMonthModel<TDCGameProperties>
{
    /// <summary>A date in the month; none before the first.</summary>
    IProperty<DateTime?> Month { get; }

    IProperty<DailyChallengesMonthlySummary?> Summary { get; }

    /// <summary>Every day of the month, a new list whenever something about them changed.</summary>
    IProperty<List<DailyChallengeDay>> Days { get; }

    /// <summary>The day that the player picked, else the latest that is left to do. A future month has none: it is today then.</summary>
    IProperty<DateTime?> SelectedDay { get; }

    ISource<StartDailyChallengeGameEventArgs<TDCGameProperties>> OnStartGameSuccess { get; }

    void Initialize(DateTime month);

    /// <summary>Loads what the player has reached, from the device and then from the cloud.</summary>
    void LoadData();

    /// <summary>Picks a day, which must be one that can be played.</summary>
    void SelectDay(DateTime day);

    void StartGame(DateTime day);
}
