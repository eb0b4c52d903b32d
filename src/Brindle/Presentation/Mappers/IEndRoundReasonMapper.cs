using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Tells why a round has ended.</summary>
public interface IEndRoundReasonMapper
{
    string Map(EndRoundReasonVariant reason, int winScore);
}
