/*
 * Builds a gift dialog that can wear the look of one of three seasons. Backgrounds and texts for
 * the seasons are made up front and hidden, next to a general title that is visible from the
 * start. HolidayEventsContentView gets, for each season, the list of objects to switch on or off,
 * and the other half of the class asks it for one season by its id. Without such a call the
 * general look remains.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

public sealed partial class HolidayEventDialogScene
{
    private AbstractButton _buttonClaim = null!;
    private HolidayEventsContentView _holidayEventsContentView = null!;
    private SceneObject _lightbulbs = null!;
    private TextLabel _lightbulbsCounter = null!;

    public static void Register() => SceneRegistry.Register<HolidayEventDialogScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        // Filled while the stage is built and read further down, so the stage has to come before
        // the content view.
        Dictionary<HolidayEventIdViewModel, SceneObject> grounds = [];
        var stage = GiftStage.Build(card, ground =>
        {
            Kit.Surface(ground, Palette.PrimarySoft, 0);
            // A new season is needed here and among the Add calls below; with an Add alone, the
            // lookup in grounds throws.
            foreach (var season in (HolidayEventIdViewModel[])[HolidayEventIdViewModel.Halloween, HolidayEventIdViewModel.ThanksgivingDay, HolidayEventIdViewModel.Christmas])
                grounds[season] = Ground(ground, season);
        });
        GiftStage.Gift(stage, "Images/GiftBox", 330);
        Lightbulbs(stage);

        var anyTime = Texts(card, StringId.HolidayEventDialogTitle);
        // Texts are built hidden, so the general title has to be switched on.
        anyTime.SetActive(true);
        _holidayEventsContentView = Object.Add<HolidayEventsContentView>(view =>
        {
            Add(HolidayEventIdViewModel.Halloween, Texts(card, StringId.HalloweenDialogTitle, null, StringId.HalloweenDialogDescription));
            Add(HolidayEventIdViewModel.ThanksgivingDay, Texts(card, StringId.ThanksgivingDayDialogTitle, null, StringId.ThanksgivingDayDialogDescription));
            Add(HolidayEventIdViewModel.Christmas, Texts(card, StringId.ChristmasDialogTitle1, StringId.ChristmasDialogTitle2, StringId.ChristmasDialogDescription));

            void Add(HolidayEventIdViewModel season, SceneObject texts) => view.HolidayEventsContent.Add(new(season)
            {
                SwitchContent = [new(grounds[season], Active: true), new(texts, Active: true), new(anyTime, Active: false)],
            });
        });

        _buttonClaim = Kit.PrimaryButton(card, StringId.ClaimButton);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }

    private static SceneObject Ground(SceneObject parent, HolidayEventIdViewModel season)
    {
        var ground = new SceneObject($"{season}", parent);
        ground.SetActive(false);
        // The enum's name is part of the path, as in "HolidayEvents/Christmas/Stage", so renaming
        // a member means moving its picture. The picture ignores the pointer.
        ground.Add<Image>(image => (image.Sprite, image.CatchesPointer) = (Resources.Load<Sprite>($"HolidayEvents/{season}/Stage"), false));
        return ground;
    }

    /// <summary>
    /// Makes a hidden column with a title, and adds a line for the subtitle and the description
    /// just where one is given.
    /// </summary>
    private static SceneObject Texts(SceneObject card, StringId title, StringId? subtitle = null, StringId? description = null)
    {
        var texts = new SceneObject("Texts", card);
        texts.SetActive(false);
        texts.Add<ColumnLayout>(static column => (column.Padding, column.Spacing, column.StretchAcross) = (new(0, 36, 0, 12), 16, false));
        Kit.DialogTitle(texts, title);
        if (subtitle is { } line)
        {
            var label = Kit.DialogText(texts, line);
            (label.Face, label.Color) = (FontFace.Medium, Palette.Primary);
        }

        if (description is { } text)
            Kit.DialogText(texts, text);
        return texts;
    }

    /// <summary>How many there are, in a capsule on the stage's lower edge.</summary>
    private void Lightbulbs(SceneObject stage)
    {
        var capsule = Kit.Surface(stage, Color.White, name: "Lightbulbs");
        (capsule.Gradient, capsule.BorderWidth, capsule.BorderColor) = (Palette.RewardGradient, 8, Palette.Card);
        _lightbulbs = capsule.Object;
        // The capsule is 100 high and hangs 50 below the stage, so the edge runs through its
        // middle.
        _lightbulbs.Transform.Place(new(0.5f, 0), 226, 100, 0, -50);
        _lightbulbs.Add<RowLayout>(static row => row.Spacing = 10);
        Kit.Icon(_lightbulbs, Icons.Lightbulb, 50, Palette.OnColor);
        _lightbulbsCounter = Kit.Text(_lightbulbs, string.Empty, Kit.FontSize.Button, FontFace.Bold, Palette.OnColor);
        // Shown by SetLightbulbHintsAmount, so that an empty capsule is not seen before the amount
        // is known.
        _lightbulbs.SetActive(false);
    }
}
