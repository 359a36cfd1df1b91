using System.Text;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>The whole game, as the program starts it.</summary>
public class GameHostTests
{
    [Fact]
    public void The_same_input_and_seed_lead_to_the_same_home()
    {
        using var folder = new TemporaryFolder();
        for (int round = 1; round <= 2; round++)
            Fresh.Start(folder[$"{round}"], static folder =>
            {
                using var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform")), DataFolder = folder, Seed = 5 });
                game.Tap("Btn_Enter");
                Assert.True(game.Until(static () => Game.GameState == GameStateID.InLevel, atMostSeconds: 30));
                game.Seconds(3);
                File.WriteAllText(folder + ".txt", Tree() + string.Join('\n', game.Errors));
            });
        Assert.Equal(File.ReadAllText(folder["1.txt"]), File.ReadAllText(folder["2.txt"]));
    }

    static string Tree()
    {
        var text = new StringBuilder();
        foreach (var scene in Scene.AllWithLasting)
            foreach (var root in scene.Nodes) Tell(root, "");
        return text.ToString();

        void Tell(Node node, string indent)
        {
            text.AppendLine($"{indent}{node.Name} {node.IsOn} {node.Position} {node.Turn} {node.Scale}");
            foreach (var child in node.Children) Tell(child, indent + " ");
        }
    }
}
