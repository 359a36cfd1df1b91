using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class ShippedTemplateTests
{
    /// <summary>So what is written today is tried today.</summary>
    [Fact]
    public void Each_lives_for_two_frames_without_a_complaint() => Fresh.Start(static () =>
    {
        var complaints = new List<string>();
        // Tests have no picture files; the content check looks for missing ones.
        Log.Written += text => { if (text.StartsWith("error") && !text.Contains("there is no picture")) complaints.Add(text); };
        App.Game = typeof(Game).Assembly;
        var backend = new NullBackend { Now = 1 };
        foreach (string address in TemplateLibrary.Authored.ToList())
        {
            if (address == nameof(Gallery)) continue;           // shows all the others

            var node = Assets.Get<Template>(address)!.Create();
            Frame.Run(backend);
            Frame.Run(backend);
            if (node) node.DestroyNow();
        }
        Assert.True(complaints.Count == 0, string.Join("\n", complaints));
    });
}
