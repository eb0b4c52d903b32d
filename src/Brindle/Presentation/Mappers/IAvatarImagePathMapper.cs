namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Tells where an avatar's picture lies.</summary>
public interface IAvatarImagePathMapper
{
    string Map(string? path);
}
