using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Localizations;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Runs whatever changes the player's profile, one at a time, and has him told when it did not work.</summary>
internal static class ProfileSaving
{
    private const int NotSavedRequestCode = 0;

    /// <returns>Whether it is done. A further tap while something is being saved does nothing: nobody knows yet how that ends.</returns>
    public static async Task<bool> Run(IMyProfileEditorModel editor, Func<Task> operation, Action<MessageBoxDialogViewModel> tell)
    {
        if (editor.SavingState().Get() == OperationState.InProgress)
            return false;

        try
        {
            await operation();
            return true;
        }
        catch (OperationCanceledException)
        {
            Log.Info("The player left the sign-in.");
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
            tell(MessageBoxDialogViewModel.CreateNegative(
                StringId.ProfileNotSavedTitle.ToText(), StringId.ProfileNotSavedText.ToText(), StringId.OkButton.ToText(), NotSavedRequestCode));
        }

        return false;
    }
}
