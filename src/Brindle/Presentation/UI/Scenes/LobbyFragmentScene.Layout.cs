/*
 * Lays out the page on which a player creates a private table or joins one by code. Register hands
 * the scene registry a callback that runs Build on the scene, and Build fills the button, field
 * and label references that the rest of the class binds and changes. The two cards sit on one
 * centred stage, creation at its top and joining at its bottom.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

public sealed partial class LobbyFragmentScene
{
    private const float CreateHeight = 660;
    private const float JoinHeight = 560;
    private const float Gap = 40;
    private const float Inset = 92;

    /// <summary>With room for blanks and dashes.</summary>
    private const int LongestCode = 16;

    /// <summary>
    /// Limit of the input field itself. It is far above LongestCode so that a whole pasted
    /// invitation fits, not just the code in it.
    /// </summary>
    private const int LongestInvitation = 1000;

    private AbstractButton _btnCreateLobby = null!;
    private AbstractButton _btnInfo = null!;
    private AbstractButton _btnBack = null!;
    private AbstractButton _btnJoinLobby = null!;
    private TextField _inputCode = null!;
    private SceneObject _wrongCode = null!;

    public static void Register() => SceneRegistry.Register<LobbyFragmentScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Background(Object);
        var page = Kit.Column(MainMenuScene.PageArea(AddFadingContent()));
        var header = Kit.Header(page, StringId.LobbyTitle);
        _btnBack = Kit.HeaderButton(header, Icons.Back, 0);
        _btnInfo = Kit.HeaderButton(header, Icons.Info, 1);

        var place = new SceneObject("Place", page);
        place.Transform.Fill(top: Kit.HeaderHeight);
        var stage = new SceneObject("Stage", place);
        // The stage is 660 + 40 + 560 = 1260 high. With one card fixed to each end, what remains
        // between them is the Gap of 40, so a new card height must go through these constants.
        stage.Transform.Center(Kit.ContentWidth, CreateHeight + Gap + JoinHeight);
        BuildCreation(stage);
        BuildJoining(stage);
    }

    private void BuildCreation(SceneObject stage)
    {
        var card = Kit.Card(stage);
        card.Transform.Top(CreateHeight);
        var circle = Kit.Surface(card, Palette.PrimarySoft, name: "Circle");
        circle.Transform.Place(new(0.5f, 1), 168, 168, 0, -48);
        Kit.Icon(circle.Object, Icons.People, 88, Palette.Primary).Transform.Center(88, 88);
        Kit.Text(card, StringId.LobbyCreateTitle, Kit.FontSize.Title, FontFace.Bold).Transform.Top(72, 240, 60, 60);
        Kit.Paragraph(card, StringId.LobbyCreateText).Transform.Top(110, 320, 80, 80);
        _btnCreateLobby = Kit.PrimaryButton(card, StringId.LobbyCreateButton);
        _btnCreateLobby.Transform.Bottom(140, 44, Inset, Inset);
    }

    private void BuildJoining(SceneObject stage)
    {
        var card = Kit.Card(stage);
        card.Transform.Bottom(JoinHeight);
        Kit.Text(card, StringId.LobbyJoinTitle, Kit.FontSize.Title, FontFace.Bold).Transform.Top(72, 48, 60, 60);
        _inputCode = Kit.TextField(card, StringId.LobbyCodeHint);
        _inputCode.MaxLength = LongestInvitation;
        _inputCode.Transform.Top(116, 152, Inset, Inset);
        _wrongCode = Kit.Text(card, StringId.LobbyWrongCodeText, Kit.FontSize.Caption, color: Palette.Danger).Object;
        _wrongCode.Transform.Top(48, 284, Inset, Inset);
        // Starts hidden. ShowWrongCode reveals it and the next edit of the code hides it again.
        _wrongCode.SetActive(false);
        _btnJoinLobby = Kit.SecondaryButton(card, StringId.LobbyJoinButton);
        _btnJoinLobby.Transform.Bottom(140, 48, Inset, Inset);
    }
}
