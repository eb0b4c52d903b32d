using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

/// <summary>Pieces that several dialogs of the game have in common.</summary>
internal static class DialogParts
{
    private const float CloseSize = 96;

    /// <summary>The quiet cross in a card's upper corner.</summary>
    public static RoundButton CloseButton(SceneObject card)
    {
        var item = new SceneObject("CloseButton", card);
        item.Transform.Place(Vector2.One, CloseSize, CloseSize, -20, -20);
        item.Add<LayoutElement>(static element => element.Ignore = true);
        Kit.Surface(item, Color.Clear).CatchesPointer = true;
        Kit.Icon(item, Icons.Close, 40, Palette.MutedInk);
        return Kit.Tappable<RoundButton>(item, item);
    }
}
