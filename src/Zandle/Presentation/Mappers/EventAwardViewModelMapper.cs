using Kestrova.Engine;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Mappers;

/// <summary>Prepares a thing that was won to be shown; its title comes with its event.</summary>
public sealed class EventAwardViewModelMapper : IEventAwardViewModelMapper
{
    public EventAwardViewModel Map(ZandleInventoryItem item) =>
        new(item.CatalogItem.Id, string.Empty, item.CatalogItem.Path, WallClock.ToPlayersTime(item.CreatedAt), item.Amount);
}
