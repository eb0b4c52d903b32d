/*
 * Feeds dates to its own DayTracker and returns the retention figures from it;
 * StartApplicationSessionAction tracks the current date, unless the clock was set back, before it
 * reads them.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Core.Analytics;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class UserRetentionRepository : IUserRetentionRepository
{
    private readonly DayTracker _dayTracker = new();

    public void Track(DateTime dateTime) => _dayTracker.Track(dateTime);

    public List<int> GetNDayRetentions() => _dayTracker.GetNDayRetentions();

    public int GetSDayRetention() => _dayTracker.GetSDayRetention();

    public int GetRDayRetention() => _dayTracker.GetRDayRetention();

    public int GetCurrentNDay() => _dayTracker.GetCurrentNDay();
}
