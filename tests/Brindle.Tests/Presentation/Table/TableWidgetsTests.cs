/*
 * Builds single widgets under one canvas in a headless host and lets the host's time run to see
 * what they show. The scene must be registered before it is opened, because the registered builder
 * creates _root, the parent of each widget. xUnit creates and disposes the class for each test
 * case, so none shares a host with another. The lengths passed to Run are chosen to catch a widget
 * before, during or after its animation.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Widgets;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.Presentation.Table;

/// <summary>What lies around the table's tiles, without a game.</summary>
public sealed class TableWidgetsTests : IDisposable
{
    private const string Scene = "Widgets";

    private readonly HeadlessHost _host = new();
    private SceneObject _root = null!;

    public TableWidgetsTests()
    {
        SceneLoader.Register(Scene, scene =>
        {
            _root = new("Root", scene);
            _root.Add<Canvas>();
        });
        _host.Open(Scene);
    }

    [Theory]
    [InlineData(0, "000", "")]
    [InlineData(-5, "000", "")]
    [InlineData(7, "00", "7")]
    [InlineData(25, "0", "25")]
    [InlineData(150, "", "150")]
    [InlineData(1250, "", "1250")]
    public void A_score_keeps_its_width_with_pale_zeros(int score, string zeros, string digits)
    {
        var view = GameScoreView.Build(_root, 84);

        view.SetPlaceholderColor(Color.Hex("#112233"));
        view.SetScore(score);

        // Zeros fill the score up to three places: 7 becomes 00 and 7, while zero and negative
        // scores show three zeros and no digit. From three digits on the coloured part is empty
        // but its tags remain. The colour gains FF for full opacity.
        Assert.Equal($"<color=#112233FF>{zeros}</color>{digits}", view.Object.Get<TextLabel>()!.Text);
    }

    [Fact]
    public void Notices_come_one_after_another_and_too_many_are_dropped()
    {
        var console = new SceneObject("Console", _root).Add<GameConsoleMessenger>();
        foreach (var text in (string[])["one", "two", "three", "four"])
            console.ShowMessage(text, 1);
        // Four notices of one second each arrive together. The first three are kept in order and
        // the fourth is dropped.
        _host.Run(0.5f);
        Assert.Equal(["one"], Texts(console));

        _host.Run(1);
        console.SetMessangerEnabled(false);
        // A notice sent while the messenger is disabled is lost and not kept for later, so "five"
        // never shows up below.
        console.ShowMessage("five", 1);
        console.SetMessangerEnabled(true);
        console.ShowMessage("six", 1);

        List<string> seen = [];
        // Samples ten seconds in steps of 0.1, much shorter than a notice lasts, so none slips by
        // unseen. Distinct then keeps the order of first appearance.
        for (var i = 0; i < 100; i++)
        {
            _host.Run(0.1f);
            seen.AddRange(Texts(console));
        }

        Assert.Equal(["two", "three", "six"], seen.Distinct());
        Assert.Empty(console.Object.Children);
    }

    [Fact]
    public void Newer_messages_hurry_the_older_ones_away()
    {
        var bubbles = ChatMessagesPublisher.Build(_root, default, maxWidth: 400);
        (bubbles.DefaultSpacing, bubbles.MinSpacing, bubbles.MessageDuration) = (20, -40, 6);

        foreach (var text in (string[])["one", "two", "three"])
            bubbles.PublishMessage(new(true, "", "", "", text, "", IsEmojiMessage: false));
        Assert.Equal(10, bubbles.Spacing, 0.01f);

        // They appear, and then last 6 seconds at the speeds 3, 2.5 and 1.5.
        Assert.Equal([3, 2, 1, 0], new[] { 2, 0.48f, 0.5f, 1.6f }.Select(seconds =>
        {
            // The steps add up to 2, 2.48, 2.98 and 4.58 seconds. Six seconds at those speeds take
            // 2, 2.4 and 4, plus the time to appear, so one bubble goes between each two checks.
            _host.Run(seconds);
            return bubbles.ActiveMessagesCount;
        }));
    }

    [Fact]
    public void The_chat_panel_sends_what_was_typed_once_and_a_touch_beside_it_closes_it()
    {
        var panel = ChatPannelView.Build(_root);
        List<string> sent = [];
        var closed = 0;
        (panel.OnSubmitMessage, panel.OnBtnCloseClick) = (sent.Add, _ => closed++);
        panel.SetVisible(true);
        _host.Run(1);
        var field = panel.Object.GetInChildren<TextField>().Single();

        // The first Enter sends the text and empties the field, so the second finds nothing to
        // send.
        _host.Tap(field).Type("Hello\r").Type("\r").Run(0.1f);
        Assert.Equal(["Hello"], sent);
        Assert.Empty(field.Text);

        _host.Tap(new System.Numerics.Vector2(0, 800));
        Assert.Equal(1, closed);
    }

    [Fact]
    public void Points_reach_the_score_and_are_gone()
    {
        var points = new SceneObject("Points", _root).Add<ScoreProjectileManager>();

        points.Launch(15, new(300, 400, 0));
        points.Launch(0, new(-300, -400, 0));
        // After 0.9 seconds both labels are still at the places they were launched from, and after
        // 1.4 they are gone. Zero points fly too, as "+0".
        _host.Run(0.9f);
        Assert.Equal(["+15", "+0"], Texts(points));
        Assert.Equal([300, -300], points.Object.Children.Select(static flyer => MathF.Round(flyer.Transform.WorldPosition.X)));

        _host.Run(0.5f);
        Assert.Empty(points.Object.Children);
    }

    public void Dispose() => _host.Dispose();

    private static IEnumerable<string> Texts(Component owner) => owner.Object.GetInChildren<TextLabel>().Select(static label => label.Text);
}
