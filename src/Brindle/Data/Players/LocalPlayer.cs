using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Engine;
using Kestrova.Nimbal.Data.Users;

namespace Kestrova.Common.Data.Players;

/// <summary>Who plays on this device, as long as no server knows better: a new player gets a friendly name and face, and keeps them.</summary>
public sealed record LocalPlayer(string Name, string Avatar, string Country)
{
    private const string AvatarsFolder = "Avatars/";

    public static LocalPlayer Current => Load(new BrindlePlayerPrefsRepository());

    private static LocalPlayer Load(IBrindlePlayerPrefsRepository prefs)
    {
        if (prefs.UserName.Length == 0)
            prefs.UserName = $"{Draw("names_prefixes")} {Draw("names")}";
        if (prefs.UserAvatar.Length == 0)
            prefs.UserAvatar = Draw("avatars")[AvatarsFolder.Length..];
        if (prefs.UserCountry.Length == 0)
            prefs.UserCountry = new UsersAttributesGeneratorGateway().GetCultureCountryCode();
        return new(prefs.UserName, prefs.UserAvatar, prefs.UserCountry);
    }

    private static string Draw(string list) =>
        Random.Shared.GetItems(Resources.Load<string>($"Nimbal/Users/{list}")!.TrimEnd().Split(';'), 1)[0];
}
