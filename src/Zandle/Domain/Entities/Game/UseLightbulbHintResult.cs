namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>What came of asking for a pair.</summary>
public enum UseLightbulbHintResult
{
    None = 0,
    HasPair = 1,
    ShowHowToUseAddNumbersHint = 2,
    NotifyUseAddNumbersHint = 3,
    BalanceIncreasedByAds = 4,
}
