/*
 * Lets a bot at the table chat with the player. Game events lead to one greeting and the player's
 * own messages to an answer each, both spoken through Say after a delay. GameTable makes a new
 * instance for each visit, so the greeting comes once per visit.
 */
using Kestrova.Common.Data.Chat;
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Game.Rooms;

/// <summary>What a bot says to the player: hello after his first move, and a short answer to whatever he writes.</summary>
internal sealed class BotTalk : IDisposable
{
    private const float SecondsToType = 1.5f;

    private static readonly string s_smile = ChatServiceMessageMapper.Map(ChatMessageType.Emoji, "smile");

    private readonly CompositeDisposable _disposables = [];
    private readonly CancellationTokenSource _end = new();
    private readonly GameTable _table;
    private bool _hasGreeted;

    public BotTalk(GameTable table)
    {
        _table = table;
        // Only the player's own messages are answered, so a bot's line can't set off another.
        _disposables.Add(
            table.OnGameEvent.Filter(static played => played.Id == GameEventId.PlayerAction).Subscribe(Greet),
            table.Chat.Received.Filter(static message => message.IsMe).Subscribe(message => Say(AnswerTo(message)).Forget()));
    }

    public void Dispose()
    {
        // The table's sources outlive the visit, so listening ends first; then the lines still
        // waiting are cancelled.
        _disposables.Dispose();
        _end.Cancel();
    }

    /// <summary>Only a move shows that the player has come to the table and sees what is said there.</summary>
    private void Greet(GameEvent played)
    {
        if (_hasGreeted || played.InstigatorAction?.InstigatorId != _table.LocalPlayer.Get().Id)
            return;

        _hasGreeted = true;
        Say(Phrase("hello")).Forget();
    }

    private async Task Say(string line)
    {
        await Clock.Delay(SecondsToType, _end.Token);
        // The bot is looked up after the delay, since seats may change meanwhile; with no bot
        // left, the line is dropped.
        if (_table.RoomState.Get().Players.FirstOrDefault(static player => player.IsBot) is { } bot)
            _table.Chat.Hear(bot.Id, line);
    }

    /// <summary>
    /// Compares whole mapped texts, so typed words that differ at all from a phrase get the smile.
    /// </summary>
    private static string AnswerTo(RemoteChatMessage message) =>
        message.Message == Phrase("good_luck") ? Phrase("good_luck")
        : message.Message == Phrase("well_played") ? Phrase("thanks")
        : s_smile;

    private static string Phrase(string id) => ChatServiceMessageMapper.Map(ChatMessageType.Localized, id);
}
