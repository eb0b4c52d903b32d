using Kestrova.DrawPictures;

// Turns each SVG file below the first folder into a recorded picture below the second one. The game reads those in no time,
// while reading SVG takes a third of a second before the first picture appears.
var (from, to) = (Path.GetFullPath(args[0]), Path.GetFullPath(args[1]));
if (Directory.Exists(to))
    Directory.Delete(to, recursive: true);
Directory.CreateDirectory(to);
foreach (var file in Directory.EnumerateFiles(from, "*.svg", SearchOption.AllDirectories))
{
    try
    {
        using var picture = SvgPicture.Read(File.ReadAllBytes(file));
        using var data = picture.Serialize();
        var recorded = Path.ChangeExtension(Path.Combine(to, Path.GetRelativePath(from, file)), ".skp");
        Directory.CreateDirectory(Path.GetDirectoryName(recorded)!);
        File.WriteAllBytes(recorded, data.ToArray());
    }
    catch (InvalidDataException exception)
    {
        Console.Error.WriteLine($"{file}: error PIC0001: {exception.Message}");
        return 1;
    }
}

return 0;
