using Kestrova.Common.Data.Game.Bots;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Extentions;

namespace Kestrova.Common.Data.Mappers;

public static class BrindlePlayerMapper
{
    /// <param name="customName">Stands in place of the bot's own name, even when it is empty.</param>
    public static BrindlePlayer Map(BotsLibraryEntry entry, string? customName = null) => new(
        BrindlePlayer.BotId,
        entry.FirebasePlayerId,
        entry.FirebaseUserId,
        customName ?? entry.Name,
        entry.Avatar,
        entry.Country,
        entry.DicesStyle,
        entry.ApplicationStyle,
        IsMe: false,
        IsBot: true,
        IsOnline: true,
        entry.RegistrationDate.ToDateTime());
}
