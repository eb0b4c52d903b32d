/*
 * Contract for turning the local game's state into the boneyard's places and their availability.
 */
using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Common.Presentation.Models.Game;

namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Prepares the boneyard.</summary>
public interface IBoneyardViewModelMapper
{
    BoneyardViewModel Map(ILocalGameModel gameModel);
}
