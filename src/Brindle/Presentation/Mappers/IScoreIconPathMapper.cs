using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Tells where a score's picture lies.</summary>
public interface IScoreIconPathMapper
{
    string Map(ScoreType score);
}
