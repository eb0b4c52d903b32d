/*
 * Represents one key in the draft's tree, which is empty at first and becomes a leaf by SetValue
 * or a map by gaining children. Path creation, search and serialization go down through Graph's
 * static methods, which come back to the child nodes.
 */
namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>One key of a document draft: a leaf with a value, or a map of further nodes.</summary>
public sealed class Node(string id) : IEquatable<Node>
{
    private readonly List<Node> _children = [];
    /// <summary>
    /// Tells a field set to null, which is written, from one never set, which is left out.
    /// </summary>
    private bool _hasValue;
    private object? _value;

    public Node(string id, object? value)
        : this(id)
    {
        SetValue(value);
    }

    public string GetId() => id;

    public int GetChildrenCount() => _children.Count;

    public bool IsLeafNode() => _children.Count == 0 && _hasValue;

    public bool IsIntermediateNode() => _children.Count > 0;

    /// <summary>
    /// An empty node answers null, the same as a leaf that holds null.
    /// </summary>
    public object? GetValue() => IsIntermediateNode()
        ? throw new NotSupportedException("Get value is not supported on intermediate node!")
        : _value;

    public void SetValue(object? value)
    {
        if (IsIntermediateNode())
            throw new NotSupportedException("Set value is not supported on intermediate node!");
        _value = value;
        _hasValue = true;
    }

    public void AddNode(Node node)
    {
        if (IsLeafNode())
            throw new NotSupportedException("Add node is not supported on leaf node!");
        // A duplicate id throws here, whereas Graph.AddNode quietly keeps the first node.
        if (_children.Contains(node))
            throw new ArgumentException($"Node with id {node.GetId()} is already present!");
        _children.Add(node);
    }

    public void CreatePath(IReadOnlyList<string> parts) => Graph.CreatePath(_children, parts);

    public Node? FindNode(IReadOnlyList<string> parts) => Graph.FindNode(_children, parts);

    /// <summary>
    /// Writes this node's key into the caller's dictionary: "a" with a child "b" of 1 becomes a = {
    /// b = 1 }.
    /// </summary>
    public void ToDictionary(Dictionary<string, object?> origin)
    {
        if (IsLeafNode())
            origin[id] = _value;
        else if (IsIntermediateNode())
            origin[id] = Graph.ToDictionary(_children);
    }

    /// <summary>
    /// Compares ids alone, never values or children; the Contains checks that keep siblings unique
    /// depend on this.
    /// </summary>
    public bool Equals(Node? other) => other is not null && id == other.GetId();

    public override bool Equals(object? obj) => Equals(obj as Node);

    /// <summary>
    /// Built from the id only, ordinal like the comparison in Equals, so equal nodes share a hash.
    /// </summary>
    public override int GetHashCode() => id.GetHashCode(StringComparison.Ordinal);
}
