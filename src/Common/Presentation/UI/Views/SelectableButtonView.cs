using Kestrova.Core.Localizations;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A choice with a title.</summary>
public class SelectableButtonView : SelectableView
{
    public LocalizedText? TitleText { get; set; }

    public override void SetText(string title) => TitleText?.SetLocalizedText(title);
}
