using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Domain.Boundaries;

/// <summary>The puzzle's illustrated pages.</summary>
public interface IZandleIllustrationsRepository : IIllustrationsRepository
{
    List<Illustration> GetTournamentTutorial(ZandleTournamentInfo info);

    /// <summary>Tells that a season has ended without a trophy.</summary>
    List<Illustration> GetEmptyTournamentRewards();

    /// <summary>A page for each trophy; other rewards have none.</summary>
    List<Illustration> GetTournamentRewards(List<ZandleTournamentPlayerResultReward> results);

    List<Illustration> GetJourneyTutorial();

    /// <param name="level">How many levels were passed.</param>
    /// <param name="completed">Whether the journey's end was reached before it closed.</param>
    List<Illustration> GetJourneyResult(int level, bool completed);
}
