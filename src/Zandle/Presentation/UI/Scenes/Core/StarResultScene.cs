/*
 * Gives the results of games with a target their star, progress text and three buttons. A subclass
 * calls the Build methods from its layout, and must do so before SetProgress or a button is used,
 * since the fields are null until then. SetProgress stores how far the star is to fill, and the
 * filling runs once the scene has entered.
 */
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Core;

/// <summary>The base of the results of games with a target: a star fills as far as the player came, who goes on from there or tries again.</summary>
public abstract class StarResultScene<TPresenter, TPresenterImpl> : ResultScene<TPresenter, TPresenterImpl>
    where TPresenter : class, IPresenter
    where TPresenterImpl : TPresenter, new()
{
    private TextLabel _progress = null!;
    private Image _starProgress = null!;
    private float _reached;

    protected AbstractButton BtnContinue { get; private set; } = null!;

    protected AbstractButton BtnTryAgain { get; private set; } = null!;

    protected AbstractButton BtnMainMenu { get; private set; } = null!;

    public virtual void SetProgress(string text, float progress) => (_progress.Text, _reached) = (text, progress);

    protected override void OnEnteredScene()
    {
        base.OnEnteredScene();
        // The star gets _reached times the share handed in: with 0.6 reached, a share of 0.5 sets
        // 0.3 and a share of 1 sets 0.6.
        StartRoutine(ResultParts.CountUp(share => _starProgress.FillAmount = _reached * share));
    }

    protected void BuildStar(SceneObject parent, float size) => _starProgress = ResultParts.Star(parent, size);

    protected void BuildProgress(SceneObject news, Color color) =>
        _progress = Kit.Text(news, string.Empty, Kit.FontSize.Title, FontFace.Bold, color);

    protected void BuildButtons(SceneObject buttons)
    {
        BtnContinue = Kit.PrimaryButton(buttons, StringId.ContinueButton);
        BtnTryAgain = Kit.PrimaryButton(buttons, StringId.TryAgainButton);
        BtnMainMenu = Kit.TextButton(buttons, StringId.MainMenuButton);
    }
}
