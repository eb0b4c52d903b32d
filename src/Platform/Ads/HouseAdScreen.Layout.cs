/*
 * Builds the full-screen house ad once and then redraws it from the time it has been open. Open
 * creates an inactive root, sets the fields that the builders read, runs Build and activates the
 * root. From then on OnUpdate passes its summed time to Draw, which sets the fade, ring,
 * countdowns and reward badge and lets HouseAdBoard animate the stage. Once closing has begun,
 * Draw is no longer called and Leave alone drives the group's opacity.
 */
using Kestrova.Engine;
using static Kestrova.Platform.Ads.HouseAdLook;

namespace Kestrova.Platform.Ads;

public sealed partial class HouseAdScreen
{
    private const int AboveEverything = 30_000;
    private const float CardWidth = 920;
    private const float StageHeight = 640;
    private const float BarHeight = 104;

    private HouseAdBrand _brand = null!;
    private CanvasGroup _group = null!;
    private HouseAdBoard _board = null!;
    private Image _ring = null!;
    private Image _cross = null!;
    private TextLabel _seconds = null!;
    private SceneObject _reward = null!;
    private Image _gift = null!;
    private Image _check = null!;
    private Panel _rewardFace = null!;
    private TextLabel _rewardSeconds = null!;

    internal static HouseAdScreen Open(HouseAdText text, HouseAdBrand brand, bool isRewarded, Action<bool> closed)
    {
        var root = new SceneObject("House ad");
        root.KeepAcrossScenes();
        // Kept inactive until everything is built, since Draw relies on fields that are null until
        // then.
        root.SetActive(false);
        root.Add<Canvas>(static canvas => canvas.SortOrder = AboveEverything);
        root.Add<Panel>(panel => panel.Gradient = brand.Ground);
        var screen = root.Add<HouseAdScreen>();
        screen._group = root.Add<CanvasGroup>(static group => (group.Alpha, group.FadesAsOne) = (0, true));
        (screen._brand, screen._isRewarded, screen._closed) = (brand, isRewarded, closed);
        // The brand and the kind of ad are set before this, as the builders read both.
        screen.Build(root, text);
        root.SetActive(true);
        return screen;
    }

    private void Build(SceneObject root, HouseAdText text)
    {
        var column = new SceneObject("Column", root);
        (column.Transform.AnchorMin, column.Transform.AnchorMax) = (new(0.5f, 0), new(0.5f, 1));
        column.Transform.SizeDelta = new(CardWidth, 0);
        BuildCard(column, text);

        var label = Surface(column, "Label", BarHeight / 2, Color.White.WithAlpha(0.7f)).Object;
        label.Transform.Place(new(0, 1), 190, 64, 0, -92);
        Label(label, text.Label, FontFace.Medium, 32, _brand.MutedInk).Wrap = false;
        BuildCloseButton(column);
        BuildReward(column);
    }

    private void BuildCard(SceneObject column, HouseAdText text)
    {
        var card = Surface(column, "Card", 64, Color.White);
        card.Shadow = new(Color.Hex("#1C274826"), 20, 64);
        card.Transform.Center(CardWidth, 1180, 0, -40);
        var inside = new SceneObject("Inside", card.Object);
        // The stage has square corners, so the clip cuts them to the card's radius of 64.
        inside.Add<Clip>(static clip => clip.CornerRadius = 64);
        var stage = Surface(inside, "Stage", 0, Color.White);
        stage.Gradient = _brand.Stage;
        stage.Transform.Top(StageHeight);
        _board = new(stage.Object, _brand);

        // Both texts are offset from the stage's height, to 712 for the title and 836 for the
        // message, and move with it.
        Label(inside, text.Title, FontFace.Bold, 72, _brand.Ink).Transform.Top(100, StageHeight + 72, 60, 60);
        var message = Label(inside, text.Text, FontFace.Regular, 44, _brand.MutedInk);
        message.Transform.Top(130, StageHeight + 196, 80, 80);
        message.VerticalAlign = VerticalAlign.Top;
        Label(inside, _brand.Name, FontFace.Bold, 58, _brand.Accent).Transform.Bottom(76, 56);
    }

    private void BuildCloseButton(SceneObject column)
    {
        // Surface ignores the pointer by default, so the button's face turns it on again.
        var face = Surface(column, "Close", BarHeight / 2, Color.White);
        (face.CatchesPointer, face.Shadow) = (true, new(Color.Hex("#1C27481F"), 6, 20));
        face.Transform.Place(new(1, 1), BarHeight, BarHeight, 0, -72);
        CloseButton = face.Object.Add<Button>();
        // Wired from the start, because Close does nothing while CanClose is false.
        CloseButton.Clicked += Close;
        _ring = Picture(face.Object, "Images/RingThin", BarHeight, _brand.Accent);
        (_ring.Type, _ring.FillMethod) = (ImageType.Filled, FillMethod.Radial);
        _seconds = Label(face.Object, "", FontFace.Medium, 44, _brand.Ink);
        _cross = Picture(face.Object, "Images/Close", 52, _brand.Ink);
    }

    /// <summary>How long it is until the reward is earned, and then that it is.</summary>
    private void BuildReward(SceneObject column)
    {
        _rewardFace = Surface(column, "Reward", BarHeight / 2, Color.White);
        _reward = _rewardFace.Object;
        // The offset of -128 is the close button's width of 104 and a gap of 24.
        _reward.Transform.Place(new(1, 1), 176, BarHeight, -BarHeight - 24, -72);
        _reward.SetActive(_isRewarded);
        _gift = Picture(_reward, "Images/Gift", 56, _brand.Accent);
        _gift.Transform.AnchoredPosition = new(-34, 0);
        _check = Picture(_reward, "Images/Check", 52, Color.White);
        _check.Transform.AnchoredPosition = new(36, 0);
        // Shares its place beside the gift with the check; Draw shows one of the two at a time.
        _rewardSeconds = Label(_reward, "", FontFace.Medium, 44, _brand.Ink);
        _rewardSeconds.Transform.Center(60, 60, 36);
    }

    private void Draw(float time)
    {
        _group.Alpha = Math.Min(time / FadeSeconds, 1);
        _board.Draw(time);
        // Fills over 1 s for a rewarded ad and over 3 s for an interstitial, where 1.5 s gives
        // half the ring.
        _ring.FillAmount = Math.Min(time / ClosableAfter, 1);
        _ring.Object.SetActive(!CanClose);
        _cross.Object.SetActive(CanClose);
        _seconds.Object.SetActive(!CanClose);
        _seconds.Text = SecondsUntil(ClosableAfter, time);
        if (!_isRewarded)
            return;

        _rewardFace.Color = IsFinished ? Green : Color.White;
        _gift.Color = IsFinished ? Color.White : _brand.Accent;
        _check.Object.SetActive(IsFinished);
        _rewardSeconds.Object.SetActive(!IsFinished);
        _rewardSeconds.Text = SecondsUntil(Duration, time);
    }

    /// <summary>
    /// Rounds up and stops at 1, so no countdown shows 0: with an end of 3, a time of 1.2 leaves
    /// 1.8 and shows 2, while 3.5 still gives 1.
    /// </summary>
    private static string SecondsUntil(float end, float time) => Number((int)Math.Ceiling(Math.Max(end - time, 1)));
}
