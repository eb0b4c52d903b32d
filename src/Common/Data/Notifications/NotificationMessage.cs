using Kestrova.Core.Localizations;

namespace Kestrova.Common.Data.Notifications;

/// <summary>What a reminder says, in the language of the moment at which it is planned.</summary>
public sealed record NotificationMessage(StringId Title, StringId Message);
