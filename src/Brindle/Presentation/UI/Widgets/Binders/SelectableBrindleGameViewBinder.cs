/*
 * Shows a game variant as one choice of several, with its short name, description, selected mark
 * and the look that GameVariantMapper finds for its id.
 */
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;

namespace Kestrova.Common.Presentation.UI.Widgets.Binders;

public interface ISelectableBrindleGameViewBinder
{
    void Bind(SelectableBrindleGameView view, SelectableBrindleGameViewModel data);
}

/// <summary>Shows a variant among those to choose from.</summary>
public sealed class SelectableBrindleGameViewBinder : ISelectableBrindleGameViewBinder
{
    public static ISelectableBrindleGameViewBinder Default => field ??= new SelectableBrindleGameViewBinder();

    public void Bind(SelectableBrindleGameView view, SelectableBrindleGameViewModel data)
    {
        view.SetGameName(data.BrindleGame.ShortName);
        view.SetGameDescription(data.BrindleGame.Description);
        view.SetSelected(data.IsSelected);
        // The id goes to the mapper without the check for None that GameButtonViewBinder makes, so
        // a choice needs an id that the mapper can handle.
        view.SetButtonVariant(GameVariantMapper.Default.Map(data.BrindleGame.Id));
    }
}
