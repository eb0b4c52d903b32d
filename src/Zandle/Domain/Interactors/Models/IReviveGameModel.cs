using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <summary>What the offer to revive a game asks for.</summary>
public interface IReviveGameModel
{
    RequestAdEventsArgs GetAdEventsArgs();
}
