using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Domain.Functions.Game;

public static class RegisterBrindlePlayerExtentions
{
    /// <summary>Shows the player as this device knows him, then as the server does. A game does not depend on it.</summary>
    public static async Task Login(this IRegisterBrindlePlayerFunction register)
    {
        try
        {
            await register.Execute(LoadingMode.Local);
            await register.Execute(LoadingMode.Remote);
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }
}
