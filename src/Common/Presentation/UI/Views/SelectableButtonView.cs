using Kestrova.Core.Localizations;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A choice with a title.</summary>
public class SelectableButtonView : SelectableView
{
    public LocalizedText? TitleText { get; set; }

    /// <summary>Covers the other title while this one is chosen.</summary>
    public LocalizedText? ChosenTitleText { get; set; }

    public override void SetText(string title)
    {
        TitleText?.SetLocalizedText(title);
        ChosenTitleText?.SetLocalizedText(title);
    }
}
