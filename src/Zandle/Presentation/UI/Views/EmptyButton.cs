using Kestrova.Common.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>A button whose look its layout alone decides.</summary>
public sealed class EmptyButton : AbstractButton;
