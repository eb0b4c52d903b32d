using Kestrova.Core.Cloud.Data;

namespace Kestrova.Brindle.Server.Economy;

/// <param name="WaitSeconds">How long after a play the next one may begin.</param>
/// <param name="Price">What a play costs; nothing where it is empty.</param>
/// <param name="Prizes">From the smallest to the largest.</param>
/// <param name="PlaysADay">After so many, one waits for the next day. 0 for any number.</param>
/// <param name="FirstChoice">
/// The day's first play wins one of so many of the smallest prizes, and whoever plays on wins better ones. 0 for all prizes at once.
/// </param>
/// <param name="FloorAfterFullAd">After an ad that can not be skipped, the prize is larger than this.</param>
/// <param name="Extra">What each play brings besides its prize, lest anybody runs out of tickets for good.</param>
public sealed record MiniGameRules(
    string Id,
    int WaitSeconds,
    IReadOnlyList<PriceData> Price,
    IReadOnlyList<MiniGamePrize> Prizes,
    int PlaysADay = 0,
    int FirstChoice = 0,
    int FloorAfterFullAd = 0,
    MiniGamePrizeData? Extra = null)
{
    public IReadOnlyList<MiniGamePrizeData> AllPrizes => [.. Prizes.Select(prize => prize.Data), .. Extra is null ? (MiniGamePrizeData[])[] : [Extra]];
}
