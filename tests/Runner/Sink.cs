using Xunit.Abstractions;

namespace Tests.Runner;

/// <summary>Hears what xunit says, until a message of the last kind.</summary>
sealed class Sink<TLast>(Action<IMessageSinkMessage> hear) : LongLivedMarshalByRefObject, IMessageSink, IDisposable
{
    readonly ManualResetEventSlim m_ended = new();

    public bool OnMessage(IMessageSinkMessage message)
    {
        hear(message);
        if (message is TLast)
            m_ended.Set();
        return true;
    }

    public void Dispose()
    {
        m_ended.Wait();
        m_ended.Dispose();
    }
}
