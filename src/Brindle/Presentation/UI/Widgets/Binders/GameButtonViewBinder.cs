/*
 * Puts a game variant on a start button or on an icon, with GameVariantMapper turning the game's
 * id into the look; the button also gets price, name and description.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;

namespace Kestrova.Common.Presentation.UI.Widgets.Binders;

public interface IGameButtonViewBinder
{
    void Bind(StartGameButton view, BrindleGameViewModel data);

    void Bind(GameIconView view, BrindleGameViewModel data);
}

/// <summary>Shows a variant on its button or icon. One without an id leaves the icon as it was.</summary>
public sealed class GameButtonViewBinder : IGameButtonViewBinder
{
    public static IGameButtonViewBinder Default => field ??= new GameButtonViewBinder();

    public void Bind(StartGameButton view, BrindleGameViewModel data)
    {
        view.SetGamePrice(data.Cost);
        view.SetGameName(data.Name);
        view.SetGameDescription(data.Description);
        // None never reaches the mapper. The texts above have already changed by then, so a reused
        // button shows the new price and name with the variant it had before.
        if (data.Id != BrindleGameId.None)
            view.SetButtonVariant(GameVariantMapper.Default.Map(data.Id));
    }

    public void Bind(GameIconView view, BrindleGameViewModel data)
    {
        if (data.Id != BrindleGameId.None)
            view.SetIconVariant(GameVariantMapper.Default.Map(data.Id));
    }
}
