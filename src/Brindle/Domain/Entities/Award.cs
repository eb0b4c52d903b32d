/*
 * Pairs a range of places with the content that those places win.
 */
namespace Kestrova.Common.Domain.Entities;

/// <summary>What a place wins.</summary>
public sealed class Award(PositionRange place, List<ContentItem> content)
{
    public PositionRange Place { get; } = place;

    public List<ContentItem> Content { get; } = content;
}
