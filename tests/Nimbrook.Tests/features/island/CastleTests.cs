using System.Numerics;
using Xunit;
using static Nimbrook.Tests.ShoreBoard;

namespace Nimbrook.Tests;

/// <summary>Building sites become buildings, and castles grow and give.</summary>
public class CastleTests
{
    const string Meadow = ". . . . . . .\n. . . . . . .\n. . . . . . .\n. . . . . . .";

    /// <summary>What cannot stand in the site's place leaves the site, which can be begun again.</summary>
    [Theory]
    [InlineData(Site, Piece)]
    [InlineData(WrongSite, WrongSite)]
    public void A_craftsman_builds_by_the_clock(string site, string result) => Fresh.Start($"{site} {result}", static row =>
    {
        string[] names = row.Split(' ');
        var board = ShoreBoard.Of(Meadow);
        var site = (BuildObject)board.Place(names[0], 2, 1);
        site.DoNextWork();
        board.Pass(300);
        site.StopWork();
        Assert.Equal((2, 600), (Free, site.GetDelay()));

        site.DoNextWork();
        board.Pass(599);
        Assert.Equal((1, true), (Free, (bool)site));
        board.Pass(1);
        Assert.Equal((2, names[1]), (Free, board.At(2, 1).GetPrefabName));
        Assert.True(board.At(2, 1) is not BuildObject { IsCanBuild: false });
        BoardChecker.Check(board.Board);
    });

    /// <summary>Two by quick taps, one dragged, and the site saved with them. The fifth stays on the land, and the reward comes once.</summary>
    [Fact]
    public void Four_pieces_and_a_craftsman_make_a_castle() => Fresh.Start(static () =>
    {
        var board = ShoreBoard.Of(Meadow);
        var site = (BuildObject)board.Place(CastleSite, 0, 0);
        foreach (int x in Enumerable.Range(2, 5)) board.Place(Piece, x, 3);
        board.Frames(5);
        board.At(2, 3).Tapped();
        board.At(3, 3).Tapped();
        Assert.Equal((2, 3, false), (site.CurentSourceCount, Count(Piece), site.InTappableState));
        board.Frames(90);
        board.Drag(new(4, 3), new(1, 1));
        Assert.Equal((3, 2), (site.CurentSourceCount, Count(Piece)));
        site.DoNextWork();
        Assert.Equal(2, Free);

        var saved = site.GetSaveDataObject();
        site.DestroyDrawnObject_Immediate();
        board.Load([SyncKeys.Read<SaveData_DrawnObject>(new(SyncText.Of(saved)))]);
        site = (BuildObject)board.At(0, 0);
        board.At(5, 3).Tapped();
        board.Drag(new(6, 3), new(1, 1));
        Assert.Equal((4, 1), (site.CurentSourceCount, Count(Piece)));

        site.DoNextWork();
        board.Pass(901);
        Assert.Equal(0, Count(Castle));                 // nothing can be saved yet
        Game.HasResetMainPanel = true;
        board.Pass(10);
        Assert.Equal((1, 30, 300), (Count(Castle), Currencies.Premium, Currencies.Emblems));
    });

    /// <summary>Ten for each small step: 30, 40, 50 and 60 for the next star.</summary>
    [Theory]
    [InlineData(1, 25, 10, 2, 5)]
    [InlineData(1, 0, 75, 3, 5)]            // two stars by one piece
    [InlineData(4, 50, 30, 5, 0)]           // the rest is dropped
    [InlineData(5, 0, 10, 5, 0)]            // it needs nothing: the piece stays
    public void A_castle_grows_by_pieces(int stars, int has, int piece, int starsThen, int hasThen) => Fresh.Start($"{stars} {has} {piece} {starsThen} {hasThen}", static row =>
    {
        int[] numbers = [.. row.Split(' ').Select(int.Parse)];
        var board = ShoreBoard.Of(Meadow);
        MatchObjectDefinition.GetDefinition(SmallPiece)!.MKExp = numbers[2];
        var castle = (CastleObject)board.Place(Castle, 0, 0);
        (castle.CurentLevel, castle.Exp) = (numbers[0], numbers[1]);
        board.Place(SmallPiece, 4, 3);
        board.Drag(new(4, 3), new(1, 1));
        Assert.Equal((numbers[3], numbers[4], numbers[0] == CastleObject.MostStars ? 1 : 0), (castle.CurentLevel, castle.Exp, Count(SmallPiece)));
        BoardChecker.Check(board.Board);
    });

    [Fact]
    public void A_castle_is_collected_and_rests() => Fresh.Start(static () =>
    {
        var board = ShoreBoard.Of(Meadow);
        var castle = (CastleObject)board.Place(Castle, 0, 0);
        castle.ClickToCollect();
        castle.ClickToCollect();
        Assert.Equal((90, 1), (Vigour, Free));
        board.Pass(4);
        castle.ClickToCollect();
        Assert.Equal((90, 2, 4), (Vigour, Free, castle.CustomLootBundle.Count));
        castle.Tapped();
        board.Frames(60);
        Assert.Equal((3, 1), (Count(Plank), GoodsShipManager.Instance.AllShipDataList.Sum(static ship => ship.GetOwnedLevel(Consts.LEVEL_HOME)?.GetDataCount() ?? 0)));

        Currencies.CurrencyAmounts[CurrencyID.Premium] = 41;
        castle.ClickToCollect();
        Assert.Equal(90, Vigour);
        Assert.True(castle.SkipTimeToCollect());
        castle.ClickToCollect();
        Assert.Equal((80, 0), (Vigour, Currencies.Premium));
    });
}
