using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Managers;
using Kestrova.Core.Analytics;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <summary>Does so for the tile game.</summary>
public sealed class StartBrindleAppSessionFunction() : StartApplicationSessionFunction(
    new BrindlePlayerPrefsRepository(),
    new BrindleSessionDataRepository(),
    new DailyDataRespository(),
    new FirebaseRepository(),
    new AnalyticsManager(),
    new DayTracker());
