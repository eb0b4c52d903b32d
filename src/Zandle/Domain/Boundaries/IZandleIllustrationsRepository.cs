using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Zandle.Domain.Boundaries;

/// <summary>The puzzle's illustrated pages.</summary>
public interface IZandleIllustrationsRepository : IIllustrationsRepository
{
    List<Illustration> GetJourneyTutorial();

    /// <param name="level">How many levels were passed.</param>
    /// <param name="completed">Whether the journey's end was reached before it closed.</param>
    List<Illustration> GetJourneyResult(int level, bool completed);
}
