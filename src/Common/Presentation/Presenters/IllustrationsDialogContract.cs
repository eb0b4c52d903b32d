/*
 * Splits a dialog of picture pages into a view that turns the pages and a presenter that takes the
 * clicks.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;

namespace Kestrova.Common.Presentation.Presenters;

/// <summary>A few pages with pictures that explain or announce something.</summary>
public static class IllustrationsDialogContract
{
    /// <summary>
    /// Members of a class are private by default, unlike those of an interface, so the nested
    /// contracts have to be marked public.
    /// </summary>
    public interface IllustrationsDialogView : IView
    {
        void SetIllustrations(IllustrationsDialogViewModel illustrations);

        void ShowNextIllustration();

        void Close(IllustrationsDialogResult result);
    }

    public interface IllustrationsDialogPresenter : IPresenter<IllustrationsDialogView>
    {
        void Initialize(IllustrationsDialogViewModel illustrations);

        void OnBtnNextClick();

        void OnBtnCompleteClick();

        void OnBtnCancelClick();
    }
}
