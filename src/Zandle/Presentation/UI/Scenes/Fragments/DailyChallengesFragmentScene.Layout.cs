/*
 * Builds the page of daily challenges: an album of months, with the buttons to turn, inform and
 * play laid over it. The members set here, such as DailyChallengesAlbum and BtnPlay, are what the
 * scene works with afterwards. The content starts invisible, and ContentEnterAnimation is what
 * brings it into view.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Fragments;

public sealed partial class DailyChallengesFragmentScene
{
    private const float Margin = 48;
    private const float ButtonSize = 104;
    private const float PlayHeight = 150;
    /// <summary>
    /// Keeps the play button 56 above the tab bar of the main menu.
    /// </summary>
    private const float PlayBottom = Kit.TabBarHeight + 56;

    public static void Register() => SceneRegistry.Register<DailyChallengesFragmentScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Background(Object);
        var content = new SceneObject("Content", Object);
        content.Transform.Fill();
        content.Add<CanvasGroup>(static group => (group.FadesAsOne, group.Alpha) = (true, 0)); // until the months are there
        // Raises the content from alpha 0 to 1 in 0.2 seconds; until it runs, nothing but the
        // background can be seen.
        ContentEnterAnimation = Motions.Fade(Object, content, 0, 1, Curve.EaseOut(0.2f));

        DailyChallengesAlbum = Kit.Album(content);
        // The template receives the height of the play button's upper edge, 56 + 150 = 206 above
        // the tab bar.
        PageTemplate = ZandleDailyChallengesAlbumPage.Template(PlayBottom + PlayHeight);

        // Beside the cup, where the pages pass below them.
        var column = Kit.Column(content, Screen.ReferenceWidth);
        BtnPreviousMonth = Turner(column, Icons.ChevronLeft, 0);
        BtnNextMonth = Turner(column, Icons.ChevronRight, 1);
        BtnInfo = Kit.RoundButton(column, Icons.Info);
        BtnInfo.Transform.Place(new(1, 1), ButtonSize, ButtonSize, -Margin, -32);
        BtnPlay = Kit.PrimaryButton(column, StringId.PlayButton);
        BtnPlay.Transform.Place(new(0.5f, 0), 800, PlayHeight, 0, PlayBottom);
    }

    private static RoundButton Turner(SceneObject column, string icon, int side)
    {
        var button = Kit.RoundButton(column, icon);
        // The side is also the horizontal anchor, 0 for left and 1 for right, and the margin
        // changes sign to point inwards. Half the button's size is added so that its middle, not
        // its top edge, is level with the middle of the cup.
        button.Transform.Place(new(side, 1), ButtonSize, ButtonSize, side == 0 ? Margin : -Margin, ButtonSize / 2 - ZandleDailyChallengesAlbumPage.CupMiddle);
        return button;
    }
}
