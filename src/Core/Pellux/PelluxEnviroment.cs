namespace Pellux.Enviroment;

/// <summary>Leads to the facts about this device. A desktop has no advertising id, so the answers are the fixed ones.</summary>
public static class PelluxEnviroment
{
    public static IInfoProvider Info { get; } = new EmptyInfoProvider();
}
