using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Platform.Store;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>A desktop has no store that asks for stars. A message stands in for its question, and says so.</summary>
public sealed class StoreReview : IReviewManager
{
    public static void Install() => StorePlatform.Reviews ??= new StoreReview();

    public Task<bool> RequestReviewFlow() => Task.FromResult(true);

    public void LaunchReviewFlow()
    {
        var message = MessageBoxDialogViewModel.CreatePositive(
            StringId.StoreReviewTitle.ToText(), StringId.StoreReviewMessage.ToText(), StringId.OkButton.ToText(), requestCode: 0);
        SceneManager.Instance.RequestScene(OpenSceneParams.CreateDialogParams<MessageBoxDialogScene>()
            .SetSceneArgs(new MessageBoxDialogScene.OpenSceneArgs(message)).SetMessage(true).Create());
    }
}
