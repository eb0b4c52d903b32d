using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Users.Remote;

/// <summary>Whose document to read, and which statistics of it.</summary>
public readonly record struct GetRemoteUserGameProfileArgs(
    string UserId, IReadOnlyList<string> GameTypes, IReadOnlyList<GameProperty> GameProperties);
