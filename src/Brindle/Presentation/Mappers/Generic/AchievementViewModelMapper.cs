/*
 * Turns an inventory item into the model of an achievement, with its texts, image and amount.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class AchievementViewModelMapper(ICatalogItemImagePathMapper catalogItemImagePathMapper) : IAchievementViewModelMapper
{
    public static IAchievementViewModelMapper Default { get; } = new AchievementViewModelMapper(CatalogItemImagePathMapper.Default);

    /// <summary>
    /// With sprite set to false, the default path mapper looks in the "Awards" folder instead of
    /// "Sprites".
    /// </summary>
    public AchievementViewModel Map(PlayerInventoryItem item) =>
        new(item.Item.Id, item.Item.Name, item.Item.Description, catalogItemImagePathMapper.Map(item.Item.Source, sprite: false), item.Amount);
}
