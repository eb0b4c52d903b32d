/*
 * Draws one of the three leading places: an avatar inside a laurel wreath, a medal with the place
 * on it, and name and score below. Build derives the sizes of wreath, avatar and medal from the
 * diameter and the metal from the position, then leaves the view in its empty state. To fill it,
 * call SetEmpty(false) and the setters for name, score and avatar; SetEmpty(true) wipes these
 * three again.
 */
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>One of the first three in a wreath. A place that nobody has taken yet is pale.</summary>
public sealed class LaurelAvatarView : ContentGraphicsView
{
    /// <summary>
    /// Shares of the wreath's diameter: at 200 the avatar measures 140 and the medal 46.
    /// </summary>
    private const float AvatarShare = 0.7f;
    private const float MedalShare = 0.23f;
    /// <summary>
    /// Room under the wreath for both texts: the name starts 46 above the lower edge and is 54
    /// high, so it reaches 100 of these 104.
    /// </summary>
    private const float TextsHeight = 104;

    /// <summary>
    /// In order of place, the first place at index 0.
    /// </summary>
    private static readonly Color[] s_metals = [Palette.Reward, Color.Hex("A9B6AE"), Color.Hex("C98A5E")];

    private TextLabel _nameText = null!;
    private TextLabel _scoreText = null!;
    private TextLabel _positionText = null!;
    private CanvasGroup _canvasGroup = null!;

    public AvatarView Avatar { get; private set; } = null!;

    /// <summary>How high it is when the wreath has that diameter.</summary>
    public static float HeightOf(float diameter) => diameter + TextsHeight;

    /// <param name="position">From 1 to 3; it decides about the metal.</param>
    public static LaurelAvatarView Build(SceneObject parent, float diameter, int position)
    {
        var item = new SceneObject("LaurelAvatar", parent);
        item.Transform.Center(diameter, HeightOf(diameter));
        // Position 1 reads index 0. Anything outside 1 to 3 throws here, as the array has three
        // entries.
        var metal = s_metals[position - 1];
        var wreath = Kit.Icon(item, "Images/Laurel", diameter, metal);
        wreath.Transform.Place(new(0.5f, 1), diameter, diameter);
        var avatar = AvatarView.Build(wreath.Object, diameter * AvatarShare, isButton: true);
        avatar.Transform.Center(diameter * AvatarShare, diameter * AvatarShare);
        var medal = Kit.Surface(wreath.Object, metal, name: "Medal");
        (medal.BorderWidth, medal.BorderColor) = (5, Palette.Card);
        medal.Transform.Place(new(0.5f, 0), diameter * MedalShare, diameter * MedalShare, 0, diameter * 0.03f);
        var place = Kit.Text(medal.Object, position.ToReadableNumber(), diameter * 0.13f, FontFace.Bold, Palette.OnColor);
        var name = Kit.Text(item, string.Empty, Kit.FontSize.Body, FontFace.Bold);
        name.Transform.Bottom(54, 46);
        var score = Kit.Text(item, string.Empty, Kit.FontSize.Body, color: Palette.MutedInk);
        score.Transform.Bottom(50);
        // One alpha for the whole item, which lets SetEmpty pale wreath, medal and texts together.
        var group = item.Add<CanvasGroup>(static group => group.FadesAsOne = true);
        return item.Add<LaurelAvatarView>(view =>
        {
            (view.Content, view._canvasGroup, view.Avatar) = ([name], group, avatar);
            (view._nameText, view._scoreText, view._positionText) = (name, score, place);
            // Comes last because SetEmpty writes to the labels and the avatar assigned just above.
            view.SetEmpty(true);
        });
    }

    /// <summary>
    /// False only restores full opacity and leaves the contents alone. True also clears avatar,
    /// score and name, but not the number on the medal.
    /// </summary>
    public void SetEmpty(bool empty)
    {
        _canvasGroup.Alpha = empty ? 0.6f : 1;
        if (!empty)
            return;

        SetAvatar(string.Empty);
        SetScore(string.Empty);
        SetName(string.Empty);
    }

    public void SetName(string name) => _nameText.Text = name;

    public void SetAvatar(string avatarPath) => Avatar.SetImage(avatarPath);

    public void SetScore(string score) => _scoreText.Text = score;

    /// <summary>
    /// Changes only the number: wreath and medal keep the metal that Build chose.
    /// </summary>
    public void SetPosition(string position) => _positionText.Text = position;
}
