/*
 * Writes the "member since" line for a profile; a date at or before the Unix epoch counts as unset
 * and gives an empty string.
 */
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class RegistractionDateLocalizedTextMapper : IRegistractionDateLocalizedTextMapper
{
    public static IRegistractionDateLocalizedTextMapper Default { get; } = new RegistractionDateLocalizedTextMapper();

    public string Map(DateTime registeredAt) =>
        registeredAt <= DateTime.UnixEpoch ? "" : $"{StringId.MemberSinceText.ToText()} {registeredAt.ToLocalizedFormat()}";
}
