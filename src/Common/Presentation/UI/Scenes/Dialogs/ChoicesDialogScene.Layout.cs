/*
 * Builds the choice dialog from a title, a scrolling list, a space for a warning and two buttons.
 * Register gives the scene registry the callback that runs Build, which sets the fields that the
 * rest of the class wires and fills. The list is first built at its greatest height, and FitList
 * shrinks it once the number of choices is known.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

public sealed partial class ChoicesDialogScene
{
    /// <summary>Seven rows and the beginning of the eighth, which tells that there are more.</summary>
    private const float LongestList = Kit.RowHeight * 7.4f;
    private const float WarningHeight = 110;

    private static readonly Template<AbstractButton> s_item = new(static parent => Kit.ChoiceItem(parent, string.Empty));

    private TouchView _closeArea = null!;
    private LocalizedText _title = null!;
    private ListView _list = null!;
    /// <summary>
    /// Holds the warning's space in the card's layout. SetChoices switches it once for the whole
    /// list, while _warningArea inside it is switched with each selection.
    /// </summary>
    private SceneObject _warningPlace = null!;
    private SceneObject _warningArea = null!;
    private TextLabel _warning = null!;
    private AbstractButton _btnConfirm = null!;
    private AbstractButton _btnCancel = null!;

    public static void Register() => SceneRegistry.Register<ChoicesDialogScene>(static scene => scene.Build());

    private void Build()
    {
        _closeArea = Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        _title = Kit.DialogTitle(card, string.Empty).Object.Get<LocalizedText>()!;
        _list = BuildList(card);

        // The warning has its place from the beginning, so that nothing moves below the pointer.
        _warningPlace = new SceneObject("WarningPlace", card);
        _warningPlace.Add<LayoutElement>(static element => element.PreferredSize = new(Kit.DialogWidth - 120, WarningHeight));
        _warningArea = Kit.Surface(_warningPlace, Palette.RewardSoft.WithAlpha(0.5f), 32, "Warning").Object;
        _warning = Kit.Text(_warningArea, string.Empty, Kit.FontSize.Caption);
        _warning.Transform.Fill(36, 6, 36, 6);
        _warning.Wrap = true;
        // Hidden until a selected choice brings a warning; the place around it keeps its height
        // meanwhile.
        _warningArea.SetActive(false);

        _btnConfirm = Kit.PrimaryButton(card, StringId.OkButton);
        _btnCancel = Kit.DialogCloseButton(card);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }

    /// <summary>A short list leaves no gap below it.</summary>
    private void FitList(int count)
    {
        // Three choices give three row heights; eight would need more than 7.4 rows, so the list
        // stops at LongestList.
        var height = Math.Min(count * Kit.RowHeight, LongestList);
        _list.Transform.Size = new(Kit.DialogWidth, height);
        // The parent is the ListPlace object from BuildList, whose layout element still asks for
        // the full height. It has to change together with the list, or the card would keep the old
        // space.
        _list.Object.Parent!.Get<LayoutElement>()!.PreferredSize = new(Kit.DialogWidth, height);
    }

    private static ListView BuildList(SceneObject card)
    {
        var place = new SceneObject("ListPlace", card);
        place.Transform.Center(Kit.DialogWidth, LongestList);
        place.Add<LayoutElement>(static element => element.PreferredSize = new(Kit.DialogWidth, LongestList));
        var list = Kit.List(place, Kit.RowHeight, rowWidth: Kit.DialogWidth, margin: 0);
        list.Transform.Place(new Vector2(0.5f), Kit.DialogWidth, LongestList);
        return list;
    }
}
