/*
 * Stages of a private room; a new LobbyViewModel starts at None.
 */
namespace Kestrova.Common.Presentation.Models.Game;

public enum LobbyState
{
    None = 0,
    Creating = 1,
    Ready = 2,
    Ended = 3,
}
