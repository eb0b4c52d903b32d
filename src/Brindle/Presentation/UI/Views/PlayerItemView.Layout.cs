/*
 * Lays out a ranking row from left to right: place, avatar with flag, name, prizes and score. The
 * generic Build lets each kind of ranking make a row type of its own and keep room behind the
 * score. The name takes what the others leave, so HidePrizes and SetPrize set its width again
 * whenever the number of visible prizes changes. Refresh colours the row and shows either the
 * outline, for this device's player, or the line.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

public partial class PlayerItemView
{
    public const float Height = 124;

    /// <summary>A row leaves this much of its card free at either side.</summary>
    public const float CardInset = 12;

    public const float Width = Kit.ContentWidth - 2 * CardInset;

    /// <summary>
    /// SetPrize drops an index of 2 or more without a word, so raising this needs room in the row
    /// as well.
    /// </summary>
    private const int PrizeSlots = 2;
    private const float PrizeWidth = 172;
    private const float AvatarSize = 88;
    private const float FlagSize = 40;
    /// <summary>
    /// The place text ends at 8 + 84 = 92 and the avatar at 104 + 88 = 192, which leaves 24 before
    /// the name.
    /// </summary>
    private const float NameStart = 216;
    private const float ScoreWidth = 156;
    private const float EndMargin = 32;
    private const float Gap = 12;

    private TextLabel _positionText = null!;
    private TextLabel _nameText = null!;
    private TextLabel _scoreText = null!;
    private ImageView _avatar = null!;
    private ImageView _country = null!;
    private SceneObject _countryFrame = null!;
    private Panel _background = null!;
    private Panel _outline = null!;
    private Panel _line = null!;
    private PrizeView[] _prizeViews = null!;

    /// <summary>How much of the row's end is taken by the score and what follows it.</summary>
    private float _scoreRoom;

    /// <param name="endRoom">What a ranking puts behind the score.</param>
    protected static T Build<T>(SceneObject parent, float endRoom = 0) where T : PlayerItemView, new()
    {
        var item = new SceneObject(typeof(T).Name, parent);
        item.Transform.Center(Width, Height);
        var line = Kit.Surface(item, Color.White, 0, "Line");
        line.Transform.Bottom(2, 0, NameStart, EndMargin);
        var background = Kit.Surface(item, Color.White, 32, "Background");
        background.Transform.Fill(0, 4, 0, 4);
        background.CatchesPointer = true;
        var outline = Kit.Surface(background.Object, Color.White, 32, "Outline");
        (outline.Hollow, outline.BorderWidth) = (true, 4);

        var position = Kit.Text(item, string.Empty, face: FontFace.Medium, color: Palette.MutedInk);
        position.Transform.Place(new(0, 0.5f), 84, 60, 8);
        var avatar = Kit.Avatar(item, AvatarSize);
        avatar.Transform.Place(new(0, 0.5f), AvatarSize, AvatarSize, 104);
        avatar.Object.Get<CanvasGroup>()!.CatchesPointer = false; // the whole row is tapped
        var flag = Kit.Surface(avatar.Object, Palette.Card, name: "Flag");
        flag.Transform.Place(new(1, 0), FlagSize, FlagSize, 6, -2);
        var country = Kit.Picture(flag.Object, FlagSize - 6, FlagSize - 6);
        var name = Kit.Text(item, string.Empty, face: FontFace.Medium, align: HorizontalAlign.Left);
        (name.Wrap, name.LineSpacing) = (true, 1.1f);
        var score = Kit.Text(item, string.Empty, face: FontFace.Bold, align: HorizontalAlign.Right);
        score.Transform.Place(new(1, 0.5f), ScoreWidth, 60, -EndMargin - endRoom);

        // Without endRoom this is 32 + 0 + 156 + 12 = 200; an endRoom of 60 moves the score and
        // the prizes left and makes it 260.
        var scoreRoom = EndMargin + endRoom + ScoreWidth + Gap;
        var prizes = new SceneObject("Prizes", item);
        prizes.Transform.Place(new(1, 0.5f), PrizeSlots * PrizeWidth, Height, -scoreRoom);
        // Aligned to the right, so a single prize stands next to the score and the free room falls
        // to the name.
        prizes.Add<RowLayout>(static row => (row.Spacing, row.Alignment, row.StretchAcross) = (Gap, new(1, 0.5f), false));
        // Taps on a prize belong to the row.
        prizes.Add<CanvasGroup>(static group => group.CatchesPointer = false);
        PrizeView[] prizeViews = [.. Enumerable.Range(0, PrizeSlots).Select(_ => PrizeView.Build(prizes))];

        var view = Kit.Tappable<T>(item, item, view =>
        {
            (view._positionText, view._nameText, view._scoreText) = (position, name, score);
            (view._avatar, view._country, view._countryFrame) = (avatar, country, flag.Object);
            (view._background, view._outline, view._line) = (background, outline, line);
            (view._prizeViews, view._scoreRoom) = (prizeViews, scoreRoom);
            view.SelfButton!.PressedScale = 0.98f;
        });
        // Needs the prize views and the score room set above, and gives the name its first place,
        // which nothing earlier has done.
        view.HidePrizes();
        return view;
    }

    /// <summary>
    /// With a score room of 200, no prize keeps 200 free at the right, one 372 and two 544. Only
    /// visible prizes count, whatever their index.
    /// </summary>
    private void MakeRoomForPrizes(int count) => _nameText.Transform.Fill(NameStart, 10, _scoreRoom + count * PrizeWidth, 10);
}
