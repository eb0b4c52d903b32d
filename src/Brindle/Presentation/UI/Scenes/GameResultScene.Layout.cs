/*
 * Builds the screen at the end of a game: the player's avatar, name and subtitle, a card with the
 * result and a button to go on. Everything readable stands on a stage of fixed size, centred in
 * the content, while the confetti lies behind it. Two backgrounds share the avatar's place, one
 * for a win with rays and a wreath and one for a loss; Won, Picture and Line are helpers that
 * Build uses.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Animations;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

public sealed partial class GameResultScene
{
    /// <summary>
    /// Offsets within the stage count on this height; the button is placed from the bottom and the
    /// rest from the top.
    /// </summary>
    private const float StageHeight = 1840;
    private const float AvatarSize = 296;
    /// <summary>
    /// Distance from the top of the stage to the middle of the avatar. With a wreath of 510 that
    /// reaches down to 396 + 255 = 651, just above the name at 652.
    /// </summary>
    private const float AvatarCenter = 396;
    private const float LaurelSize = 510;

    private ImageView _playerAvatar = null!;
    private TextLabel _playerName = null!;
    private TextLabel _subtitle = null!;
    private AbstractButton _btnContinue = null!;
    private GameResultCardView _gameResultCard = null!;
    private SceneObject _avatarBackgroundWon = null!;
    private SceneObject _avatarBackgroundLost = null!;
    private SceneObject _winVfx = null!;

    public static void Register() => SceneRegistry.Register<GameResultScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Background(Object);
        var content = AddFadingContent();
        var stage = new SceneObject("Stage", content);
        stage.Transform.Center(1080, StageHeight);

        var hero = new SceneObject("Hero", stage);
        // The offset is measured to the top edge: 148 - 396 = -248, so the avatar begins 248 below
        // the stage's top and its middle falls at 396.
        hero.Transform.Place(new(0.5f, 1), AvatarSize, AvatarSize, 0, AvatarSize / 2 - AvatarCenter);
        // Both backgrounds come before the avatar so that it is drawn over them. Won starts
        // switched off.
        _avatarBackgroundWon = Won(hero);
        _avatarBackgroundLost = Kit.Surface(hero, Palette.Track, name: "Lost").Object;
        _winVfx = ConfettiView.Build(content); // over the rays, behind everything to read
        // First among the children of content puts it before the stage, although it was made after
        // it.
        _winVfx.SetSiblingIndex(0);
        // Smaller by 28, which leaves 14 of the background visible all round as a rim.
        _playerAvatar = Kit.Avatar(hero, AvatarSize - 28);

        // Lines are placed by hand: this one covers 60 to 170, the name 652 to 724 and the
        // subtitle 724 to 780. A taller line must push the ones below it.
        Line(stage, StringId.TableEndOfGameTitle, 60, 110, Kit.FontSize.Score, FontFace.Bold, Palette.Ink);
        _playerName = Line(stage, string.Empty, 652, 72, Kit.FontSize.Title, FontFace.Bold, Palette.Ink);
        _subtitle = Line(stage, string.Empty, 724, 56, Kit.FontSize.Body, FontFace.Regular, Palette.Ink);

        var card = new SceneObject("CardPlace", stage);
        // Begins 40 below the subtitle. The button's top is at 1840 - 64 - 146 = 1630, so the card
        // may be at most 810 high before they meet.
        card.Transform.Place(new(0.5f, 1), Kit.ContentWidth, GameResultCardView.Height, 0, -820);
        _gameResultCard = GameResultCardView.Build(card);
        _btnContinue = Kit.PrimaryButton(stage, StringId.ContinueButton);
        _btnContinue.Transform.Place(new(0.5f, 0), 720, 146, 0, 64);
    }

    /// <summary>Rays that come to rest, a wreath and a golden rim.</summary>
    private static SceneObject Won(SceneObject hero)
    {
        var won = new SceneObject("Won", hero);
        // Switched off before the animations are added: they play on awake and should run when a
        // win is shown, not while the scene is built.
        won.SetActive(false);
        var rays = Picture(won, "Images/Rays", 2100, Palette.Reward.WithAlpha(0.2f));
        // One slowing turn about the z axis to -40 degrees; the start is overridden too, so it
        // does not depend on how the picture stands.
        rays.Object.Add<RotationAnimation>(animation =>
        {
            (animation.Target, animation.PlayOnAwake, animation.AnimationCurve) = (rays.Transform, true, Curve.EaseOut(5));
            animation.AnimationParams = new() { OverrideStartRotation = true, EndRotation = new(0, 0, -40) };
        });
        var laurel = Picture(won, "Images/Laurel", LaurelSize, Palette.Reward);
        // The wreath grows from 0.7 to full size, 357 to 510 units, and the overshoot carries it
        // slightly past before it settles.
        laurel.Object.Add<ScaleAnimation>(animation =>
        {
            (animation.Target, animation.PlayOnAwake, animation.AnimationCurve) = (laurel.Transform, true, Curve.Overshoot(0.5f, 0.12f));
            animation.AnimationParams = new() { OverrideStartScale = true, StartScale = new(0.7f, 0.7f, 1), EndScale = Vector3.One };
        });
        Kit.Surface(won, Color.White, name: "Rim").Gradient = Palette.RewardGradient;
        return won;
    }

    /// <summary>
    /// Makes a square picture centred on its parent. It lets the pointer through, which matters for
    /// the rays: at 2100 they are wider than the stage and cover the button.
    /// </summary>
    private static Image Picture(SceneObject parent, string path, float size, Color color)
    {
        var picture = new SceneObject("Picture", parent);
        picture.Transform.Center(size, size);
        return picture.Add<Image>(image => (image.Sprite, image.Color, image.CatchesPointer) = (Resources.Load<Sprite>(path), color, false));
    }

    private static TextLabel Line(SceneObject stage, KitText text, float top, float height, float size, FontFace face, Color color)
    {
        // KitText takes a string id as well as plain text, so fixed titles and lines filled in
        // later share this helper. Insets of 60 leave 960 of the stage's 1080 for the text.
        var label = Kit.Text(stage, text, size, face, color);
        label.Transform.Top(height, top, 60, 60);
        return label;
    }
}
