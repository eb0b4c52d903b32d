/*
 * Copies avatar, country, name and registration date from a profile onto its card, or does nothing
 * while there is no profile.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;

namespace Kestrova.Common.Presentation.UI.Widgets.Binders;

public interface IProfileCardViewBinder
{
    void Bind(PlayerProfileCardView view, PlayerProfileViewModel? data);
}

/// <summary>Shows whose card it is. While that is unknown it stays as it was.</summary>
public sealed class ProfileCardViewBinder : IProfileCardViewBinder
{
    public static IProfileCardViewBinder Default => field ??= new ProfileCardViewBinder();

    public void Bind(PlayerProfileCardView view, PlayerProfileViewModel? data)
    {
        if (data is null)
            return;

        view.SetPlayerAvatar(data.Avatar);
        view.SetPlayerCountry(data.Country);
        view.SetPlayerName(data.Name);
        // The date is already text in the model, so its format is decided before it gets here.
        view.SetPlayerRegistrationDate(data.RegistrationDate);
    }
}
