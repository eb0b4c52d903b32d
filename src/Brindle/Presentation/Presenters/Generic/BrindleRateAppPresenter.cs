using Kestrova.Common.Domain.Interactors;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Asks for a rating of the tile game.</summary>
public sealed class BrindleRateAppPresenter() : RateAppPresenter(new RateAppModel());
