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

    private readonly DatabaseFile _file;
    private readonly HouseRules _rules;
    private readonly TimeProvider _clock;
    private readonly Channel<Work> _waiting = Channel.CreateUnbounded<Work>(new() { SingleReader = true });
    private readonly Task _worker;
    private SQLiteConnection _connection;
    private Task _copying = Task.CompletedTask;
    private DateOnly? _copiedOn;
    private volatile bool _isDamaged;

    public Database(string path, HouseRules rules, TimeProvider clock)
    {
        (_file, _rules, _clock) = (new(path), rules, clock);
        _connection = _file.Open();
        _copiedOn = _file.FindCopy();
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

    /// <summary>Whether the data can be read and stored within that time.</summary>
    public async Task<bool> IsWell(TimeSpan patience)
    {
        try
        {
            return await Run(static call =>
            {
                Schema.Renew(call.Tables); // has nothing to change, but stores that
                return true;
            }).WaitAsync(patience);
        }
        catch (Exception)
        {
            return false; // The worker has logged what is wrong.
        }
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
            try
            {
                Do(together);
                CopyOnceADay();
            }
            catch (Exception exception)
            {
                // Nobody else works here: whatever happens, the next calls are answered.
                together.ForEach(work => work.Fail(exception));
                _connection.Dispose(); // It may be left within a transaction.
                EngineLog.Error(exception);
            }
        }

        _copying.Wait();
        _connection.Dispose();
    }

    private void Do(List<Work> together)
    {
        try
        {
            if (_isDamaged)
                Repair();
            else if (!_connection.IsOpen())
                Open();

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
        }
        catch (SQLiteException another)
        {
            EngineLog.Error(another);
            _connection.Dispose(); // Opening it again finds out what is wrong with it.
        }

        _isDamaged |= DatabaseFile.IsDamage(exception);
    }

    private void Open()
    {
        _copying.Wait(); // It may turn out that the file has to be replaced.
        _connection = _file.Open();
        _copiedOn = _file.FindCopy();
    }

    private void Repair()
    {
        _copying.Wait();
        _connection.Dispose();
        _connection = _file.Repair();
        _copiedOn = _file.FindCopy();
        _isDamaged = false;
    }

    /// <summary>Also finds damage that no call has met yet.</summary>
    private void CopyOnceADay()
    {
        var now = _clock.GetUtcNow();
        var today = DateOnly.FromDateTime(now.UtcDateTime);
        if (_copiedOn == today || !_copying.IsCompleted)
            return;

        _copiedOn = today;
        _copying = Task.Run(() =>
        {
            try
            {
                _file.Copy(now);
            }
            catch (Exception exception)
            {
                EngineLog.Warning($"There is no copy of today's data: {exception.Message}");
                _isDamaged |= DatabaseFile.IsDamage(exception);
            }
        });
    }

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
                _answer.TrySetResult(_result!);
            else
                _answer.TrySetException(_exception);
        }

        public override void Fail(Exception exception) => _answer.TrySetException(exception);
    }
}
