namespace Kestrova.Common.Data.Game.Service;

/// <summary>Why a command is checked.</summary>
public enum CommandExecutionVariant
{
    /// <summary>It is about to be sent, for which some rights are needed.</summary>
    Processing = 0,

    /// <summary>It was received and is about to be applied.</summary>
    Execution = 1,
}
