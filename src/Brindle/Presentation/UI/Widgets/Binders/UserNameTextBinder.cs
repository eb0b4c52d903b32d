/*
 * Writes a player's name into a label, and empties the label when there is no profile or no name,
 * so an earlier name does not linger.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets.Binders;

public interface IUserNameTextBinder
{
    void Bind(TextLabel text, PlayerProfileViewModel? data);
}

/// <inheritdoc />
public sealed class UserNameTextBinder : IUserNameTextBinder
{
    public static IUserNameTextBinder Default => field ??= new UserNameTextBinder();

    public void Bind(TextLabel text, PlayerProfileViewModel? data) => text.Text = data?.Name ?? "";
}
