namespace Kestrova.Common.Domain.Interactors;

/// <summary>Starts the tile game. Its result is the room that the player was invited to, if any.</summary>
public interface IBrindleAppInitializationModel : IApplicationInitializationModel<string>, IDisposable;
