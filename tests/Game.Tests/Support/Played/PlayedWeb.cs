using System.Collections.Concurrent;
using System.Diagnostics;

namespace Torvel.Tests;

/// <summary>A web that gives one answer to every request. Requests come on other threads, in real time.</summary>
public sealed class PlayedWeb : HttpMessageHandler
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    public byte[] Answer { get; set; } = [];
    public ConcurrentQueue<Uri> Requests { get; } = [];

    /// <summary>Steps the game no faster than the other threads can follow.</summary>
    public static void Await(TestGame game, Func<bool> condition)
    {
        for (var waited = Stopwatch.StartNew(); !condition(); Thread.Sleep(10))
        {
            Assert.That(waited.Elapsed, Is.LessThan(Patience), "The request never ended");
            game.Step();
        }
    }

    protected override Task<HttpResponseMessage> SendAsync(
        HttpRequestMessage request,
        CancellationToken cancellationToken
    )
    {
        Requests.Enqueue(request.RequestUri!);
        return Task.FromResult(new HttpResponseMessage { Content = new ByteArrayContent(Answer) });
    }
}
