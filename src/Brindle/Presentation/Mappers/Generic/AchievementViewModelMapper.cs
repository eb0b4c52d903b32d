using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class AchievementViewModelMapper : IAchievementViewModelMapper
{
    public static IAchievementViewModelMapper Default { get; } = new AchievementViewModelMapper();

    public AchievementViewModel Map(PlayerInventoryItem item) =>
        new(item.Item.Id, item.Item.Name, item.Item.Description, $"Awards/{item.Item.Source}", item.Amount);
}
