/*
 * Builds the news of a daily challenge's result: a caption, the title, the star with its light,
 * and the progress text. Register hands BuildNews and the inherited BuildButtons to Build, which
 * calls each with its own parent. Title and progress start empty and are set later.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

public sealed partial class DailyChallengeGameResultScene
{
    private const float StarSize = 480;

    private TextLabel _title = null!;
    private SceneObject _light = null!;

    public static void Register() =>
        SceneRegistry.Register<DailyChallengeGameResultScene>(static scene => scene.Build(60, scene.BuildNews, scene.BuildButtons));

    private void BuildNews(SceneObject news)
    {
        Kit.Text(news, StringId.DailyChallengesTutorialTitle, Kit.FontSize.Body, FontFace.Medium, Palette.MutedInk);
        _title = Kit.Text(news, string.Empty, Kit.FontSize.Score, FontFace.Bold);
        var star = ResultParts.Slot(news, "Star", StarSize, StarSize + 120);
        // Twice the star's size, so 960, and added before the star to lie behind it.
        _light = Kit.Light(star, StarSize * 2, 0.8f);
        BuildStar(star, StarSize);
        BuildProgress(news, Palette.Ink);
    }
}
