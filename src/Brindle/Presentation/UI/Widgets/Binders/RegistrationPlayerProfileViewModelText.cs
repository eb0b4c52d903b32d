/*
 * Writes the registration date of a profile into a label.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets.Binders;

public interface IRegistrationPlayerProfileViewModelText
{
    void Bind(TextLabel text, PlayerProfileViewModel? data);
}

/// <summary>Tells since when somebody has played.</summary>
public sealed class RegistrationPlayerProfileViewModelText : IRegistrationPlayerProfileViewModelText
{
    public static IRegistrationPlayerProfileViewModelText Default => field ??= new RegistrationPlayerProfileViewModelText();

    /// <summary>
    /// Without a profile, or without a date in it, the label is emptied, so no date of an earlier
    /// player remains.
    /// </summary>
    public void Bind(TextLabel text, PlayerProfileViewModel? data) => text.Text = data?.RegistrationDate ?? "";
}
