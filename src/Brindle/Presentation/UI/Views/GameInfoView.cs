/*
 * Builds a row of three parts, game, round and boneyard, with dots between them. Text setters and
 * visibility setters may come in any order, since those that matter to the whole line end in
 * ShowWhatIsKnown, which decides whether the row is seen at all. The dots are worked out anew from
 * the visible parts on each visibility change.
 */
using System.Globalization;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The line above the table: which game, which round, and how many tiles are left to draw. Each part can be hidden.</summary>
public sealed class GameInfoView : View
{
    private const float Gap = 16;

    /// <summary>
    /// A child of the view's own object, so hiding the line leaves that object active.
    /// </summary>
    private SceneObject _content = null!;
    private TextLabel _textGame = null!;
    private TextLabel _textRound = null!;
    private TextLabel _textBoneyard = null!;
    private SceneObject _game = null!;
    private SceneObject _round = null!;
    private SceneObject _boneyard = null!;
    private SceneObject _dotBeforeRound = null!;
    private SceneObject _dotBeforeBoneyard = null!;

    /// <summary>Fills its parent.</summary>
    public static GameInfoView Build(SceneObject parent)
    {
        var item = new SceneObject("GameInfo", parent);
        var content = new SceneObject("Content", item);
        content.Add<RowLayout>(static row => row.Spacing = Gap);

        var game = Part(content, "Game");
        var textGame = Kit.Text(game, string.Empty, Kit.FontSize.Body, FontFace.Bold);
        var dotBeforeRound = Dot(content);
        var round = Part(content, "Round");
        Kit.Text(round, StringId.TableRoundTitle, Kit.FontSize.Body, color: Palette.MutedInk);
        var textRound = Kit.Text(round, string.Empty, Kit.FontSize.Body, color: Palette.MutedInk);
        var dotBeforeBoneyard = Dot(content);
        var boneyard = Part(content, "Boneyard");
        Kit.Icon(boneyard, "Images/BoneyardTile", 42, Color.White);
        var textBoneyard = Kit.Text(boneyard, string.Empty, Kit.FontSize.Body, color: Palette.MutedInk);

        return item.Add<GameInfoView>(view =>
        {
            (view._content, view._game, view._round, view._boneyard) = (content, game, round, boneyard);
            (view._textGame, view._textRound, view._textBoneyard) = (textGame, textRound, textBoneyard);
            (view._dotBeforeRound, view._dotBeforeBoneyard) = (dotBeforeRound, dotBeforeBoneyard);
            // Both texts are still empty, so this hides the row from the start.
            view.ShowWhatIsKnown();
        });
    }

    public void SetGameName(string name)
    {
        _textGame.Text = name;
        ShowWhatIsKnown();
    }

    public void SetRound(int round)
    {
        // The leading space parts the number from the title label before it, as a part's own row
        // sets no spacing.
        _textRound.Text = string.Create(CultureInfo.InvariantCulture, $" {round}");
        ShowWhatIsKnown();
    }

    /// <summary>
    /// The boneyard's text has no say in whether the line is shown, so no refresh is needed.
    /// </summary>
    public void SetBoneyard(int count) => _textBoneyard.Text = string.Create(CultureInfo.InvariantCulture, $" {count}");

    public void SetGameVisible(bool visible) => SetPartVisible(_game, visible);

    public void SetRoundVisible(bool visible) => SetPartVisible(_round, visible);

    public void SetBoneyardVisible(bool visible) => SetPartVisible(_boneyard, visible);

    private void SetPartVisible(SceneObject part, bool visible)
    {
        // The part is switched first, because the dots and the line below read its new state.
        part.SetActive(visible);
        // This dot needs both its neighbours. With the round hidden, game and boneyard are parted
        // by the second dot alone.
        _dotBeforeRound.SetActive(_round.IsActive && _game.IsActive);
        // One part to the left is enough: with the game hidden, round and boneyard still get this
        // dot, while a boneyard on its own gets none.
        _dotBeforeBoneyard.SetActive(_boneyard.IsActive && (_game.IsActive || _round.IsActive));
        ShowWhatIsKnown();
    }

    /// <summary>The table opens before its game has come; until then the line would have gaps.</summary>
    private void ShowWhatIsKnown() =>
        _content.SetActive(_textGame.Text.Length > 0 && _textRound.Text.Length > 0 && (_game.IsActive || _round.IsActive || _boneyard.IsActive));

    private static SceneObject Part(SceneObject row, string name)
    {
        // A nested row makes label and value one item, so the outer gap of 16 falls between parts
        // and not inside them.
        var part = new SceneObject(name, row);
        part.Add<RowLayout>();
        return part;
    }

    private static SceneObject Dot(SceneObject row)
    {
        var place = new SceneObject("Dot", row);
        // Reserves 8 by 8 in the row for the point, which is drawn in a child.
        place.Add<LayoutElement>(static element => (element.MinSize, element.PreferredSize) = (new(8), new(8)));
        Kit.Surface(place, Palette.FaintInk, name: "Point").Transform.Center(8, 8);
        return place;
    }
}
