using Kestrova.Engine;
using Kestrova.Gallery;

// Shows every view of the kit in a window. A number opens that page: dotnet run --project tests/Gallery 3
GalleryScene.Register();
GalleryScene.FirstPage = args.Length > 0 && int.TryParse(args[0], out var page) ? page - 1 : 0;
return DesktopHost.Run(new DesktopOptions("Gallery", GalleryScene.Name));
