/*
 * Carries the text of a message together with its id.
 */
namespace Kestrova.Common.Presentation.Models;

public sealed record LocalizedMessageViewModel(string Id, string Message);
