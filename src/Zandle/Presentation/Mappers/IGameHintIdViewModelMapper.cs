/*
 * Contract for translating hint ids; GameHintIdViewModelMapper turns undefined ones into None.
 */
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Mappers;

public interface IGameHintIdViewModelMapper
{
    GameHintIdViewModel Map(GameHintId source);
}
