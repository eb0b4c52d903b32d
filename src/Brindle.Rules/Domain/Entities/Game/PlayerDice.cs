using Kestrova.Core.Extentions;

namespace Kestrova.Common.Domain.Entities.Game;

/// <summary>A tile in a hand, and where it fits now.</summary>
public class PlayerDice(string ownerId, int sideA, int sideB) : Dice(sideA, sideB)
{
    public static new PlayerDice None => new("", -1, -1);

    public string OwnerId { get; } = ownerId;

    public List<DiceConnection> Connections { get; } = [];

    /// <summary>Whether its owner may play it now.</summary>
    public bool CanBePlaced { get; set; }

    public DiceConnection? FirstConnection => Connections.FirstOrDefault();

    /// <summary>The score at each tile that it can join.</summary>
    public Dictionary<Dice, int> ConnectionsDictionary
    {
        get
        {
            var scores = new Dictionary<Dice, int>();
            foreach (var connection in Connections)
                scores[connection.Target] = connection.Score;

            return scores;
        }
    }

    public override object Clone()
    {
        var copy = new PlayerDice(OwnerId, SideA, SideB) { CanBePlaced = CanBePlaced };
        copy.Connections.AddRange(Connections.CloneCollection());
        return copy;
    }
}
