/*
 * Runs one random life per seed, sixty steps and then a check. A failure is rethrown with the
 * life's number and diary, so NIMBAL_SEED set to that number begins at the same life.
 */
namespace Kestrova.Nimbal.Tests.Faults;

public sealed class RandomLifeTests
{
    /// <summary>NIMBAL_LIVES asks for more than the few that every run of the tests affords; NIMBAL_SEED begins elsewhere.</summary>
    [Fact]
    public void Whatever_happens_nothing_is_lost_and_nothing_counts_twice()
    {
        var seed = Read("NIMBAL_SEED", 1);
        for (var life = seed; life < seed + Read("NIMBAL_LIVES", 3); life++)
        {
            using var player = new RandomLife(life);
            try
            {
                player.Live(steps: 60);
                player.Check();
            }
            catch (Exception exception)
            {
                throw new InvalidOperationException($"Life {life}:\n{string.Join('\n', player.Diary)}", exception);
            }
        }
    }

    /// <summary>
    /// An unset or unreadable variable gives the usual number; seed 5 alone runs lives 5, 6 and 7.
    /// </summary>
    private static int Read(string variable, int usual) => int.TryParse(Environment.GetEnvironmentVariable(variable), out var number) ? number : usual;
}
