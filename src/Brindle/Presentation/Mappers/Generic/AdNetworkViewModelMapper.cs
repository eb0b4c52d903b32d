/*
 * Turns an ad network into its view model, with the id serving as both the first and the second
 * argument.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class AdNetworkViewModelMapper : IAdNetworkViewModelMapper
{
    public static IAdNetworkViewModelMapper Default { get; } = new AdNetworkViewModelMapper();

    public AdNetworkViewModel Map(AdNetwork adNetwork) => new(adNetwork.Id, adNetwork.Id, adNetwork.IsEnabled);
}
