/*
 * Shows one balance as an icon, a number and a plus button on a BalanceLayout pill. Numeric values
 * go through Show, which keeps the remembered number and the text in step, whether they are set at
 * once or counted up to. Setting or counting to a number first stops a count that is still
 * running, so two counts don't write to the label in turn.
 */
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>How much the player has of one currency, and the way to more.</summary>
public sealed class BalanceView : AbstractButton
{
    private const float Height = 88;
    private const float CountingSeconds = 0.8f;

    private const float AddSize = 52;

    private TextLabel _text = null!;
    private AbstractButton _btnAdd = null!;
    private Routine? _counting;
    /// <summary>
    /// The last number given to Show, and the start of the next count. During a count it holds the
    /// value in between, so an interrupted count goes on from what the player sees.
    /// </summary>
    private long _shown;

    public Color TextColor { get; private set; }

    public static BalanceView Build(SceneObject parent, string icon)
    {
        var item = BalanceLayout.Build(parent, Height, "Balance");
        var row = item.Get<RowLayout>()!;
        (row.Spacing, row.StretchAcross, row.Alignment) = (14, false, new(0.5f));
        Kit.Icon(item, icon, 58, Color.White);
        var text = Kit.Text(item, string.Empty, Kit.FontSize.Body, FontFace.Bold);
        var add = BuildAddButton(item);
        return Kit.Tappable<BalanceView>(item, item, view => (view._text, view._btnAdd) = (text, add));
    }

    public void SetBtnAddVisible(bool visible) => _btnAdd.SetVisible(visible);

    public void SetBalance(long balance)
    {
        StopContinuesAction(_counting);
        Show(balance);
    }

    /// <summary>
    /// Changes only the text. Show calls it on each step of a count, so it must neither stop the
    /// routine nor touch the remembered number.
    /// </summary>
    public void SetBalance(string balance) => _text.Text = balance;

    /// <summary>Counts from what is shown, so that the player sees what came or went.</summary>
    public void CountTo(long balance)
    {
        StopContinuesAction(_counting);
        var from = _shown;
        if (from != balance)
        {
            // From 1000 to 1500, half the progress shows 1000 + 250 = 1250; going down works the
            // same with a negative difference. The cast cuts off fractions, so the completion
            // callback shows the exact balance at the end. The double keeps large balances more
            // precise than a float would.
            _counting = StartContinuesAction(
                CountingSeconds, 0, progress => Show(from + (long)((balance - from) * (double)progress)), () => Show(balance));
        }
    }

    public void SetTextColor(Color color)
    {
        TextColor = color;
        _text.SetColor(color);
    }

    public override void Invalidate() => SetTextColor(GetEnvironmentColor(EnvironmentPropertyId.BalanceViewTextColor));

    /// <summary>A tap on the plus is a tap on the balance.</summary>
    protected override void OnStartView()
    {
        base.OnStartView();
        // The listener is looked up at the moment of the tap, so one that is set or replaced later
        // still gets it, with the balance view as sender.
        _btnAdd.OnClickListener = _ => OnClickListener?.Invoke(this);
    }

    protected override void OnEnvironmentChanged(EnvironmentChangedEventArgs eventArgs)
    {
        // Changes to other style groups are ignored, since the text colour comes from this group
        // alone.
        if (eventArgs.Concerns(StyleGroupId.BalanceView))
            Invalidate();
    }

    private static AbstractButton BuildAddButton(SceneObject item)
    {
        var face = Kit.Surface(item, Palette.Primary, name: "Add");
        face.CatchesPointer = true;
        face.Object.Add<LayoutElement>(static element => element.PreferredSize = new(AddSize, AddSize));
        Kit.Icon(face.Object, Icons.Add, AddSize * 0.64f, Palette.OnColor).Transform.Center(AddSize * 0.64f, AddSize * 0.64f);
        return Kit.Tappable<RoundButton>(face.Object, face.Object, static button => button.ManualEnvironmentHandling = true);
    }

    private void Show(long balance)
    {
        _shown = balance;
        SetBalance(balance.ToReadableNumber());
    }
}
