/*
 * Shows chat messages as bubbles in a column, each run by its own routine from entry to removal.
 * PublishMessage speeds up the messages already waiting, starts the new one, and then moves the
 * column's spacing towards a value that depends on how many are active. The routines share the
 * multiplier table and the active count with it, which is how a new message shortens waits that
 * have already begun. Disabling the view clears that state and destroys the bubbles.
 */
using System.Collections;
using System.Numerics;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets;

/// <summary>Shows what one player says as bubbles. They move together as they become many, and newer ones hurry the older ones away.</summary>
public sealed class ChatMessagesPublisher : View
{
    private const float SpacingSeconds = 1;

    /// <summary>
    /// Speed at which each waiting message uses up its time. Keys are compared by reference, so two
    /// messages with the same text are timed apart.
    /// </summary>
    private readonly Dictionary<ChatMessageViewModel, float> _messagesTimeMultiplier = new(ReferenceEqualityComparer.Instance);
    private ColumnLayout _layout = null!;
    private bool _isNewestOnTop;
    private Template<MessageBubbleView> _messageBubble = null!;
    private Routine? _spacingJob;

    public float DefaultSpacing { get; set; } = 16;

    public float MinSpacing { get; set; } = -24;

    /// <summary>Seconds that a message stays when no other follows.</summary>
    public float MessageDuration { get; set; } = 4;

    public int ActiveMessagesCount { get; set; }

    /// <summary>
    /// The spacing last aimed at; the column's own value may still be on its way there.
    /// </summary>
    public float Spacing { get; private set; }

    /// <summary>The newest message stands at the top where the bubbles point down, else at the bottom.</summary>
    /// <param name="tailAt">See <see cref="MessageBubbleView.CreateTemplate"/>.</param>
    /// <param name="maxWidth">See <see cref="MessageBubbleView.CreateTemplate"/>.</param>
    public static ChatMessagesPublisher Build(SceneObject parent, Vector2 tailAt, float maxWidth)
    {
        var item = new SceneObject("Bubbles", parent);
        item.Add<CanvasGroup>(static group => group.CatchesPointer = false);
        return item.Add<ChatMessagesPublisher>(view =>
        {
            view._messageBubble = MessageBubbleView.CreateTemplate(tailAt, maxWidth);
            view._layout = item.Add<ColumnLayout>(column =>
                (column.StretchAcross, column.Spacing, column.Alignment) = (false, view.DefaultSpacing, Vector2.Zero));
            view._isNewestOnTop = tailAt.Y == 0;
            view.Spacing = view.DefaultSpacing;
        });
    }

    public void PublishMessage(ChatMessageViewModel message)
    {
        PerformPublishMessage(message);
        // Up to two messages keep the default spacing and eight or more reach the minimum. With
        // the defaults, five give a crowd of 0.5 and a spacing of -4, so bubbles overlap.
        var crowd = Math.Clamp((ActiveMessagesCount - 2) / 6f, 0, 1);
        var spacing = float.Lerp(DefaultSpacing, MinSpacing, crowd);
        if (Approximately.Equal(spacing, Spacing))
            return;

        Spacing = spacing;
        OnSpacingChanged(spacing);
    }

    protected override void OnDisableView()
    {
        (ActiveMessagesCount, _spacingJob) = (0, null);
        _messagesTimeMultiplier.Clear();
        // Loops over a copy, so that destroying a bubble cannot disturb the collection being
        // walked.
        foreach (var bubble in Object.Children.ToArray())
            bubble.Destroy();
    }

    private void PerformPublishMessage(ChatMessageViewModel message)
    {
        ActiveMessagesCount++;
        // Worked out and applied before the new message joins the table, so it does not hurry
        // itself. Three in quick succession end at 3, 2.5 and 1.5.
        var multiplier = _messagesTimeMultiplier.Count > 0 ? 1.5f : 1;
        foreach (var other in _messagesTimeMultiplier.Keys.ToArray())
            _messagesTimeMultiplier[other]++;
        _messagesTimeMultiplier[message] = multiplier;
        StartRoutine(StartMessagePublisherJob(message));
    }

    private void OnSpacingChanged(float spacing)
    {
        // Ends the earlier move first, else two jobs would pull the column towards different
        // spacings.
        StopContinuesAction(_spacingJob);
        // Starts from the column's present value at each step, so a move that was cut short goes
        // on without a jump.
        _spacingJob = StartContinuesAction(SpacingSeconds, 0, progress => _layout.Spacing = float.Lerp(_layout.Spacing, spacing, progress));
    }

    private IEnumerator StartMessagePublisherJob(ChatMessageViewModel message)
    {
        var bubble = _messageBubble.Create(Object, view =>
        {
            if (message.IsEmojiMessage)
                view.SetEmoji(message.Emoji);
            else
                view.SetMessage(message.Message);
        });
        // The first child stands at the top of the column.
        if (_isNewestOnTop)
            bubble.Object.SetSiblingIndex(0);
        yield return bubble.EnterAnimation.Begin();
        // The multiplier is read anew each frame, so later messages take effect at once: at 2 a
        // wait of 4 seconds lasts 2. It never falls below 1.
        for (var left = MessageDuration; left > 0; left -= Clock.DeltaTime * Math.Max(_messagesTimeMultiplier.GetValueOrDefault(message, 1), 1))
            yield return null;

        // Leaves the count and the table before the exit animation, so a bubble on its way out no
        // longer adds to the crowd or hurries a newcomer. The spacing is worked out again only at
        // the next publish.
        ActiveMessagesCount = Math.Max(ActiveMessagesCount - 1, 0);
        _messagesTimeMultiplier.Remove(message);
        yield return bubble.ExitAnimation.Begin();
        bubble.Object.Destroy();
    }
}
