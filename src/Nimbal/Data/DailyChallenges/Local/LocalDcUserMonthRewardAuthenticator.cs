using Kestrova.Nimbal.Core;

namespace Kestrova.Nimbal.Data.DailyChallenges.Local;

/// <summary>Signs taken rewards and tells whether one was made up by hand.</summary>
public static class LocalDcUserMonthRewardAuthenticator
{
    public static string CreateToken(long monthTimestamp) =>
        Identifier.CreateToken(new LocalDcUserMonthRewardTokenSource(monthTimestamp));

    public static bool IsAuthentic(LocalDcUserMonthReward reward) =>
        Identifier.IsTokenValid(reward.Token, new LocalDcUserMonthRewardTokenSource(reward.MonthTimestamp));
}
