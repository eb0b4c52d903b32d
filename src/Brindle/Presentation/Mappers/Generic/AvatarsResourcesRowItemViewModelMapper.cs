/*
 * Turns a flat list of avatar names into row models, leaving the grouping to PairsOf and giving it
 * the avatar path mapper for the images.
 */
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class AvatarsResourcesRowItemViewModelMapper(IAvatarImagePathMapper paths) : IAvatarsResourcesRowItemViewModelMapper
{
    public static IAvatarsResourcesRowItemViewModelMapper Default { get; } = new AvatarsResourcesRowItemViewModelMapper(AvatarImagePathMapper.Default);

    public List<ResourcesRowItemViewModel> Map(List<string> avatars) => ResourcesRowItemViewModel.PairsOf(avatars, paths.Map);
}
