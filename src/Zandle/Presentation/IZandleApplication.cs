using Kestrova.Common.Presentation;
using Kestrova.Core;
using Kestrova.Zandle.Presentation.DI;

namespace Kestrova.Zandle.Presentation;

/// <summary>The running application as the game's own screens see it.</summary>
public interface IZandleApplication : ICommonApplication
{
    new IZandleInteractorsFactory GetInteractorsFactory();

    new IZandlePresentationMappersFactory GetPresentationMappersFactory();

    new IZandleFunctionsFactory GetFunctionsFactory();

    new IZandleRepositoriesFactory GetRepositoriesFactory();

    IZandleDataMappersFactory GetDataMappersFactory();

    IZandleAnalyticsFactory GetAnalyticsFactory();

    new static class Impl
    {
        /// <summary>None while the game's application does not run.</summary>
        public static IZandleApplication? Instance => KSApplication.Instance as IZandleApplication;
    }
}
