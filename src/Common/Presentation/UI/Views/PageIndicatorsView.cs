using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A row of dots, one a page, with the present page's lit.</summary>
public class PageIndicatorsView : View
{
    private readonly List<IllustrationIndicatorView> _indicatorsViews = [];
    private IllustrationIndicatorView? _activeIndicator;

    public Template<IllustrationIndicatorView> Indicator { get; set; } = null!;

    public SceneObject IndicatorsParent { get; set; } = null!;

    public void SetIndicators(int indicatorsCount)
    {
        foreach (var view in _indicatorsViews)
            view.Object.Destroy();
        _indicatorsViews.Clear();
        _activeIndicator = null;
        for (var i = 0; i < indicatorsCount; i++)
            _indicatorsViews.Add(Indicator.Create(IndicatorsParent, static view => view.SetActive(false)));
    }

    /// <summary>Lights one dot, or none for a page that has no dot.</summary>
    public void ShowActivePageIndicator(int pageIndex)
    {
        _activeIndicator?.SetActive(false);
        _activeIndicator = pageIndex >= 0 && pageIndex < _indicatorsViews.Count ? _indicatorsViews[pageIndex] : null;
        _activeIndicator?.SetActive(true);
    }
}
