using Kestrova.Core.Cloud.Data;

namespace Kestrova.Brindle.Server.MiniGames;

/// <param name="WaitSeconds">How long after a play the next one may begin.</param>
/// <param name="Price">What a play costs; nothing where it is empty.</param>
public sealed record SmallGameRules(string Id, int WaitSeconds, IReadOnlyList<PriceData> Price, IReadOnlyList<SmallGamePrize> Prizes);
