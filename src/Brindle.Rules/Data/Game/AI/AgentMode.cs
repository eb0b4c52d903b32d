namespace Kestrova.Common.Data.Game.AI;

/// <summary>How long an agent thinks.</summary>
public enum AgentMode
{
    /// <summary>Not at all.</summary>
    Undefined = 0,

    FixedTime = 1,

    /// <summary>As long as a person would, never twice the same.</summary>
    HumanBehaviour = 2,
}
