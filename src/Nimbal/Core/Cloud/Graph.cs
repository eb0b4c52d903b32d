/*
 * Holds the top-level nodes of a draft and the static walks over any list of nodes. Node calls
 * these walks for its children and they call Node for the rest of the path, so each level handles
 * the first part and passes on the others.
 */
namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>The tree of fields that a document draft collects.</summary>
public sealed class Graph
{
    private readonly List<Node> _nodes = [];

    /// <summary>Adds a top-level node; one with the same id that is already there stays.</summary>
    public void AddNode(Node node)
    {
        if (node is null)
            throw new ArgumentException("Node can not be null!");
        // Nodes are equal by id, so adding "a" with 2 after "a" with 1 keeps 1.
        if (!_nodes.Contains(node))
            _nodes.Add(node);
    }

    public void CreatePath(IReadOnlyList<string> parts) => CreatePath(_nodes, parts);

    public Node? FindNode(IReadOnlyList<string> parts) => FindNode(_nodes, parts);

    public Dictionary<string, object?> ToDictionary() => ToDictionary(_nodes);

    internal static void CreatePath(List<Node> nodes, IReadOnlyList<string> parts)
    {
        CheckPath(parts);
        // Reuses a node with the same id: ["a", "b"] and then ["a", "c"] give one "a" with two
        // children.
        var node = nodes.Find(each => each.GetId() == parts[0]);
        if (node is null)
            nodes.Add(node = new Node(parts[0]));
        if (parts.Count > 1)
            node.CreatePath([.. parts.Skip(1)]);
    }

    internal static Node? FindNode(List<Node> nodes, IReadOnlyList<string> parts)
    {
        CheckPath(parts);
        var node = nodes.Find(each => each.GetId() == parts[0]);
        // A missing part anywhere on the way ends the search with null.
        return parts.Count == 1 ? node : node?.FindNode([.. parts.Skip(1)]);
    }

    internal static Dictionary<string, object?> ToDictionary(List<Node> nodes)
    {
        var result = new Dictionary<string, object?>();
        // A node with neither value nor children adds nothing, so a path that was created but
        // never set leaves no key.
        foreach (var node in nodes)
            node.ToDictionary(result);
        return result;
    }

    private static void CheckPath(IReadOnlyList<string>? parts)
    {
        if (parts is not { Count: > 0 })
            throw new ArgumentException("Path can not be empty!");
    }
}
