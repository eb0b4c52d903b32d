using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>
/// A dialog's shade or card. However many dialogs lie over each other, one shade and the topmost card are seen: two shades
/// are nearly black, and two cards of about one size look like a mistake.
/// </summary>
public sealed class DialogLayer : Component
{
    private const float SecondsToFade = 0.18f;

    private bool _isCovered;

    public enum Part
    {
        Shade,
        Card,
    }

    public Part Kind { get; set; }

    public CanvasGroup Group { get; set; } = null!;

    /// <summary>Lets the parts fade in or out as a dialog comes or goes. One that leaves fades as a whole and counts no more, nor does what a full screen hides.</summary>
    public static void Arrange()
    {
        var dialogs = SceneManager.Instance.FindNodesInHierarchy(static node => node is { IsDialog: true, IsEmpty: false, ActiveTransaction: not TransactionVariant.Out })
            .OrderByDescending(static node => node.Level)
            .TakeWhile(static node => !node.IsFullscreenDialog)
            .Select(static node => (Shade: Find(node, Part.Shade), Card: Find(node, Part.Card), IsArriving: node.ActiveTransaction == TransactionVariant.In))
            .Where(static dialog => dialog.Shade is not null)
            .ToList();
        if (dialogs.Count == 0)
            return;

        // Between cards the lowest shade stays as it is. A mere sign of waiting has no card, and darkens the one below.
        var shade = dialogs[0].Card is null ? dialogs[0].Shade : dialogs.FindLast(static dialog => dialog.Card is not null).Shade;
        var card = dialogs.Find(static dialog => dialog.Card is not null).Card;
        foreach (var dialog in dialogs)
        {
            dialog.Shade!.Show(dialog.Shade == shade, atOnce: dialog.IsArriving);
            dialog.Card?.Show(dialog.Card == card, atOnce: false);
        }
    }

    protected override void OnUpdate()
    {
        var aim = _isCovered ? 0f : 1f;
        if (Group.Alpha == aim)
            return;
        var step = Clock.UnscaledDeltaTime / SecondsToFade;
        Group.Alpha = aim > Group.Alpha ? Math.Min(aim, Group.Alpha + step) : Math.Max(aim, Group.Alpha - step);
    }

    private static DialogLayer? Find(SceneNode dialog, Part kind) =>
        dialog.Controller!.Object.GetInChildren<DialogLayer>().FirstOrDefault(layer => layer.Kind == kind);

    private void Show(bool visible, bool atOnce)
    {
        _isCovered = !visible;
        if (atOnce)
            Group.Alpha = visible ? 1 : 0;
    }
}
