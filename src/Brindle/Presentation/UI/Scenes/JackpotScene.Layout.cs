/*
 * Builds the jackpot scene: the board with its prizes and token, the play button with its price,
 * the loading part, the header and the place for the result. Build creates the containers and
 * hands them to the smaller methods, which fill the fields. Loading, board, play controls and
 * result are each wrapped in a FadingPart of their own, so they can be faded separately.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Jackpot;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

public sealed partial class JackpotScene
{
    private const float ButtonWidth = 720;
    private const float ButtonHeight = 146;
    private const float Gap = 76;
    /// <summary>
    /// The board with the play button under it, which makes the board's height plus 76 + 146 = 222.
    /// </summary>
    private const float StageHeight = JackpotBoardView.Height + Gap + ButtonHeight;
    private const float CameraSeconds = 0.5f;
    private const float DropScale = 1.04f;
    private const float AvatarSize = 96;

    /// <summary>
    /// Raises the board's centre by (76 + 146) / 2 = 111, which puts its top edge at the top of the
    /// centred stage height and leaves the lower 222 for the gap and button.
    /// </summary>
    private static readonly Vector2 s_restPosition = new(0, (StageHeight - JackpotBoardView.Height) / 2);
    private static readonly Vector2 s_dropPosition = new(0, 24);

    /// <summary>
    /// Filled in slot order, so the index in this list is the slot's number on the board.
    /// </summary>
    private readonly List<JackpotPrizeView> _prizes = [];
    private AbstractButton _btnClose = null!;
    private AbstractButton _btnPlay = null!;
    private BalanceView _ticketsBalance = null!;
    private ImageView _avatar = null!;
    private TextLabel _gamePrice = null!;
    private JackpotTokenView _jackpotToken = null!;
    private JackpotResultView _result = null!;
    private StubView _indicatorNoConnection = null!;
    private IndeterminateProgressBar _loader = null!;
    private SceneObject _stage = null!;
    private FadingPart _loading = null!;
    private FadingPart _board = null!;
    private FadingPart _gameUI = null!;
    private FadingPart _prizeUI = null!;

    public static void Register() => SceneRegistry.Register<JackpotScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Background(Object);
        var content = AddFadingContent();
        var place = new SceneObject("Place", content);
        place.Transform.Fill(top: Kit.HeaderHeight);
        BuildBoard(place);
        BuildPlayButton(place);
        BuildLoading(place);
        BuildHeader(Kit.Column(content));

        // Placed in the content and not under Place, so the inset that keeps the board below the
        // header does not apply to the result.
        var result = new SceneObject("ResultPlace", content);
        _result = JackpotResultView.Build(result);
        _prizeUI = new(result);
    }

    private void BuildHeader(SceneObject column)
    {
        var header = Kit.Header(column, string.Empty);
        _btnClose = Kit.HeaderButton(header, Icons.Close, 0);
        _avatar = Kit.Avatar(header, AvatarSize);
        _avatar.Transform.Place(new(1, 0.5f), AvatarSize, AvatarSize);
        var balance = new SceneObject("BalancePlace", header);
        // A box without width marks where the balance ends, 96 + 28 = 124 left of the header's
        // right edge. The balance is anchored to that edge, clear of the avatar.
        balance.Transform.Place(new(1, 0.5f), 0, 88, -AvatarSize - 28);
        _ticketsBalance = BalanceView.Build(balance, "Sprites/Ticket");
        _ticketsBalance.Transform.Place(new(1, 0.5f), 180, 88);
    }

    private void BuildBoard(SceneObject place)
    {
        _stage = new SceneObject("Stage", place);
        _stage.Transform.Center(JackpotBoardView.Width, JackpotBoardView.Height, s_restPosition.X, s_restPosition.Y);
        var board = JackpotBoardView.Build(_stage);
        for (var i = 0; i < JackpotBoard.SlotsCount; i++)
            _prizes.Add(JackpotPrizeView.Build(board.Cloth, i));
        board.BuildPosts();
        _jackpotToken = JackpotTokenView.Build(board.Cloth);
        // Wraps the board's own object and not the stage around it, so the stage is left out of
        // the fade.
        _board = new(board.Object);
    }

    /// <summary>The price stands in the button.</summary>
    private void BuildPlayButton(SceneObject place)
    {
        var controls = new SceneObject("Controls", place);
        // Puts the button's lower edge at the bottom of the stage height. Its top is then 76 below
        // the board: for a board 1000 high the centre is (146 - 1222) / 2 = -538 and the top -465,
        // while the board ends at 111 - 500 = -389.
        controls.Transform.Center(ButtonWidth, ButtonHeight, 0, (ButtonHeight - StageHeight) / 2);
        var button = Kit.PrimaryButton(controls, StringId.PlayButton);
        button.Transform.Fill();
        _btnPlay = button;
        // Wraps the container, so the button and the price inside it fade as one.
        _gameUI = new(controls);

        var text = button.LocalizedText!.Object;
        // The price has to join the row that holds the button's text, so the row is found through
        // the text's parent. Both lookups count on the button having a localised text inside a
        // parent.
        var row = text.Parent!;
        row.Add<RowLayout>(static row => (row.Spacing, row.StretchAcross) = (28, false));
        var price = Kit.Surface(row, Palette.PrimaryLip, name: "Price");
        Kit.FitWidth(price.Object, 72, 120, 240, 24);
        // Counts on Surface or FitWidth having given the object a RowLayout, so it must stay after
        // them.
        price.Object.Get<RowLayout>()!.Spacing = 12;
        Kit.Icon(price.Object, "Sprites/Ticket", 48, Color.White);
        _gamePrice = Kit.Text(price.Object, "0", Kit.FontSize.Body, FontFace.Bold, Palette.OnColor);
    }

    private void BuildLoading(SceneObject place)
    {
        var loading = new SceneObject("Loading", place);
        _loader = Kit.Spinner(loading);
        _indicatorNoConnection = Kit.Stub(loading, Icons.Offline, StringId.JackpotOfflineText);
        // Spinner and offline notice share one fading part; the notice starts hidden, so loading
        // begins with the spinner alone.
        _indicatorNoConnection.SetVisible(false);
        _loading = new(loading);
    }
}
