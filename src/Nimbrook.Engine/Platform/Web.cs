namespace Nimbrook.Engine;

/// <summary>What a host says to the path and the text of a request; null when it cannot be reached.</summary>
public delegate Task<string?> WebHost(string path, string body);

/// <summary>Requests to addresses. Nothing leaves the computer: some hosts are played by the program itself, all others are like a missing network.</summary>
public static class Web
{
    static readonly Dictionary<string, WebHost> hosts = [];
    static readonly Dictionary<string, Func<string, Task<byte[]?>>> files = [];

    public static void Play(string host, WebHost answer) => hosts[host] = answer;

    /// <param name="fileAt">Its file at a path; null when there is none.</param>
    public static void PlayFiles(string host, Func<string, Task<byte[]?>> fileAt) => files[host] = fileAt;

    /// <summary>Null when there is no such file, or no way to it.</summary>
    public static Task<byte[]?> Get(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var target) && files.TryGetValue(target.Host, out var fileAt) ? fileAt(target.AbsolutePath) : Task.FromResult<byte[]?>(null);

    /// <summary>Tells the answer when a later frame begins; null when there is none in time.</summary>
    /// <param name="seconds">How long it is waited for; 0 for ever.</param>
    public static void Post(string address, string body, float seconds, Action<string?> done)
    {
        bool isTold = false;
        Hear().Forget();
        if (seconds > 0) GiveUp().Forget();

        async Task Hear()
        {
            Tell(Uri.TryCreate(address, UriKind.Absolute, out var target) && hosts.TryGetValue(target.Host, out var host) ? await host(target.AbsolutePath, body) : null);
        }

        async Task GiveUp()
        {
            await Wait.RealSeconds(seconds);
            Tell(null);
        }

        void Tell(string? answer)
        {
            if (isTold) return;

            isTold = true;
            App.AtNextFrame(() => done(answer));
        }
    }
}
