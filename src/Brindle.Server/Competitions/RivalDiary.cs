namespace Kestrova.Brindle.Server.Competitions;

/// <summary>
/// Which games a simulated rival plays. It follows from his number and the day alone: nothing needs to run or to be stored, all
/// rankings agree, and whoever asks after a year finds the year played.
/// </summary>
internal static class RivalDiary
{
    private const int SecondsOfDay = 24 * 60 * 60;
    private const int Step = 5;
    private const int OneIsLost = 3;

    /// <param name="strength">From 0 for the weakest to 1 for the strongest.</param>
    /// <param name="after">Games that ended by then are left out; in seconds since 1970.</param>
    /// <param name="until">The last second that counts.</param>
    public static IEnumerable<RivalGame> Read(RivalsRules rules, int rival, double strength, long after, long until)
    {
        var average = rules.Weakest + ((rules.Strongest - rules.Weakest) * strength);
        for (var day = after / SecondsOfDay; day <= until / SecondsOfDay; day++)
        {
            var luck = Scramble(((ulong)rival << 32) + (ulong)day);
            for (var game = (int)(luck % ((ulong)rules.MostGamesADay + 1)); game > 0; game--)
            {
                luck = Scramble(luck);
                var endedAt = (day * SecondsOfDay) + (long)(luck % SecondsOfDay);
                if (endedAt > after && endedAt <= until)
                    yield return new(endedAt, Score(average, luck >> 32), (int)(luck >> 20 & 0xFF));
            }
        }
    }

    /// <summary>One game in three is lost; a won one brings half to three halves of what the others must make up for.</summary>
    private static int Score(double average, ulong luck)
    {
        if (luck % OneIsLost == 0)
            return 0;

        var part = 0.75 + (luck / OneIsLost % 1000 / 1000.0 * 1.5);
        return Math.Max(Step, (int)(average * part / Step) * Step);
    }

    /// <summary>Neighbouring numbers lead to numbers that have nothing in common.</summary>
    private static ulong Scramble(ulong number)
    {
        number += 0x9E3779B97F4A7C15;
        number = (number ^ (number >> 30)) * 0xBF58476D1CE4E5B9;
        number = (number ^ (number >> 27)) * 0x94D049BB133111EB;
        return number ^ (number >> 31);
    }
}
