/*
 * Writes the tier of a player's league into a label of its own.
 */
using System.Globalization;
using Kestrova.Common.Presentation.Models;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets.Binders;

public interface IUserLeagueTierBinder
{
    void Bind(TextLabel view, PlayerProfileViewModel? profile);
}

/// <summary>Writes the tier of a player's league behind its name.</summary>
public sealed class UserLeagueTierBinder : IUserLeagueTierBinder
{
    public static IUserLeagueTierBinder Default => field ??= new UserLeagueTierBinder();

    public void Bind(TextLabel view, PlayerProfileViewModel? profile)
    {
        // Tier 3 becomes a space followed by 3, which keeps it apart from the name before it.
        // Without a league the space goes too.
        view.Text = profile?.League is { } league ? $" {league.Tier.ToString(CultureInfo.InvariantCulture)}" : string.Empty;
    }
}
