/*
 * Checks which music is left playing, how loops live and die with the thing they hang on, and
 * which recording a bundle hands out. Start builds a game without a window and adds the three
 * nodes behind the sounds; time passes only when a test asks for seconds or frames. The test
 * disposes of the game it gets.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class SoundTests
{
    [Theory]
    [InlineData("Home_Brook 3 Islet_Hush 3", "Islet_Hush")]
    [InlineData("Home_Brook 3 Islet_Hush 0.5 Home_Brook 3", "Home_Brook")]
    [InlineData("Home_Brook 3 Islet_Hush 0.5 Islet_Willows 3", "Islet_Willows")]
    [InlineData("Home_Brook 3 - 3", "")]
    public void The_last_wish_for_music_counts(string wishes, string heard) => Fresh.Start($"{wishes}|{heard}", static row =>
    {
        // Wishes and result travel as one text, so neither may contain "|". The wishes are pairs
        // of a name and the seconds to wait after it.
        string[] parts = row.Split('|'), words = parts[0].Split(' ');
        using var game = Start();
        for (int i = 0; i < words.Length; i += 2)
        {
            if (words[i] == "-") MusicManager.FadeOut(1);
            else MusicManager.Request(words[i]);
            game.Seconds(float.Parse(words[i + 1], System.Globalization.CultureInfo.InvariantCulture));
        }
        Assert.Equal(parts[1], MusicManager.Playing);
    });

    [Fact]
    public void Loops_follow_the_volume_and_end_with_their_thing() => Fresh.Start(static () =>
    {
        using var game = Start();
        var thing = new Node("Thing");
        Game.Instance = new Node("Game").Add<Game>();
        int first = AudioManager.Instance.LoopAt("SFX_DragonFireballBurn_LOOP", thing), second = AudioManager.Instance.LoopAt("SFX_DragonFireballBurn_LOOP", thing);
        // Silence doesn't end a loop: at volume 0 both voices still play. Two frames pass so that
        // the loops can take up the new volume.
        Game.Instance.audioVolume = 0;
        game.Frames(2);
        Assert.All([thing.Children[0], thing.Children[1]], static loop => Assert.Equal((true, 0), (loop.Get<Voice>()!.IsPlaying, loop.Get<Voice>()!.Volume)));

        AudioManager.Instance.StopLoop(first);
        game.Frames(2);
        Assert.Single(thing.Children);
        thing.Destroy();
        game.Frames(2);
        // This loop went with its thing, and stopping it by its old number must do no harm.
        AudioManager.Instance.StopLoop(second);
    });

    [Fact]
    public void Recordings_are_taken_in_turn_or_by_level() => Fresh.Start(static () =>
    {
        const string Name = "SFX_Bundle_Match3_Object";
        using var game = Start();
        var bundle = AudioBundle.Of(Name);
        var first = bundle.GetClip();
        // The bundle is looked up anew here, so the turn has to go on from one lookup to the next.
        Assert.NotSame(first, AudioBundle.Of(Name).GetClip());
        // A level picks its recording whatever the turn is: level 1 gives the first one again.
        Assert.Same(first, bundle.GetClip(itemLevel: 1));
        Assert.Null(AudioBundle.Of("Nobody_Recorded_This").GetClip());
    });

    /// <summary>Recordings are not copied beside the tests.</summary>
    static GameHost Start()
    {
        Assets.Folder = Path.Combine(SourceContent.Repository, "artifacts/content");
        var game = GameHost.Headless(new(typeof(Game).Assembly, "CommonUIRoot"));
        new Node("Effects").Add<AudioPlayer>();
        new Node("Loops").Add<AudioManager>();
        new Node("Music").Add<MusicManager>();
        return game;
    }
}
