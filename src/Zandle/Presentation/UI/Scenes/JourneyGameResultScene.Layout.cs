/*
 * Builds the widgets of the journey result screen and keeps those that change in fields. Register
 * hands BuildNews and BuildButtons to the scene's Build, and BuildNews calls BuildTarget for the
 * lower part. The fields are null until then, so nothing may fill them earlier.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

public sealed partial class JourneyGameResultScene
{
    /// <summary>
    /// The prize area is measured from this: the slot gets 440 and 580, the light 880 and the medal
    /// 480.
    /// </summary>
    private const float StarSize = 440;

    private TextLabel _title = null!;
    private TextLabel _description = null!;
    private SceneObject _starLight = null!;
    private SceneObject _star = null!;
    private SceneObject _reward = null!;
    private SceneObject _scorePlacement = null!;
    private SceneObject _crystalsPlacement = null!;
    private TextLabel _targetScore = null!;
    private JourneyTargetCrystalsView _targetCrystals = null!;

    public static void Register() => SceneRegistry.Register<JourneyGameResultScene>(static scene => scene.Build(48, scene.BuildNews, scene.BuildButtons));

    private void BuildNews(SceneObject news)
    {
        _title = Kit.Text(news, string.Empty, Kit.FontSize.Title, FontFace.Bold);
        var prize = ResultParts.Slot(news, "Prize", StarSize, StarSize + 140);
        _starLight = Kit.Light(prize, StarSize * 2, 0.8f);
        _star = new SceneObject("Star", prize);
        BuildStar(_star, StarSize);
        _reward = new SceneObject("Reward", prize);
        // Star and medal share one slot, so the medal starts inactive and the star is seen first.
        _reward.SetActive(false);
        Kit.Drawing(_reward, "Journey/medal", StarSize + 40);

        BuildProgress(news, Palette.Primary);
        _description = Kit.Text(news, string.Empty, Kit.FontSize.Body, color: Palette.MutedInk);
        BuildTarget(news);
    }

    /// <summary>
    /// Builds a score card and a crystals card, each in its own slot, whatever the target is.
    /// Switching a placement switches its whole card.
    /// </summary>
    private void BuildTarget(SceneObject news)
    {
        _scorePlacement = ResultParts.Slot(news, "TargetScore", 420, 120);
        var score = Kit.Card(_scorePlacement, 60);
        // The tuple assignment sets both properties in one expression.
        score.Add<RowLayout>(static row => (row.Spacing, row.StretchAcross) = (20, false));
        Kit.Icon(score, "Images/StarGold", 60, Color.White);
        _targetScore = Kit.Text(score, string.Empty, Kit.FontSize.Title, FontFace.Bold);

        _crystalsPlacement = ResultParts.Slot(news, "TargetCrystals", 720, 170);
        _targetCrystals = JourneyTargetCrystalsView.Build(Kit.Card(_crystalsPlacement));
    }
}
