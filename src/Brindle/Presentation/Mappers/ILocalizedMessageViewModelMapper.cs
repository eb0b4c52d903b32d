using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Prepares a phrase to choose, in the player's language.</summary>
public interface ILocalizedMessageViewModelMapper
{
    LocalizedMessageViewModel Map(LocalizedMessage message);
}
