using Kestrova.Core.Localizations;
using Kestrova.Engine;
using Kestrova.Gallery;

// "draw FOLDER" saves a picture of every screen of the puzzle, or with "--game Brindle" of the tile game:
//   dotnet run --project tests/Gallery draw /tmp/screens --languages English,German,Russian --sizes 540x960,1280x800 --only Game,Settings --season new_year
// The tile game takes "--theme NightSky" instead of a season.
if (args is ["draw", var folder, ..])
{
    Console.SetError(TextWriter.Null); // what the game logs
    ScreenPictures pictures = new(
        folder,
        [.. List("--languages", "English,German,Russian").Select(Enum.Parse<SystemLanguage>)],
        [.. List("--sizes", "540x960,360x640,540x1200,1280x800").Select(static size => size.Split('x')).Select(static size => (int.Parse(size[0], null), int.Parse(size[1], null)))],
        List("--only", string.Empty));
    if (List("--game", "Zandle") is ["Brindle"])
    {
        BrindleScreens.Draw(pictures, List("--theme", string.Empty).FirstOrDefault(string.Empty));
        TileScreens.Draw(pictures);
    }
    else
    {
        GameScreens.Draw(pictures, List("--season", string.Empty).FirstOrDefault(string.Empty));
    }

    return 0;
}

// Else it shows every view of the kit in a window. A number opens that page: dotnet run --project tests/Gallery 3
GalleryScene.Register();
GalleryScene.FirstPage = args.Length > 0 && int.TryParse(args[0], out var page) ? page - 1 : 0;
return DesktopHost.Run(new DesktopOptions("Gallery", GalleryScene.Name));

string[] List(string option, string unless) =>
    (args.SkipWhile(argument => argument != option).Skip(1).FirstOrDefault() ?? unless).Split(',', StringSplitOptions.RemoveEmptyEntries);
