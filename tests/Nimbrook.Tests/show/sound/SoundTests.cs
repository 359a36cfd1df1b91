/*
 * Tests music, loops, bundles of recordings and single effects on a headless host that reads the
 * built content of the repository. The tests run inside Fresh.Start with static lambdas, which
 * can't capture anything, so the theory hands its row over as strings. Start prepares the content
 * and the audio player. After that a test asks for sounds, lets frames or seconds pass and looks
 * at the voices and nodes that are left.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class SoundTests
{
    /// <summary>A wish is a piece, with "+" one that fades in, or "-" for silence, and how long it is left alone.</summary>
    [Theory]
    [InlineData("Home_Brook 3 Islet_Hush 3", "Islet_Hush")]
    [InlineData("Home_Brook 3 Islet_Hush 0.5 Home_Brook 3", "Home_Brook")]
    [InlineData("Home_Brook 3 Islet_Hush 0 Home_Brook 3", "Home_Brook")]
    [InlineData("Home_Brook 3 Islet_Hush 0.5 Islet_Willows 3", "Islet_Willows")]
    [InlineData("Home_Brook 3 - 3", "")]
    [InlineData("Home_Brook 3 Islet_Hush 0.5 - 3", "")]
    [InlineData("Home_Brook 3 - 0.5 Home_Brook 3", "Home_Brook")]
    [InlineData("Home_Brook+ 0 - 3", "")]
    public void The_last_wish_for_music_counts(string wishes, string heard) => Fresh.Start(wishes, heard, static (wishes, heard) =>
    {
        // Words come in pairs of wish and seconds: "Home_Brook 3 - 0.5 Home_Brook 3" is three
        // wishes, with silence wanted for only half a second.
        string[] words = wishes.Split(' ');
        using var game = Start();
        for (int i = 0; i < words.Length; i += 2)
        {
            // The "+" is cut from the address and becomes the fade: "Home_Brook+" asks for
            // BGM/Home_Brook with fadeInNextTrack set.
            if (words[i] == "-") MusicManager.StopTrack();
            else MusicManager.Instance.RequestTrack(Assets.Get<Sound>("BGM/" + words[i].TrimEnd('+')), fadeInNextTrack: words[i].EndsWith('+'));
            game.Seconds(float.Parse(words[i + 1], System.Globalization.CultureInfo.InvariantCulture));
        }
        var voice = MusicManager.AudioPlayer.Node.Get<Voice>()!;
        // The address "BGM/Islet_Hush" is compared by its second part. Volume must be exactly 1,
        // or 0 for silence, so every fade has to be over within the last 3 seconds of a row.
        Assert.Equal((heard, heard == "" ? 0 : 1), (MusicManager.Instance.CurrentMusicTrack.Alive()?.Address.Split('/')[1] ?? "", voice.Volume));
    });

    [Fact]
    public void Loops_follow_the_volume_and_end_with_their_thing() => Fresh.Start(static () =>
    {
        using var game = Start();
        var thing = new Node("Thing") { Position = new(3, 4, 0) };
        Game.Instance = new Node("Game").Add<Game>();
        // Two loops of one recording on one thing must get numbers and nodes of their own,
        // otherwise stopping the first would end both.
        int first = AudioManager.LoopAt(AudioManager.SFX_DragonFireballBurn_LOOP, thing), second = AudioManager.LoopAt(AudioManager.SFX_DragonFireballBurn_LOOP, thing);
        // The volume changes after the loops have begun, so the check below shows that running
        // loops follow it.
        Game.Instance.audioVolume = 0;
        game.Frames(2);
        // A loop at volume 0 must go on playing, and X is 3 because it sounds where the thing
        // stands.
        Assert.All([thing.Children[0], thing.Children[1]], static loop =>
            Assert.Equal((true, 0, 3), (loop.Get<Voice>()!.IsPlaying, loop.Get<Voice>()!.Volume, loop.WorldPosition.X)));

        AudioManager.StopLoop(first);
        game.Frames(2);
        Assert.Single(thing.Children);
        thing.Destroy();
        game.Frames(2);
        // The thing was destroyed with its loop, so this number belongs to nothing any more. The
        // call must still pass without an exception.
        AudioManager.StopLoop(second);
    });

    [Fact]
    public void Recordings_are_taken_in_turn_or_by_level() => Fresh.Start(static () =>
    {
        using var game = Start();
        var bundle = AudioManager.SFX_Bundle_Match3_Object;
        // The calls are evaluated from left to right, so the first must give recording 0 and the
        // second recording 1.
        Assert.Equal([bundle[0], bundle[1]], [AudioBundle.GetClip(bundle, BundlePlayTypeID.Sequential), AudioBundle.GetClip(bundle, BundlePlayTypeID.Sequential)]);
        // Levels count from 1 and wrap round: level 3 gives index 2, and one level more than there
        // are recordings gives index 0 again.
        Assert.Equal([bundle[0], bundle[0], bundle[2]], new[] { 1, bundle.Length + 1, 3 }.Select(level => AudioBundle.GetClip(bundle, BundlePlayTypeID.BasedOnItemLevel, level)));
        // Two recordings were taken above, so without this the sequence would go on instead of
        // beginning at index 0.
        AudioBundle.ResetSequentialPlayIndicesForAllBundles();
        Assert.Same(bundle[0], AudioBundle.GetClip(bundle, BundlePlayTypeID.Sequential));
        Assert.Null(AudioBundle.GetClip([], BundlePlayTypeID.Sequential));
    });

    /// <summary>A name that was written wrongly would be silent, and nobody would know why.</summary>
    [Fact]
    public void Every_effect_has_been_recorded() => Fresh.Start(static () =>
    {
        using var game = Start();
        // GetFields returns the public fields, and GetValue(null) can read only static ones. A
        // public instance field in AudioManager would make this test throw.
        foreach (var slot in typeof(AudioManager).GetFields())
            Assert.True(slot.GetValue(null) is Sound or Sound[] { Length: > 0 }, slot.Name);
    });

    [Fact]
    public void Effects_go_when_they_are_over_and_named_sounds_keep_their_voice() => Fresh.Start(static () =>
    {
        using var game = Start();
        var effects = AudioManager.Instance.Node;
        AudioPlayer.PlaySound("SFX_CoinTapped");
        AudioPlayer.PlaySound("SelectFault");
        AudioPlayer.PlaySound("Nobody_Recorded_This");
        game.Frames(1);
        // Three requests leave one child node, so two of them add none here. The name without a
        // recording must also pass without an exception.
        Assert.Equal((1, true), (effects.Children.Count, AudioPlayer.IsSoundPlaying("SelectFault")));

        AudioPlayer.StopLastSounds();
        game.Seconds(3);
        Assert.Equal((0, false), (effects.Children.Count, AudioPlayer.IsSoundPlaying("SelectFault")));
    });

    /// <summary>Recordings are not copied beside the tests.</summary>
    static GameHost Start()
    {
        // The folder has to be set before the first asset is asked for, which happens further down
        // with the AudioPlayer template.
        Assets.Folder = Path.Combine(SourceContent.Repository, "artifacts/content");
        TemplateFiles.ReadWhereWritten();
        var game = GameHost.Headless(new(typeof(Game).Assembly, "CommonUIRoot"));
        Assets.Get<Template>("AudioPlayer")!.Create();
        game.Frames(2);
        return game;
    }
}
