/*
 * Tells chat commands apart; JSON carries the number, so values must stay.
 */
namespace Kestrova.Common.Data.Chat;

public enum ChatCommandId
{
    PostMessage = 0,
}
