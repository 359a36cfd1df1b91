using System.Numerics;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class LiftingMistTests
{
    const int Visits = 4, AreasAVisit = 9;

    /// <summary>Areas open in any order, and the power fails each time while mist is still lifting.</summary>
    [Fact]
    public void All_land_comes_free_once_with_everything_on_it()
    {
        using var folder = new TemporaryFolder();
        for (int visit = 0; visit < Visits; visit++)
            Fresh.Start(folder.Path, static folder =>
            {
                string kept = Path.Combine(folder, "kept"), now = Path.Combine(folder, "now");
                bool isNew = !Directory.Exists(kept);
                if (!isNew) Copy(kept, Path.Combine(now, "save"));
                using var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(now, "platform")), DataFolder = now, Seed = 5 });
                if (isNew) game.Tap("Btn_Enter");
                Assert.True(game.Until(static () => Game.InHomeCampArea && Game.HasResetMainPanel && Game.GameState == GameStateID.InLevel, atMostSeconds: 30));
                CheckLand();

                // So bright a camp sees rich land through its mist. That is a picture: the land comes when the mist lifts.
                DrawnObject.TotalDragonPower = 40;
                foreach (var area in Board.Instance.m_fogMap!.FogAreas.Values) area.UpdateCountText();
                CheckLand();

                var random = new Random(Board.Instance.AllCells.Count);
                foreach (var area in Board.Instance.m_fogMap!.FogAreas.Values.OrderBy(_ => random.Next()).Take(AreasAVisit).ToArray())
                {
                    area.Unfog();
                    area.Unfog();
                    game.Frames(random.Next(30));
                }
                CheckLand();
                App.Settings.Flush().Wait();
                Copy(Path.Combine(now, "save"), kept);
                Assert.Empty(game.Errors);
            });
    }

    /// <summary>Land for sale may stay under its mist for ever.</summary>
    [Fact]
    public void All_land_is_healed_when_the_last_is_that_can_be_earned() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PackTests.Camp(folder.Path);
        foreach (var area in Board.Instance.m_fogMap!.FogAreas.Values.ToArray())
            if (!area.IsAnyPremiumType && !area.IsLeafActivityFog) area.Unfog();
        Assert.True(game.Until(static () => Board.Instance.m_fogMap.FogAreas.Values.All(static area => area.IsAnyPremiumType || area.IsLeafActivityFog), atMostSeconds: 60));

        var asleep = Board.Instance.DeadCells.ToArray();
        foreach (var cell in asleep[1..]) cell.TryInstantHeal();
        game.Seconds(5);
        Assert.NotEqual(Healed, UIPanel_MainPanel.Current!.HeadlineGeneric_Label.Text);

        asleep[0].TryInstantHeal();
        Assert.True(game.Until(static () => UIPanel_MainPanel.Current!.HeadlineGeneric_Label.Text == Healed));
    });

    static string Healed => LanguageManager.GetText("Script/Banner_AllLandHealed");

    /// <summary>Three who merge are gone before somebody brighter is there.</summary>
    [Fact]
    public void The_sign_tells_less_Glow_only_when_it_stays_less() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PackTests.Camp(folder.Path);
        var sign = Board.Instance.FindMinFirstFogAreaInAHomeArea()!;
        DrawnObject.TotalDragonPower = sign.Need - 1;
        sign.CountRest();
        game.Seconds(3);
        string before = sign.TextObjectToggler!.Text;
        DrawnObject.TotalDragonPower--;
        sign.UpdateCountText();
        game.Seconds(1);
        Assert.Equal(($"{sign.Need - 1} / {sign.Need}", before), (before, sign.TextObjectToggler.Text));

        game.Seconds(2);
        Assert.Equal($"{sign.Need - 2} / {sign.Need}", sign.TextObjectToggler.Text);
    });

    /// <summary>The land opens when the player has time for it. Until then he knows that it will.</summary>
    [Fact]
    public void The_sign_follows_while_the_land_waits() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PackTests.Camp(folder.Path);
        var sign = Board.Instance.FindMinFirstFogAreaInAHomeArea()!;
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_HomeTask);
        game.Seconds(1);
        while (!sign.HasEnough) DrawnObject.CreateInFreeCell(Consts.ElfPath_Dragon_Crimson_1).Wait();
        game.Seconds(5);
        Assert.Equal($"{sign.Need} / {sign.Need}", sign.TextObjectToggler!.Text);

        UIManager.Instance.CloseAllUI(progressCB: true);
        Assert.True(game.Until(() => !sign.Alive()));
    });

    [Fact]
    public void Whoever_asks_about_the_Glow_finds_the_sign_that_wants_more() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PackTests.Camp(folder.Path);
        var sign = Board.Instance.FindMinFirstFogAreaInAHomeArea()!.m_drawnObject;
        CameraManager.Instance.CenterAt(sign.Position2D + new Vector2(15, 0));
        game.Seconds(1);
        Assert.False(CameraManager.Instance.Shows(sign.Position2D));

        game.Tap("Glow");
        game.Tap("Ok");
        Assert.True(game.Until(() => CameraManager.Instance.Shows(sign.Position2D)));
    });

    /// <summary>What the map has there is on the board once; presents wait for it.</summary>
    static void CheckLand()
    {
        var (board, map) = (Board.Instance, Board.Instance.m_mapData!);
        for (int x = 0; x < board.m_widthInCells; x++)
            for (int y = 0; y < board.m_heightInCells; y++)
            {
                Assert.Equal((x, y, map.HasGround(x, y) && !board.FoggedAt(x, y)), (x, y, board.GetGround(x, y) != null));
                if (board.GetCell(x, y) is not { } cell || map.Entities[x][y] is not { IsFiller: false } thing) continue;

                Assert.Equal((x, y, thing.PrefabName), (x, y, cell.Occupant.Alive()?.GetPrefabName));
            }
        BoardChecker.Check(board);
        Assert.DoesNotContain(DrawnObject.GetAllDrawnObjects(), static thing => thing is { RequiresCellPlacement: true, OnAnyCell: false } && thing.ShouldSave());
        Assert.Equal(Presents().Count(static group => !Board.Instance.m_fogMap!.Has(group)), FogUnlockPackManager.Instance.Waiting.Count);

        static IEnumerable<FogGroupID> Presents() => Enum.GetValues<FogGroupID>().Where(static group => FogUnlockPackManager.Instance.GetConfigInfoByFogGroupID(group) is { rewards: not "" });
    }

    static void Copy(string from, string to)
    {
        if (Directory.Exists(to)) Directory.Delete(to, recursive: true);
        foreach (string file in Directory.GetFiles(from, "*", SearchOption.AllDirectories))
        {
            if (Path.GetFileName(file) == "lock") continue;

            string copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }
}
