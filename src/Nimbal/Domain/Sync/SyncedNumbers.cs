using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Exceptions;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.Sync;

namespace Kestrova.Nimbal.Domain.Sync;

/// <summary>
/// The numbers of one cloud document, which several devices of a player change. What this device did is added to what
/// the cloud has, exactly once: neither a lost answer nor a game that ended on the way lets it count twice or never.
/// </summary>
internal abstract class SyncedNumbers(IDatabase database, string userId, string document)
{
    /// <summary>Parts the forgetful run, if it was one, from the rest of a push's id.</summary>
    private const char RunEnd = '/';

    private static readonly PropertyValueToEntryValueSerializer s_serializer = new();
    private static readonly EntryValueDeserializer s_deserializer = new();

    private readonly SentNumbersRepository _sentNumbers = new(database);

    protected string UserId { get; } = userId;

    /// <summary>To be called before the cloud is asked what it has, for a push that follows.</summary>
    /// <remarks>What an account has on its way waits for its return: only its own session sees that, and can tell whether it arrived.</remarks>
    public static void CheckAccount(string userId)
    {
        if (FirebaseContext.Auth.Current?.Id != userId)
            throw new NotAuthorizedInCloudException();
    }

    /// <summary>The numbers on this device, without those that somebody changed by hand.</summary>
    public abstract IReadOnlyList<SyncedNumber> Read();

    /// <summary>Takes over what the cloud has, and adds what it lacks of this device's changes.</summary>
    /// <param name="revisions">What the documents say of this device's last push.</param>
    public void Merge(IReadOnlyDictionary<string, PropertyValue> cloud, IReadOnlyCollection<string> revisions) => database.InTransaction(() =>
    {
        var sent = _sentNumbers.Find(UserId, document);
        if (sent is not null && revisions.Contains(sent.PushId))
            Confirm(sent);
        else if (revisions.FirstOrDefault(pushId => pushId.Contains(RunEnd)) is { } pushId
            && pushId.Split(RunEnd)[0] is var run && run != database.ForgetfulRun && run != sent?.ForgetfulRun)
            Confirm(new(pushId, run, Serialize(Read()))); // That run sent what is marked here, and nobody remembers.

        var known = Read().ToDictionary(number => number.Name);
        foreach (var (name, value) in cloud)
        {
            if (known.GetValueOrDefault(name) is { IsDirty: false } same && same.Value == value)
                continue;

            Write(name, value, isDirty: false);
            if (known.GetValueOrDefault(name) is { IsDirty: true } number && Add(value, number) is var sum && sum != value)
                Write(name, sum, isDirty: true);
        }
    });

    /// <summary>Sends what changed here, which must have been merged with the cloud's before.</summary>
    public async Task Push(Func<string, IReadOnlyList<SyncedNumber>, Task> send)
    {
        CheckAccount(UserId);
        var changed = Read().Where(number => number.IsDirty).ToList();
        if (changed.Count == 0)
            return;

        var sent = database.ForgetfulRun is { Length: > 0 } run
            ? new SentNumbers($"{run}{RunEnd}{Identifier.CreateId()}", run, Serialize(changed))
            : new SentNumbers(Identifier.CreateId(), _sentNumbers.Find(UserId, document)?.ForgetfulRun ?? string.Empty, Serialize(changed));
        _sentNumbers.Save(UserId, document, sent);
        await send(sent.PushId, changed);
        database.InTransaction(() =>
        {
            if (_sentNumbers.Find(UserId, document)?.PushId == sent.PushId)
                Confirm(sent);
        });
    }

    protected abstract void Write(string name, PropertyValue value, bool isDirty);

    private static Dictionary<string, string> Serialize(IEnumerable<SyncedNumber> numbers) =>
        numbers.ToDictionary(number => number.Name, number => s_serializer.Serialize(number.Value));

    private static PropertyValue Add(PropertyValue cloud, SyncedNumber number)
    {
        var (_, value, agreed, method, _) = number;
        if (method == GamePropertyUpdateMethod.Ignore)
            return cloud;
        if (method == GamePropertyUpdateMethod.Sum)
            return PropertyValueEditor.Sum(cloud, PropertyValueEditor.Subtract(value, agreed));

        // Only a reset takes a record back, and it is meant for the cloud too.
        var isReset = PropertyValueEditor.Update(agreed, value, method) != value;
        return isReset ? value : PropertyValueEditor.Update(cloud, value, method);
    }

    /// <summary>The cloud has what was sent; what changed since then still has to follow.</summary>
    private void Confirm(SentNumbers sent)
    {
        if (sent.HasArrived)
            return;

        foreach (var number in Read())
        {
            if (!sent.Values.TryGetValue(number.Name, out var text))
                continue;
            var value = s_deserializer.Deserialize(text, number.Value.Type);
            Write(number.Name, value, isDirty: false);
            if (number.Value != value)
                Write(number.Name, number.Value, isDirty: true);
        }

        _sentNumbers.Save(UserId, document, sent.WithArrival());
    }
}
