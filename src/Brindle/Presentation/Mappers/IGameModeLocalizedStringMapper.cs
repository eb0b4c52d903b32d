using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Says whom the player wants to meet.</summary>
public interface IGameModeLocalizedStringMapper
{
    string Map(OnlineGameMode onlineGameMode);
}
