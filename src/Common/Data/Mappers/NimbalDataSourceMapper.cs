using Kestrova.Common.Domain.Entities;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Common.Data.Mappers;

/// <summary>Tells the back end where to load from.</summary>
public interface INimbalDataSourceMapper
{
    DataSource Map(LoadingMode loadingMode);
}

/// <inheritdoc />
public sealed class NimbalDataSourceMapper : INimbalDataSourceMapper
{
    public DataSource Map(LoadingMode loadingMode) => loadingMode == LoadingMode.Local ? DataSource.Local : DataSource.Remote;
}
