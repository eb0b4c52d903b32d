using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Platform.Cloud;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>Asks in the game's own window who the player is at a sign-in provider, one question at a time.</summary>
public sealed class IdentityDialog : IIdentityDialog
{
    private IdentityAnswer? _previous;
    private bool _isAsking;

    /// <summary>Has the device's sign-in providers ask here.</summary>
    public static void Install()
    {
        if (CloudPlatform.Device.IdentityDialog is not IdentityDialog)
            CloudPlatform.Device.IdentityDialog = new IdentityDialog();
    }

    public Task<IdentityAnswer?> Ask(IdentityQuestion question)
    {
        TaskCompletionSource<IdentityAnswer?> answer = new(TaskCreationOptions.RunContinuationsAsynchronously);
        MainThread.Post(() => Open(question, answer).Forget());
        return answer.Task;
    }

    private async Task Open(IdentityQuestion question, TaskCompletionSource<IdentityAnswer?> answer)
    {
        if (_isAsking)
        {
            answer.SetResult(null);
            return;
        }

        _isAsking = true;
        var args = new SceneArgs<IdentityRequest>(new(question, question.Refusal is null ? null : _previous, Answer));
        if (await SceneManager.Instance.RequestScene(OpenSceneParams.CreateDialogParams<IdentityDialogScene>().SetSceneArgs(args).Create()) is null)
            Answer(null);

        void Answer(IdentityAnswer? given)
        {
            (_isAsking, _previous) = (false, given);
            answer.TrySetResult(given);
        }
    }
}

/// <summary>What the dialog is opened with.</summary>
/// <param name="Question">Who asks, and whom the device knows there.</param>
/// <param name="Previous">The answer that was refused, if there was one.</param>
/// <param name="Answer">Takes the answer, or none when the player leaves.</param>
internal sealed record IdentityRequest(IdentityQuestion Question, IdentityAnswer? Previous, Action<IdentityAnswer?> Answer);
