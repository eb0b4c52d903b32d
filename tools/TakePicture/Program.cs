using Kestrova.TakePicture;
using SkiaSharp;

// Plays a little of both real games without a window, and saves what a player would see, for the README.
const int Quality = 90;

var pictures = args.FirstOrDefault() ?? "docs";
Directory.CreateDirectory(pictures);
Save("zandle", ZandlePicture.Take);
Save("brindle", BrindlePicture.Take);

void Save(string game, Func<string, byte[]> take)
{
    var folder = Directory.CreateTempSubdirectory($"{game}-picture-").FullName;
    using (var picture = SKImage.FromEncodedData(take(folder)))
    using (var file = picture.Encode(SKEncodedImageFormat.Webp, Quality))
        File.WriteAllBytes(Path.Combine(pictures, $"{game}.webp"), file.ToArray());
    Directory.Delete(folder, recursive: true);
    Console.WriteLine($"Saved {game}.webp in {Path.GetFullPath(pictures)}");
}
