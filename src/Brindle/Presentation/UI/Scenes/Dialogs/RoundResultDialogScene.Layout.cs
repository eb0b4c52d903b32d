/*
 * Lays out the dialog shown after a round: titles, the two players, their values, a continue
 * button and a bar that runs empty. Each part gets a slot of fixed height in the card's column and
 * is positioned by hand inside it. Build fills the fields, and the nested PlayerView keeps one
 * player's avatar and name together so that both can be bound in one call. The progress animation
 * is set up here but not started.
 */
using System.Numerics;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Widgets.Ads;
using Kestrova.Core.Animations;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

public sealed partial class RoundResultDialogScene
{
    private const float InnerWidth = Kit.DialogWidth - 120;
    private const float AvatarSize = 148;
    private const float BarWidth = 480;

    private AbstractButton _btnContinue = null!;
    private PlayerView _mainPlayer = null!;
    private PlayerView _opponentPlayer = null!;
    private RoundResultView _roundResult = null!;
    private LocalizedText _title = null!;
    private LocalizedText _winScoreGoal = null!;
    private MrecAdWidget _mrecView = null!;
    private BaseAnimation _progressAnimation = null!;

    public static void Register() => SceneRegistry.Register<RoundResultDialogScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        // The title takes 68 from the top and the goal 48 from the bottom, which leaves 122 - 116
        // = 6 between them.
        var titles = Slot(card, "Titles", 122);
        // Created with empty text, yet the LocalizedText on its object is what gets stored, so the
        // wording can be set later. The same goes for the goal.
        var title = Kit.Text(titles, string.Empty, Kit.FontSize.Title, FontFace.Bold);
        title.Transform.Top(68);
        var goal = Kit.Text(titles, string.Empty, Kit.FontSize.Body, color: Palette.MutedInk);
        goal.Transform.Bottom(48);
        (_title, _winScoreGoal) = (title.Object.Get<LocalizedText>()!, goal.Object.Get<LocalizedText>()!);

        // The slot is as high as a PlayerView, 148 + 70 = 218. The main player is built at side 0
        // and the opponent at side 1, the opposite edges of the slot.
        var players = Slot(card, "Players", AvatarSize + 70);
        (_mainPlayer, _opponentPlayer) = (PlayerView.Build(players, 0), PlayerView.Build(players, 1));
        _roundResult = RoundResultView.Build<RoundResultView>(Slot(card, "Values", RoundResultView.Height));
        _btnContinue = Kit.PrimaryButton(card, StringId.ContinueButton);
        BuildProgress(Slot(card, "Progress", 12));

        _mrecView = MrecPlace.Build(Object, card);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }

    /// <summary>Runs empty while the dialog waits.</summary>
    private void BuildProgress(SceneObject slot)
    {
        var track = Kit.Surface(slot, Palette.Track, name: "Track").Object;
        track.Transform.Center(BarWidth, 10);
        // A filled image is drawn in part, so the bar shrinks by its fill amount and not by its
        // width. It ignores the pointer.
        var fill = new SceneObject("Fill", track).Add<Image>(static image =>
            (image.Color, image.Type, image.FillMethod, image.CatchesPointer) = (Palette.Primary, ImageType.Filled, FillMethod.Horizontal, false));
        // A radius of 5 is half the track's height of 10, which rounds the ends fully and clips
        // the fill to the same shape.
        track.Add<Clip>(static clip => clip.CornerRadius = 5);
        // Targets the fill and goes evenly from 1, full, to 0, empty. The lambda is not static
        // because it captures fill.
        _progressAnimation = track.Add<UIImageFillAnimation>(animation =>
        {
            (animation.Target, animation.AnimationCurve) = ([fill], Curve.Linear(1));
            animation.AnimationParams = new() { StartFill = 1, EndFill = 0 };
        });
    }

    /// <summary>
    /// The slot gives the column a fixed size and has no layout of its own, so what is put into it
    /// must place itself.
    /// </summary>
    private static SceneObject Slot(SceneObject card, string name, float height)
    {
        var slot = new SceneObject(name, card);
        slot.Add<LayoutElement>(element => element.PreferredSize = new(InnerWidth, height));
        return slot;
    }

    /// <summary>Whose values stand below.</summary>
    private sealed class PlayerView(ImageView avatar, TextLabel userName)
    {
        private const float Width = 240;

        /// <summary>
        /// The side serves as the horizontal anchor, 0 or 1. The avatar takes 148 at the top and
        /// the name 54 at the bottom of 218, so 16 stay free between them.
        /// </summary>
        public static PlayerView Build(SceneObject parent, float side)
        {
            var place = new SceneObject("Player", parent);
            place.Transform.Place(new Vector2(side, 0.5f), Width, AvatarSize + 70);
            var avatar = Kit.Avatar(place, AvatarSize);
            avatar.Transform.Place(new(0.5f, 1), AvatarSize, AvatarSize);
            var name = Kit.Text(place, string.Empty, Kit.FontSize.Body, FontFace.Medium);
            name.Transform.Bottom(54);
            return new(avatar, name);
        }

        /// <summary>
        /// Overwrites both the picture and the name, so the same view can be bound again for
        /// another player.
        /// </summary>
        public void Bind(BrindlePlayerViewModel player)
        {
            avatar.SetImage(player.Avatar);
            userName.Text = player.Name;
        }
    }
}
