/*
 * Holds the colours that RegularButton.Refresh paints with; a changed colour shows only after the
 * next Refresh.
 */
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The colours of a <see cref="RegularButton"/>.</summary>
public sealed class RegularButtonColors
{
    public Color IconColor { get; set; }

    public Color IconUnderlayColor { get; set; }

    public Color ContentColor { get; set; }

    /// <summary>
    /// Null makes Refresh leave the background as it is.
    /// </summary>
    public ColorGradient? BackgroundGradient { get; set; }
}
