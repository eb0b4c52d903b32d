using Kestrova.Common.Domain.Entities;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Common.Data.Mappers;

/// <summary>Reads a thing that can be won from the back end's catalogue.</summary>
public interface INimbalCatalogItemMapper
{
    NimbalCatalogItem Map(CatalogItem item);
}

/// <inheritdoc />
public sealed class NimbalCatalogItemMapper : INimbalCatalogItemMapper
{
    public NimbalCatalogItem Map(CatalogItem item) => new(item.Id, item.Class, item.Family, item.Path);
}
