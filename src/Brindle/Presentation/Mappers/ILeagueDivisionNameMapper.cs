using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Names a division. Its emblem speaks for it, so that the name is empty.</summary>
public interface ILeagueDivisionNameMapper
{
    string Map(DivisionType division);
}
