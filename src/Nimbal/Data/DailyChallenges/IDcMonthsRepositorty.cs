using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.DailyChallenges;

/// <summary>What the calendar months reward.</summary>
public interface IDcMonthsRepositorty
{
    IReadOnlyList<DcMonth> GetDcMonths();

    /// <exception cref="InvalidOperationException">The month has no reward, or one that the catalog does not know.</exception>
    DcMonth GetDcMonth(int monthId);
}
