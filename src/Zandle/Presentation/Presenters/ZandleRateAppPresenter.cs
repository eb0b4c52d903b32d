using Kestrova.Common.Presentation.Presenters.Generic;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>Asks for a rating of the puzzle.</summary>
public sealed class ZandleRateAppPresenter() : RateAppPresenter(IZandleApplication.Impl.Instance!.GetInteractorsFactory().CreateRateAppModel());
