using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Tells where the emblem of a league's division lies.</summary>
public interface IDivisionImagePathMapper
{
    string Map(DivisionType division);
}
