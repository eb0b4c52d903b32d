using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Zandle.Domain.Boundaries;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>The base of the puzzle's own animated widgets, which also play its sounds.</summary>
public abstract class ZandleView : View
{
    /// <summary>The puzzle's sounds; none while no application runs.</summary>
    public new IZandleAudioRepository? GetAudio() => GetAudio<IZandleAudioRepository>();
}
