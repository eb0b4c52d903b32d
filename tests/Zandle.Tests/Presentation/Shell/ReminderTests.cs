/*
 * Moves a calendar by hand to the delivery time of the first pending reminder and checks whether a
 * card appears and what it offers. The calendar is set as the wall clock's source for the whole
 * process before a test and replaced by the system's in Dispose. Games started within a test share
 * one folder, so that what the player answered in the first is known to the second.
 */
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Common.Presentation.UI.Widgets.Notifications;
using Kestrova.Engine;
using Kestrova.Platform.Notifications;
using Kestrova.Zandle.Presentation.UI.Scenes;

namespace Kestrova.Zandle.Tests.Presentation.Shell;

public sealed class ReminderTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("zandle-reminders-").FullName;
    private readonly Calendar _calendar = new();

    public ReminderTests() => WallClock.Source = _calendar;

    private static WindowNotifications Device => (WindowNotifications)NotificationPlatform.Device;

    private static NotificationCard? Card => ((NotificationDisplay)Device.Display!).Card;

    public void Dispose()
    {
        WallClock.Source = TimeProvider.System;
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void A_reminder_comes_when_it_is_allowed_and_disturbs_no_dialog()
    {
        using (var game = Start())
        {
            game.Scene<GameScene>().OpenSettingsDialog();
            game.UntilOpen(SettingsScene.Endpoint);
            // The time of the reminder passes while the settings are open, and no card may show.
            GoOnToNextReminder(game);
            Assert.Null(Card);

            game.Scene<SettingsScene>().Close();
            game.UntilOpen(GameScene.Endpoint).Host.Run(2);
            Answer(game, yes: true);
            Assert.Null(Card);

            GoOnToNextReminder(game);
            // The card that asks for permission has buttons for no and yes; a reminder proper has
            // none of that type.
            Assert.Empty(Card!.Object.GetInChildren<RegularButton>());
            game.Host.Run(10);
            Assert.Null(Card);
        }

        using var again = Start();
        GoOnToNextReminder(again);
        Assert.Empty(Card!.Object.GetInChildren<RegularButton>());
        again.Host.Tap(Card.Object.GetInChildren<Button>().First()).Run(1);
        Assert.Null(Card);
    }

    [Fact]
    public void Who_wants_no_reminders_is_asked_once_and_who_takes_no_notice_is_asked_again()
    {
        using var game = Start();
        GoOnToNextReminder(game);
        game.Host.Run(10);
        // Null means not answered: the card left by itself after a while, so the next reminder
        // asks again.
        Assert.Equal((null, null), (Card, Device.IsAllowed));

        GoOnToNextReminder(game);
        Answer(game, yes: false);

        GoOnToNextReminder(game);
        Assert.Equal((null, false), (Card, Device.IsAllowed));
    }

    private static void Answer(RunningGame game, bool yes)
    {
        var buttons = Card!.Object.GetInChildren<RegularButton>().ToList();
        game.Host.Tap(buttons[yes ? 1 : 0]).Run(1);
        Assert.Equal(yes, Device.IsAllowed);
    }

    private RunningGame Start()
    {
        var game = new RunningGame(folder: _folder);
        game.Play().Host.Run(1);
        return game;
    }

    private void GoOnToNextReminder(RunningGame game)
    {
        // Needs a pending reminder, or the index throws. The delivery time is read as UTC, which
        // fits because the calendar names UTC as its local zone.
        _calendar.Now = new DateTimeOffset(Device.Pending[0].DeliveryTime!.Value, TimeSpan.Zero);
        game.Host.Run(2);
    }

    private sealed class Calendar : TimeProvider
    {
        public DateTimeOffset Now { get; set; } = new(2026, 3, 1, 12, 0, 0, TimeSpan.Zero);

        public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

        public override DateTimeOffset GetUtcNow() => Now;
    }
}
