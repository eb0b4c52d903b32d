/*
 * Builds the widgets of the game table and fixes where each of them lies. Register gives the scene
 * registry a callback to Build, which creates the dice pool, header, player panels, board,
 * boneyard, hands, notices and chat in turn and stores them in fields. The view methods of
 * GameScene act on those fields, so Build has to run before them. Distances from the upper edge go
 * in as negative offsets and those from the lower edge as positive ones. Many constants are sums
 * of others, so moving one element shifts its neighbours too.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Game;
using Kestrova.Common.Presentation.UI.Widgets;
using Kestrova.Common.Presentation.UI.Widgets.Ads;
using Kestrova.Core.Animations;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

public sealed partial class GameScene
{
    /// <summary>
    /// Widths of single elements are cut out of this one: the main hand gets 1080 - 2 * 48 - 24 =
    /// 960.
    /// </summary>
    private const float Width = 1080;
    private const float Margin = 48;
    private const float RoundButtonSize = 96;
    private const float HeaderTop = 44;
    private const float OpponentTop = 166;
    private const float OpponentWidth = 560;
    private const float ClothTop = 330;
    private const float ClothMargin = 28;

    /// <summary>From the banner's place up.</summary>
    private const float ClothBottom = 210;
    private const float MainPlayerBottom = 32;
    private const float ChatButtonSize = 120;
    private const float OpponentBubblesWidth = 420;
    private const float HandHeight = 240;
    private const float HandBottom = 258;
    private const float NoticeHeight = 80;
    /// <summary>
    /// 258 + 240 + 8 = 506, so the notices start just above the hand and follow it when its
    /// constants change.
    /// </summary>
    private const float NoticeBottom = HandBottom + HandHeight + 8;

    /// <summary>The gap between the player's panel and his hand: what appears there lies over no tile.</summary>
    private const float GapBottom = MainPlayerBottom + PlayerGameView.Height + 3;

    private const float HandCell = 58;
    private const float OpponentCell = 27;
    private const float ResultCell = 44;
    private const float ResultTop = 88;
    private const float ResultHeight = 180;

    /// <summary>What the hand with the notices above it takes of the cloth, from its lower edge, and what the open boneyard takes.</summary>
    private const float HandCover = NoticeBottom + NoticeHeight + 4 - ClothBottom;
    /// <summary>
    /// Counted from the cloth's lower edge, like HandCover, which comes to 506 + 80 + 4 - 210 =
    /// 380. The boneyard's upper edge lies at 258 + 240 + 30 + 497 = 1025, or 815 above the cloth's
    /// lower edge, so 838 leaves 23 free. This number is not derived and has to be changed by hand
    /// together with BoneyardHeight or the place of the hand.
    /// </summary>
    private const float BoneyardCover = 838;
    private const float BoneyardHeight = 497;

    /// <summary>
    /// These fields are filled by Build and not by a constructor, hence the null! values.
    /// </summary>
    private AbstractButton _btnHome = null!;
    private AbstractButton _btnSettings = null!;
    private AbstractButton _btnLobby = null!;
    private GameConsoleMessenger _consoleMessenger = null!;
    private ScoreProjectileManager _scoreProjectileManager = null!;
    private GameInfoView _gameInfo = null!;
    private EndRoundReasonView _endRoundReason = null!;
    private BoardView _board = null!;
    private BoneyardView _boneyard = null!;
    private StartChattingHintView _hintStartChating = null!;
    private PlayerViewGroup _mainPlayerViewGroup = null!;
    private PlayerViewGroup _opponentPlayerViewGroup = null!;
    private DiceViewPoolManager _diceViewPoolManager = null!;
    private AbstractButton _btnOpenChatPannel = null!;
    private ChatPannelView _chatPannel = null!;
    private AbstractButton _btnSendGameLog = null!;
    private BannerAdWidget _bannerAd = null!;
    private AbstractAnimation _receiveMessageAnimation = null!;

    public static void Register() => SceneRegistry.Register<GameScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Background(Object);
        // Everything except the background hangs under this object, because the banner widget
        // takes it as its content and the fade transition runs on it.
        var aboveBanner = new SceneObject("AboveBanner", Object);
        var table = Kit.Column(aboveBanner, Width);
        // The pool comes first, since the board, the boneyard and all four hands are built with
        // it.
        _diceViewPoolManager = DiceViewPoolManager.Build(table);
        BuildHeader(table);

        var opponent = Place(table, "Opponent");
        opponent.Transform.Place(new(0, 1), OpponentWidth, PlayerGameView.Height, Margin, -OpponentTop);
        var main = Place(table, "MainPlayer");
        // The right inset of 48 + 120 + 28 = 196 keeps the panel clear of the chat button.
        main.Transform.Bottom(PlayerGameView.Height, MainPlayerBottom, Margin, Margin + ChatButtonSize + 28);
        var (opponentPanel, mainPanel) = (PlayerGameView.Build(opponent), PlayerGameView.Build(main));

        _board = BoardView.Build(table, _diceViewPoolManager);
        _board.Transform.Fill(ClothMargin, ClothTop, ClothMargin, ClothBottom);
        _boneyard = BoneyardView.Build(table, _diceViewPoolManager, StringId.TableMustDrawText, StringId.TableBoneyardTitle);
        _boneyard.Transform.Bottom(BoneyardHeight, HandBottom + HandHeight + 30, 72, 72);

        // The hands are created after the board and the boneyard, so that their tiles lie on top
        // of both.
        var (opponentHand, opponentResultHand) = (OpponentHand(table), OpponentResultHand(table));
        // This comes to -330 - 88 - 180 - 16 = -614, which is 16 below the opponent's result hand
        // and not beside the small hand used during play.
        var opponentWeight = Weight(table, new(0.5f, 1), -ClothTop - ResultTop - ResultHeight - 16);
        var (mainHand, mainResultHand) = (MainHand(table), MainHand(table));
        var mainWeight = Weight(table, new(0.5f, 0), HandBottom + HandHeight + 14);
        var opponentBubbles = Bubbles(table, new(0, 0.5f), OpponentBubblesWidth);
        // The position is set on the parent, so the publisher itself stays untouched. The left
        // edge is at 48 + 560 + 28 = 636, and a width of 420 ends at 1056, still inside the 1080
        // of the column.
        opponentBubbles.Transform.Parent!.Place(new(0, 1), OpponentBubblesWidth, 700, Margin + OpponentWidth + 28, -OpponentTop - 30);
        var mainBubbles = Bubbles(table, Vector2.Zero, Width - 2 * Margin);
        mainBubbles.Transform.Parent!.Bottom(GapBottom + MessageBubbleView.Height, 0, Margin, Margin);
        _opponentPlayerViewGroup = new(opponentHand, opponentResultHand, opponentWeight, opponentPanel, opponentBubbles);
        _mainPlayerViewGroup = new(mainHand, mainResultHand, mainWeight, mainPanel, mainBubbles);

        _consoleMessenger = Place(table, "Notices").Add<GameConsoleMessenger>();
        // PlaceNotices moves the messenger, so the messenger has to exist by now. The table starts
        // with the boneyard closed.
        PlaceNotices(isBoneyardOpen: false);
        var middle = Place(table, "Middle");
        // The lower inset is 210 + 380 = 590, just above the notices, which end at 506 + 80 = 586.
        // Round reasons and flying points therefore do not cover them.
        middle.Transform.Fill(0, ClothTop, 0, ClothBottom + HandCover);
        _endRoundReason = EndRoundReasonView.Build(middle);
        _scoreProjectileManager = Place(middle, "FlyingPoints").Add<ScoreProjectileManager>();
        _scoreProjectileManager.Transform.Center(0, 0, 280, -140);
        _hintStartChating = StartChattingHintView.Build(table, new(-Margin - ChatButtonSize / 2, MainPlayerBottom + PlayerGameView.Height + 8));
        BuildChatButton(table); // above what catches the touches around the hint
        // The panel is a child of aboveBanner and is created after the table, so it lies over the
        // whole table.
        _chatPannel = ChatPannelView.Build(aboveBanner);
        _bannerAd = Object.Add<BannerAdWidget>(widget => widget.Content = aboveBanner.Transform);

        (SceneTransitionIn, SceneTransitionOut) = Kit.FadeTransition(aboveBanner);
    }

    private void BuildHeader(SceneObject table)
    {
        _btnHome = CornerButton(table, Icons.Home, 0, Margin);
        // It shares the corner with the home button and starts hidden. ShowWayOut later shows one
        // of the two and hides the other.
        _btnLobby = CornerButton(table, Icons.Back, 0, Margin);
        _btnLobby.IsVisible = false;
        _btnLobby.Object.SetActive(false);
        _btnSettings = CornerButton(table, Icons.Settings, 1, -Margin);
        _btnSendGameLog = CornerButton(table, Icons.Share, 1, -Margin - RoundButtonSize - 20);
        _btnSendGameLog.IsVisible = false;
        _btnSendGameLog.Object.SetActive(false);

        var info = Place(table, "Info");
        info.Transform.Top(RoundButtonSize, HeaderTop, Margin + RoundButtonSize + 20, Margin + RoundButtonSize + 20);
        _gameInfo = GameInfoView.Build(info);
    }

    /// <summary>It nods when the other player has said something.</summary>
    private void BuildChatButton(SceneObject table)
    {
        _btnOpenChatPannel = Kit.RoundButton(table, Icons.Chat, ChatButtonSize);
        // Half the difference of the heights is added to centre the button on the player's panel.
        _btnOpenChatPannel.Transform.Place(new(1, 0), ChatButtonSize, ChatButtonSize, -Margin, MainPlayerBottom + (PlayerGameView.Height - ChatButtonSize) / 2);
        _btnOpenChatPannel.IsVisible = false;
        _btnOpenChatPannel.Object.SetActive(false);
        _receiveMessageAnimation = _btnOpenChatPannel.Object.Add<ScaleAnimation>(animation =>
        {
            animation.Target = _btnOpenChatPannel.Transform;
            animation.AnimationParams = new() { OverrideStartScale = true, StartScale = Vector3.One, EndScale = new(1.15f, 1.15f, 1) };
            // The curve rises to 1 twice, at 0.12 and 0.36, and is back at 0 by 0.5, so the button
            // swells to 1.15 of its size two times and ends at its normal size.
            animation.AnimationCurve = new(new(0, 0), new(0.12f, 1), new(0.24f, 0), new(0.36f, 1), new(0.5f, 0));
        });
    }

    private PlayerHandView MainHand(SceneObject table)
    {
        var hand = PlayerHandView.Build(table, _diceViewPoolManager, Width - 2 * Margin - 24, HandCell);
        hand.Transform.Bottom(HandHeight, HandBottom);
        return hand;
    }

    private PlayerHandView OpponentHand(SceneObject table)
    {
        // What is left beside the opponent's panel: 1080 - 96 - 560 - 24 = 400.
        const float width = Width - 2 * Margin - OpponentWidth - 24;
        var hand = PlayerHandView.Build(table, _diceViewPoolManager, width, OpponentCell);
        hand.Transform.Place(Vector2.One, width, PlayerGameView.Height, -Margin, -OpponentTop);
        return hand;
    }

    /// <summary>On the upper part of the cloth, which is free once the round is over.</summary>
    private PlayerHandView OpponentResultHand(SceneObject table)
    {
        const float width = 860;
        var hand = PlayerHandView.Build(table, _diceViewPoolManager, width, ResultCell);
        hand.Transform.Place(new(0.5f, 1), width, ResultHeight, 0, -ClothTop - ResultTop);
        return hand;
    }

    /// <summary>Above the hand, or below it while an open boneyard lies there.</summary>
    private void PlaceNotices(bool isBoneyardOpen) =>
        _consoleMessenger.Transform.Bottom(NoticeHeight, isBoneyardOpen ? GapBottom : NoticeBottom);

    private static HandWeightView Weight(SceneObject table, Vector2 at, float y)
    {
        var weight = HandWeightView.Build(table);
        // The size that Build gave the view is passed back unchanged, so just the anchor and the
        // offset are new.
        weight.Transform.Place(at, weight.Transform.SizeDelta.X, weight.Transform.SizeDelta.Y, 0, y);
        return weight;
    }

    private static ChatMessagesPublisher Bubbles(SceneObject table, Vector2 tailAt, float maxWidth) =>
        ChatMessagesPublisher.Build(Place(table, "BubblesPlace"), tailAt, maxWidth);

    private static AbstractButton CornerButton(SceneObject table, string icon, float side, float x)
    {
        var button = Kit.RoundButton(table, icon, RoundButtonSize);
        // A side of 0 is the left edge and 1 the right. On the right, x has to be negative to move
        // the button inwards.
        button.Transform.Place(new(side, 1), RoundButtonSize, RoundButtonSize, x, -HeaderTop);
        return button;
    }

    private static SceneObject Place(SceneObject parent, string name) => new(name, parent);
}
