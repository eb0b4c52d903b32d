/*
 * Sets the picture, the count and the counter's visibility independently of each other, on fields
 * that Build fills; a new text therefore doesn't bring a hidden counter back.
 */
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>An earned achievement: its picture, and how often it was earned.</summary>
public sealed partial class AchievementItemView : AbstractButton
{
    private ImageView _achievementIcon = null!;
    private TextLabel _amountText = null!;
    private SceneObject _amountPlaceholder = null!;

    public void SetAmountText(string text) => _amountText.Text = text;

    public void SetAmountPlaceholderVisible(bool visible) => _amountPlaceholder.SetActive(visible);

    public void SetAchievementImage(string path) => _achievementIcon.SetImage(path);
}
