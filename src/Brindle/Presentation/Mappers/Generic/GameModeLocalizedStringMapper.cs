/*
 * Names an online game mode in the player's language. The switch picks a string id and ToText
 * resolves it once at the end; values besides Online and Offline get the combined online-offline
 * label.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class GameModeLocalizedStringMapper : IGameModeLocalizedStringMapper
{
    public static IGameModeLocalizedStringMapper Default { get; } = new GameModeLocalizedStringMapper();

    public string Map(OnlineGameMode onlineGameMode) => (onlineGameMode switch
    {
        OnlineGameMode.Online => StringId.SettingsGameModeOnline,
        OnlineGameMode.Offline => StringId.SettingsGameModeOffline,
        _ => StringId.SettingsGameModeOnlineOffline,
    }).ToText();
}
