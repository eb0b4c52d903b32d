using System.Numerics;

namespace Kestrova.Common.Presentation.UI.Views.Jackpot;

/// <summary>The token on its way through the pegs, in steps of equal length: the same nudge always ends in the same slot.</summary>
public sealed class TokenFall(float nudge)
{
    public const float StepSeconds = 1 / 240f;

    /// <summary>The fastest start to either side, too slow to be seen.</summary>
    private const float LargestNudge = 40;

    private const float Gravity = 4000;
    private const float Bounce = 0.46f;
    private const float Grip = 0.06f;
    private const float SlowestSpeed = 30;
    private const int StepsToRest = 20;
    private const float ShortestSeconds = 2.1f;
    private const float LongestSeconds = 3.9f;
    private const int LongestSearch = 5000;

    private float _hit;
    private float _spin;
    private int _stillSteps;

    /// <summary>What the token touches, so that a touch counts once however long it lasts.</summary>
    private int _touched = -1;

    public Vector2 Position { get; private set; } = JackpotBoard.Start;

    public Vector2 Velocity { get; private set; } = new(nudge, 0);

    /// <summary>How far the token has turned, in radians.</summary>
    public float Turn { get; private set; }

    /// <summary>It lies in its slot.</summary>
    public bool IsAtRest => Slot is not null && _stillSteps > StepsToRest;

    /// <summary>The slot that the token has fallen into; none while it is among the pegs.</summary>
    public int? Slot { get; private set; }

    public static TokenFall Any(Random random) => new(RandomNudge(random));

    /// <summary>A fall that ends in that slot, and is neither over at once nor tiring.</summary>
    public static TokenFall Into(int slot, Random random)
    {
        for (var i = 0; i < LongestSearch; i++)
        {
            var nudge = RandomNudge(random);
            if (new TokenFall(nudge).Finish() == slot)
                return new(nudge);
        }

        throw new ArgumentOutOfRangeException(nameof(slot), slot, "No token falls into this slot.");
    }

    /// <summary>Moves the token on, and tells how fast it has hit something; 0 where it has hit nothing new.</summary>
    public float Step()
    {
        Velocity += new Vector2(0, -Gravity * StepSeconds);
        Position += Velocity * StepSeconds;
        _hit = 0;
        var touched = Collide();
        var isNew = touched >= 0 && touched != _touched;
        _touched = touched;
        if (isNew)
            _spin = -Velocity.X / JackpotBoard.TokenRadius * Grip * 8;
        Turn += _spin * StepSeconds;
        if (Position.Y < JackpotBoard.PostTop - JackpotBoard.TokenRadius)
            Slot ??= JackpotBoard.SlotAt(Position.X);
        _stillSteps = Velocity.LengthSquared() < SlowestSpeed * SlowestSpeed ? _stillSteps + 1 : 0;
        return isNew ? _hit : 0;
    }

    /// <summary>The slot at the end of the fall; none where it is too short or too long to be watched.</summary>
    private int? Finish()
    {
        var time = 0f;
        for (; Slot is null && time < LongestSeconds; time += StepSeconds)
            Step();
        return time < ShortestSeconds ? null : Slot;
    }

    private static float RandomNudge(Random random) => (random.NextSingle() * 2 - 1) * LargestNudge;

    private int Collide()
    {
        var touched = -1;
        for (var i = 0; i < JackpotBoard.Pegs.Count; i++)
        {
            if (CollideWith(JackpotBoard.Pegs[i], JackpotBoard.PegRadius))
                touched = i;
        }

        for (var i = 0; i < JackpotBoard.Posts.Count; i++)
        {
            var post = new Vector2(JackpotBoard.Posts[i], Math.Min(Position.Y, JackpotBoard.PostTop));
            if (CollideWith(post, JackpotBoard.PostRadius))
                touched = JackpotBoard.Pegs.Count + i;
        }

        const float side = JackpotBoard.Width / 2;
        if (CollideWith(new(Math.Sign(Position.X) * side, Position.Y), 0) || CollideWith(new(Position.X, JackpotBoard.Floor), 0))
            touched = int.MaxValue;
        return touched;
    }

    /// <summary>Throws the token back from something round.</summary>
    private bool CollideWith(Vector2 center, float radius)
    {
        var away = Position - center;
        var reach = JackpotBoard.TokenRadius + radius;
        if (away.LengthSquared() >= reach * reach)
            return false;

        var normal = Vector2.Normalize(away);
        Position = center + normal * reach;
        var approach = Vector2.Dot(Velocity, normal);
        if (approach < 0)
        {
            _hit = Math.Max(_hit, -approach);
            var along = Velocity - approach * normal;
            Velocity = along * (1 - Grip) - Bounce * approach * normal;
        }

        return true;
    }
}
