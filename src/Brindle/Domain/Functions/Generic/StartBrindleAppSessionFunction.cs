using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Managers;
using Kestrova.Core.Analytics;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <summary>Counts a start of the tile game, and reports it with the services of this run.</summary>
public sealed class StartBrindleAppSessionFunction() : StartApplicationSessionFunction(
    new BrindlePlayerPrefsRepository(),
    new BrindleSessionDataRepository(),
    new DailyDataRespository(),
    new FirebaseRepository(),
    new AnalyticsManager(),
    new DayTracker());
