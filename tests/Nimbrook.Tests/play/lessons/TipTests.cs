using Xunit;

namespace Nimbrook.Tests;

public class TipTests
{
    [Fact]
    public void A_tip_has_a_page_for_each_row_with_words() => Fresh.Start(static () =>
    {
        TomeTip.Read(DrawnSheet.Of("""
            Dialog ID | Key - Header | Key - Body     | Arrow ID  | Once Only?
            lost      | Lost         |                |           |
            long      | Hello        | one            | MapButton | TRUE
                      |              | two            |           |
                      | Unheard      |                |           |
                      | Bye          | CINEMATIC_ONLY |           |
            short     | Short        | all            |           | yes
            """));
        Assert.Equal(["long", "short"], TomeTip.Tips.Keys.Order());
        var tip = TomeTip.GetTip("long")!;
        Assert.Equal((3, true, HelpArrowTypeID.MapButton), (tip.NumPages, tip.OnlyOnce, tip.CurrentStep.ArrowID));
        Assert.False(TomeTip.GetTip("short")!.OnlyOnce);

        var seen = new List<string>();
        for (; !tip.DialogComplete; tip.Advance(false)) seen.Add($"{tip.m_locKey_header}: {tip.CurrentStep.m_locKey_body}");
        Assert.Equal(["Hello: one", "Hello: two", "Bye: "], seen);
    });
}
