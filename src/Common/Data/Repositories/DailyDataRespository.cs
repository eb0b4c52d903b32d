/*
 * Keeps the app open count in a DailyDataStorage, to which SetActiveDay hands the active day
 * through Invalidate.
 */
using Kestrova.Common.Data.Shared;
using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class DailyDataRespository : IDailyDataRepository
{
    private readonly DailyDataStorage _storage = new();

    public void SetActiveDay(int day) => _storage.Invalidate(day);

    public int GetAppOpenCount() => _storage.AppOpenCounter;

    public void IncrementAppOpenCount() => _storage.AppOpenCounter++;
}
