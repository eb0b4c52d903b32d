using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Names a network by its identifier, which is what testers know.</summary>
public interface IAdNetworkViewModelMapper
{
    AdNetworkViewModel Map(AdNetwork adNetwork);
}
