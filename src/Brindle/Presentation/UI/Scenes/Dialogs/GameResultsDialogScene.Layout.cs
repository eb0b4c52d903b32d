/*
 * Builds the dialog's objects and sizes its list. Register hands Build to the scene registry as
 * the builder of this scene, so the fields stay null until Build has run. Build starts with the
 * tallest list allowed, and FitList later cuts it down to the number of rounds.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

public sealed partial class GameResultsDialogScene
{
    private const float RowWidth = Kit.DialogWidth - 120;
    private const float Spacing = 24;

    /// <summary>Three rounds and the beginning of the fourth, which tells that there are more.</summary>
    private const float LongestList = 3.35f * (DetailedRoundResultView.CardHeight + Spacing);

    private TouchView _shade = null!;
    private AbstractButton _btnClose = null!;
    private ListView _recycler = null!;

    public static void Register() => SceneRegistry.Register<GameResultsDialogScene>(static scene => scene.Build());

    private void Build()
    {
        _shade = Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        Kit.DialogTitle(card, StringId.TableAllRoundsButton);
        var place = new SceneObject("ListPlace", card);
        place.Add<LayoutElement>(static element => element.PreferredSize = new(Kit.DialogWidth, LongestList));
        _recycler = Kit.List(place, DetailedRoundResultView.CardHeight, Spacing, RowWidth, margin: 0);
        _btnClose = Kit.DialogCloseButton(card);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }

    /// <summary>A short game leaves no gap below its rounds.</summary>
    private void FitList(int count)
    {
        // A round counts as one card and one gap: two rounds give twice that sum, while four are
        // held to 3.35 times it. Zero rounds give zero height.
        var height = Math.Min(count * (DetailedRoundResultView.CardHeight + Spacing), LongestList);
        _recycler.Transform.Place(new Vector2(0.5f), Kit.DialogWidth, height);
        // Build gave the place around the list the full LongestList, so it has to follow, or the
        // layout would go on reserving that height.
        _recycler.Object.Parent!.Get<LayoutElement>()!.PreferredSize = new(Kit.DialogWidth, height);
    }
}
