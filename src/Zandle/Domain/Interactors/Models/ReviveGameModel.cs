using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <summary>A game is revived by watching an ad.</summary>
public sealed class ReviveGameModel : IReviveGameModel
{
    public RequestAdEventsArgs GetAdEventsArgs() => RequestAdEventsArgs.ForPlacement(GameHintId.None, "game_revive");
}
