using Kestrova.Core.Localizations;

namespace Kestrova.Common.Presentation.Models;

/// <summary>Pages to turn, and what the buttons below them say.</summary>
/// <param name="Illustrations">The pages in their order.</param>
/// <param name="ContinueAction">Turns the page.</param>
/// <param name="CompleteAction">Ends the last one.</param>
/// <param name="RequestCode">The opener's own number, handed back with the answer.</param>
public sealed record IllustrationsDialogViewModel(
    List<IllustrationViewModel> Illustrations, string ContinueAction, string CompleteAction, int RequestCode)
{
    /// <summary>Begins with the usual texts for the buttons.</summary>
    public sealed class Builder(List<IllustrationViewModel> illustrations, int requestCode)
    {
        private string _continueAction = StringId.ContinueButton.ToText();
        private string _completeAction = StringId.OkButton.ToText();

        public Builder SetContinueAction(string text)
        {
            _continueAction = text;
            return this;
        }

        public Builder SetCompleteAction(string text)
        {
            _completeAction = text;
            return this;
        }

        public IllustrationsDialogViewModel Create() => new(illustrations, _continueAction, _completeAction, requestCode);
    }
}
