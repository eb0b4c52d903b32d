namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Tells since when somebody plays.</summary>
public interface IRegistractionDateLocalizedTextMapper
{
    string Map(DateTime registeredAt);
}
