/*
 * Opens a small dialog through `SceneManager`, taps its button and follows it until the scene is
 * gone. `QuestionScene.Build` makes the widgets, `BindView` wires the button, and `OnCreateScene`
 * and `OnExitScene` attach and detach the presenter. Scene and presenter both write to the scene's
 * `Steps` list, from which the test reads the order of events.
 */
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.UI;

public class AppSceneControllerTests
{
    [Fact]
    public void A_dialog_wires_its_widgets_before_its_presenter_knows_it_and_fades_out_when_closed()
    {
        using var stage = new Stage();
        SceneRegistry.Register<QuestionScene>(QuestionScene.Build);
        SceneManager.Instance.OpenScene(OpenSceneParams.CreateDialogParams<QuestionScene>().Create());
        // The extra second lets the opening transition finish, so that the opacity can be compared
        // with exactly 1.
        stage.Host.Until(static () => SceneLoader.Find("Question")?.IsActivated == true).Run(1);

        var dialog = SceneLoader.Find("Question")!.Find<QuestionScene>()!;
        Assert.Equal(["bind", "attach"], dialog.Steps);
        Assert.Equal(1, dialog.Object.Get<CanvasGroup>()!.Alpha);
        stage.Host.Tap(dialog.Object.GetInChildren<PositiveButton>().Single());
        // Short enough to catch the closing transition midway; an opacity of 0 or 1 here would
        // mean that the dialog does not fade.
        stage.Host.Run(0.08f);
        Assert.InRange(dialog.Object.Get<CanvasGroup>()!.Alpha, 0.01f, 0.99f);
        stage.Host.Until(static () => SceneLoader.Find("Question") is null);
        Assert.Equal(["bind", "attach", "detach"], dialog.Steps);
        Assert.Empty(stage.Errors);
    }

    [SceneAttributes("Question")]
    private sealed class QuestionScene : AppSceneController<IPresenter<QuestionScene>, QuestionPresenter>
    {
        /// <summary>
        /// Filled by `Build`, which has to run before `BindView` uses it.
        /// </summary>
        private AbstractButton _yes = null!;

        public List<string> Steps { get; } = [];

        public static void Build(QuestionScene scene)
        {
            var card = Kit.DialogCard(Kit.Shade(scene.Object).Object);
            scene._yes = Kit.PrimaryButton(card, "Yes");
            (scene.SceneTransitionIn, scene.SceneTransitionOut) = Kit.PopTransition(scene.Object, card);
        }

        protected override void OnCreateScene()
        {
            base.OnCreateScene();
            // Stays after the base call, since the presenter may only meet a view whose widgets
            // are wired: `bind` before `attach`.
            Presenter.AttachView(this);
        }

        protected override void OnExitScene() => Presenter.DetachView();

        protected override void BindView()
        {
            Steps.Add("bind");
            _yes.OnClickListener = _ => CloseScene();
        }
    }

    private sealed class QuestionPresenter : IPresenter<QuestionScene>
    {
        private QuestionScene? _view;

        public void AttachView(QuestionScene view) => (_view = view).Steps.Add("attach");

        /// <summary>
        /// The view is kept after detaching, and a call without a prior `AttachView` does nothing.
        /// </summary>
        public void DetachView() => _view?.Steps.Add("detach");
    }
}
