/*
 * Fills a page with a title, a description and the cup's image; the cup's entrance animation is
 * only held here, and none of the setters starts it.
 */
using Kestrova.Core.Animations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Oxlen;

/// <summary>A month's cup and what it was won for.</summary>
public sealed class DailyChallengesMonthlyRewardAlbumPage : View
{
    public TextLabel Title { get; set; } = null!;

    public TextLabel Description { get; set; } = null!;

    public ImageView Cup { get; set; } = null!;

    public AbstractAnimation CupEnterAnimation { get; set; } = null!;

    public void SetTitle(string title) => Title.Text = title;

    public void SetDescription(string description) => Description.Text = description;

    public void SetRewardImage(string path) => Cup.SetImage(path);
}
