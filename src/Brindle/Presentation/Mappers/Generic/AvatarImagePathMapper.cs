/*
 * Builds the image path of an avatar by looking up its name under "Avatars".
 */
namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class AvatarImagePathMapper : ResourcesPathMapper, IAvatarImagePathMapper
{
    public static IAvatarImagePathMapper Default { get; } = new AvatarImagePathMapper();

    public string Map(string? path) => GetImagePath("Avatars", path);
}
