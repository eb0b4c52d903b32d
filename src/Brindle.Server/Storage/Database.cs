using System.Threading.Channels;
using Kestrova.Brindle.Server.Calls;
using Kestrova.Engine;
using Kestrova.SQLite;

namespace Kestrova.Brindle.Server.Storage;

/// <summary>
/// All that the server knows, in one file. One thread does all work on it, one call after the other, so no two calls ever
/// meet; whatever waits at the same moment is written to the disk together, and answered only then.
/// </summary>
public sealed class Database : IAsyncDisposable
{
    private const int MostTogether = 256;
    private const SQLite3.Result NotADatabase = (SQLite3.Result)26;

    private readonly string _path;
    private readonly HouseRules _rules;
    private readonly TimeProvider _clock;
    private readonly Channel<Work> _waiting = Channel.CreateUnbounded<Work>(new() { SingleReader = true });
    private readonly Task _worker;
    private SQLiteConnection _connection;

    public Database(string path, HouseRules rules, TimeProvider clock)
    {
        (_path, _rules, _clock) = (path, rules, clock);
        _connection = OpenOrStartAfresh();
        _worker = Task.Factory.StartNew(WorkOff, TaskCreationOptions.LongRunning);
    }

    /// <summary>Runs the function in a transaction of its own. When it throws, nothing of it remains.</summary>
    public Task<T> Run<T>(Func<Call, T> function)
    {
        var work = new Work<T>(function);
        if (!_waiting.Writer.TryWrite(work))
            throw new ObjectDisposedException(nameof(Database));
        return work.Answer;
    }

    public async ValueTask DisposeAsync()
    {
        if (_waiting.Writer.TryComplete())
            await _worker;
    }

    private void WorkOff()
    {
        List<Work> together = [];
        while (_waiting.Reader.WaitToReadAsync().AsTask().GetAwaiter().GetResult())
        {
            together.Clear();
            while (together.Count < MostTogether && _waiting.Reader.TryRead(out var work))
                together.Add(work);
            Do(together);
        }

        _connection.Dispose();
    }

    private void Do(List<Work> together)
    {
        try
        {
            if (!_connection.IsOpen())
                _connection = OpenOrStartAfresh();

            var call = new Call(new(_connection), _rules, _clock.GetUtcNow());
            _connection.BeginTransaction();
            foreach (var work in together)
                Do(work, call);
            _connection.Commit();
        }
        catch (Exception exception)
        {
            Undo(exception);
            if (together is [var only])
                only.Fail(exception);
            else
                together.ForEach(work => Do([work])); // One that can not be stored must not harm the others.
            return;
        }

        foreach (var work in together)
            work.Report();
    }

    private void Do(Work work, Call call)
    {
        _connection.Execute("SAVEPOINT work");
        if (!work.TryRun(call))
            _connection.Execute("ROLLBACK TO work");
        _connection.Execute("RELEASE work");
    }

    private void Undo(Exception exception)
    {
        EngineLog.Error(exception);
        try
        {
            _connection.Rollback();
            if (!IsDamage(exception))
                return;
        }
        catch (SQLiteException another)
        {
            EngineLog.Error(another);
        }

        _connection.Dispose(); // Opening it again finds out what is wrong with it.
    }

    private SQLiteConnection OpenOrStartAfresh()
    {
        try
        {
            return Open();
        }
        catch (SQLiteException exception) when (IsDamage(exception))
        {
            EngineLog.Warning(exception);
            // The log beside it would be played into the new file.
            foreach (var file in new[] { _path, _path + "-wal", _path + "-shm" }.Where(File.Exists))
                PlayerData.SetAside(file);
            return Open();
        }
    }

    private SQLiteConnection Open()
    {
        PlayerData.CreateFolder(Path.GetDirectoryName(_path)!);
        var connection = new SQLiteConnection(_path, isTraceEnabled: false);
        try
        {
            connection.Open();
            var tables = new Tables(connection);
            tables.First(row => row.GetString("journal_mode"), "PRAGMA journal_mode = WAL");
            tables.Change("PRAGMA synchronous = FULL");
            tables.Change("PRAGMA foreign_keys = ON");
            if (tables.First(row => row.GetString("quick_check"), "PRAGMA quick_check(1)") is var finding and not "ok")
                throw new SQLiteException(SQLite3.Result.Corrupt, finding ?? "");

            connection.BeginTransaction();
            Schema.Renew(tables);
            connection.Commit();
            return connection;
        }
        catch
        {
            connection.Dispose();
            throw;
        }
    }

    private static bool IsDamage(Exception exception) =>
        exception is SQLiteException { Result: SQLite3.Result.Corrupt or NotADatabase };

    private abstract class Work
    {
        /// <returns>False when it threw and is to be undone.</returns>
        public abstract bool TryRun(Call call);

        /// <summary>Called when the outcome is on the disk.</summary>
        public abstract void Report();

        public abstract void Fail(Exception exception);
    }

    private sealed class Work<T>(Func<Call, T> function) : Work
    {
        private readonly TaskCompletionSource<T> _answer = new(TaskCreationOptions.RunContinuationsAsynchronously);
        private T? _result;
        private Exception? _exception;

        public Task<T> Answer => _answer.Task;

        public override bool TryRun(Call call)
        {
            _exception = null; // It may have been undone with others, and run again.
            try
            {
                _result = function(call);
                return true;
            }
            catch (Exception exception) when (exception is not SQLiteException)
            {
                _exception = exception;
                return false;
            }
        }

        public override void Report()
        {
            if (_exception is null)
                _answer.SetResult(_result!);
            else
                _answer.SetException(_exception);
        }

        public override void Fail(Exception exception) => _answer.SetException(exception);
    }
}
