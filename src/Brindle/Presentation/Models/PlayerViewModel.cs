namespace Kestrova.Common.Presentation.Models;

/// <summary>What every list of players shows of one.</summary>
/// <param name="Avatar">The path of the picture.</param>
/// <param name="Country">The path of the flag.</param>
public record PlayerViewModel(string PlayerId, string UserId, bool IsMe, string Name, string Avatar, string Country);
