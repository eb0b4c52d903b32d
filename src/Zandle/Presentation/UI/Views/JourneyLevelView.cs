/*
 * Switches a level's button between its locked, passed and active faces. There are no separate
 * flags: whether the lock and star objects are active is the state, which IsLocked and IsCompleted
 * read back. Each state setter switches one of these objects and then calls ShowFace, which brings
 * faces and number into line.
 */
using System.Globalization;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>A level on the journey's map: passed, still locked, or the one that the player has come to.</summary>
public sealed partial class JourneyLevelView : AbstractButton
{
    private TextLabel _levelText = null!;
    private SceneObject _lock = null!;
    private SceneObject _star = null!;
    private CircleProgressBar _progressBar = null!;
    private List<SceneObject> _progressFill = [];
    private SceneObject _lockedFace = null!;
    private SceneObject _passedFace = null!;
    private SceneObject _activeFace = null!;

    public bool IsLocked => _lock.IsActive;

    public bool IsCompleted => _star.IsActive;

    public float Progress => _progressBar.Progress;

    public void SetLevelNumber(int levelNumber) => _levelText.Text = levelNumber.ToString(CultureInfo.InvariantCulture);

    public void SetIsLocked(bool isLocked)
    {
        _lock.SetActive(isLocked);
        ShowFace();
    }

    public void SetIsCompleted(bool isCompleted)
    {
        _star.SetActive(isCompleted);
        ShowFace();
    }

    /// <param name="progress">0 to 1.</param>
    public void SetProgress(float progress)
    {
        _progressBar.SetProgress(progress);
        // At 0 the fill and both its ends disappear; any value above, even 0.01, shows all three.
        _progressFill.ForEach(fill => fill.SetActive(progress > 0));
    }

    private void ShowFace()
    {
        // Neither setter resets the other's state. As levels are built locked, a passed one needs
        // SetIsLocked(false) as well as SetIsCompleted(true), or both faces show.
        var isActive = !IsLocked && !IsCompleted;
        _lockedFace.SetActive(IsLocked);
        _passedFace.SetActive(IsCompleted);
        _activeFace.SetActive(isActive);
        _levelText.FontSize = isActive ? Kit.FontSize.Score : Kit.FontSize.Title;
        _levelText.Color = IsLocked ? Palette.MutedInk : Palette.OnColor;
    }
}
