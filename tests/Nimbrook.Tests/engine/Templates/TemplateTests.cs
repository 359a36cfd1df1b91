/*
 * Writes template text to a temporary folder, reads it through Assets and checks the nodes, fields
 * and messages that come of it. Start runs a step on good text and then demands that nothing was
 * logged; A_mistake_is_told_with_its_place compares the first logged line instead. Fresh.Start
 * hands its static lambda only strings, so the folder also carries what the step needs to know, in
 * small files beside the templates. TestPanel and TestDoor are the components that the templates
 * name.
 */
using System.Numerics;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class TemplateTests
{
    /// <summary>
    /// Filled by the Log.Written handler that Read adds, so it also holds messages that are no
    /// errors.
    /// </summary>
    static readonly List<string> mistakes = [];

    [Fact]
    public void A_template_has_all_of_its_base_and_fills_the_fields() => Start("""
        template Test/Window
            Container:
                Title: Label "Plain" size=40 &labelTitle
                Close: Image tap=Closed
                Ribbon:
        template Test/Gift < Test/Window
            is TestPanel Price=3,5 Kind=right
            Container at=0,-20
                Title: @Gift/Title
                Gem: Image &gems
                Coin: Image &gems
            Container/Close: turn=45
            - Container/Ribbon
            Late: Label off
        """, static () =>
    {
        var node = Assets.Get<Template>("Test/Gift")!.Create();
        var panel = node.Get<TestPanel>()!;
        // Rows that the base has too change its node in place; new ones come behind. So Title and
        // Close stay first, Gem and Coin follow, and the removed Ribbon is missing.
        Assert.Equal("Gift[Container[Title Close Gem Coin] Late(off)]", Show(node));
        Assert.Equal((new Vector2(3, 5), Pivot.Right, new Vector3(0, -20, 0)), (panel.Price, panel.Kind, node.Child("Container")!.Position));
        Assert.Equal((node.Child("Container/Title")!.Get<Label>(), "Gift/Title", 40), (panel.labelTitle, panel.labelTitle.Term, panel.labelTitle.FontSize));
        Assert.Equal(["Gem", "Coin"], panel.gems.Select(gem => gem.Node.Name));
        // The fields are filled before OnCreated runs, or the title's term could not be read
        // there.
        Assert.Equal("Gift/Title", panel.TitleWhenCreated);

        var close = node.Child("Container/Close")!;
        var copy = node.Copy();
        close.On().Tapped!(close);
        // The tap of the copy must reach the panel of the copy. If both went to the first panel,
        // the counts would be 2 and 0.
        copy.Child("Container/Close")!.On().Tapped!(close);
        Assert.Equal((1, 1), (panel.TimesClosed, copy.Get<TestPanel>()!.TimesClosed));
        Assert.Equal(copy.Child("Container/Title")!.Get<Label>(), copy.Get<TestPanel>()!.labelTitle);
    });

    [Fact]
    public void A_component_gets_what_its_own_line_says() => Start("""
        template Test/Comet
            Light: Sprite color=#FF0000
                is Trail color=#00FF00 layer=FlyingObjects
        """, static () =>
    {
        var light = Assets.Get<Template>("Test/Comet")!.Create().Child("Light")!;
        var (sprite, trail) = (light.Get<Sprite>()!, light.Get<Trail>()!);
        // Settings belong to the component on whose line they stand: the trail's layer leaves the
        // sprite on Default.
        Assert.Equal((new Color(1, 0, 0), new Color(0, 1, 0), Layer.Default, Layer.FlyingObjects), (sprite.Color, trail.Color, sprite.Layer, trail.Layer));
    });

    [Fact]
    public void A_clip_of_its_own_takes_the_place_of_the_same_one_in_the_base() => Start("""
        template Test/Bird
            clip breathe 2 loop
                . scale 0:1,1 1:1.1,1 2:1,1
            clip sing 1
                . turn 0:0 1:9
        template Test/Owl < Test/Bird
            clip breathe 4 loop
                . scale 0:1,1 2:1.2,1 4:1,1
        """, static () =>
    {
        var clips = Assets.Get<Template>("Test/Owl")!.Create().Get<Clips>()!;
        // The owl's own "breathe" lasts 4 seconds in place of 2, and the name is listed once.
        Assert.Equal(("breathe", 4f), (clips.Playing, clips.Seconds("breathe")));
        Assert.Equal(["breathe", "sing"], clips.Names);
    });

    /// <summary>
    /// The addition stands before the template it adds to, so the order in the text must not
    /// matter. Cup exists and is only changed, Lamp is new.
    /// </summary>
    [Fact]
    public void A_feature_adds_its_rows_to_a_template_of_others() => Start("""
        into Test/Shelf
            Board/Lamp: off
            Board/Cup: turn=45
        template Test/Shelf
            Board:
                Cup:
        """, static () => Assert.Equal("Shelf[Board[Cup Lamp(off)]]", Show(Assets.Get<Template>("Test/Shelf")!.Create())));

    [Fact]
    public void What_nothing_fills_is_there_and_never_shown() => Start("template Test/Bare\n    is TestPanel", static () =>
    {
        var panel = Assets.Get<Template>("Test/Bare")!.Create().Get<TestPanel>()!;
        // Fields marked MayBeEmpty can be used without a null check even if no row fills them.
        // What they get is shared, also with a panel added by code, and stays unseen when switched
        // on. The nullable field simply stays null.
        panel.labelTitle.Text = "nobody sees this";
        panel.place.IsOn = true;
        Assert.False(panel.labelTitle.Node.IsShown || panel.place.IsShown);
        Assert.Equal(panel.place, new Node("by code").Add<TestPanel>().place);
        Assert.True(panel.own == null);
    });

    [Theory]
    [InlineData("template Test/A < Test/None", "1:19 there is no template Test/None")]
    [InlineData("template Test/A\n    Body: Nonsense", "2:11 there is no kind and no template Nonsense")]
    [InlineData("template Test/A\ninto Test/None\n    Lamp: off", "2:6 there is no template Test/None")]
    [InlineData("template Test/A\n    is Nonsense", "2:8 there is no component Nonsense")]
    [InlineData("template Test/A\n    Body: Label colour=1", "2:17 nothing here has colour")]
    [InlineData("template Test/A\n    Body: Label color=blueish", "2:17 color of Label cannot be \"blueish\"")]
    [InlineData("template Test/A\n    is TestPanel\n    Body: Label &nothing", "3:17 nothing above has a field nothing")]
    [InlineData("template Test/A\n    is TestPanel\n    Body: Label &gems", "3:17 gems of TestPanel wants a Image")]
    [InlineData("template Test/A\n    is TestPanel\n    Body: Label tap=Nowhere", "3:21 nothing above has a method Nowhere")]
    [InlineData("template Test/A\n    is TestDoor", "2:5 nothing fills sign of TestDoor: write &sign behind what belongs there, or [MayBeEmpty] before the field")]
    [InlineData("template Test/A\n    - Body", "2:7 there is no node Body to remove")]
    [InlineData("template Test/A\n    Me: Test/A", "1:1 Test/A contains itself")]
    public void A_mistake_is_told_with_its_place(string text, string mistake)
    {
        string folder = Write(text);
        // The lambda below captures nothing, so the expected message travels in a file.
        File.WriteAllText(Path.Combine(folder, "expected"), mistake);
        Fresh.Start(folder, static folder =>
        {
            Read(folder);
            Assets.Get<Template>("Test/A")!.Create().DestroyNow();
            Assets.Get<Template>("Test/A")!.Create();
            // The place is line and column, both from 1: in "template Test/A < Test/None" the
            // unknown name begins at 19. Only the first message is compared, as one mistake may
            // lead to more.
            Assert.Equal(["error: templates/test.txt:" + File.ReadAllText(Path.Combine(folder, "expected"))], mistakes.Take(1));
        });
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Until a panel is designed, a generated one has all that its class needs.</summary>
    [Fact]
    public void Planned_addresses_have_a_template_and_others_fail() => Fresh.Start(static () =>
    {
        // A template that was not found converts to false, like a destroyed node.
        Assert.False(Assets.Has<Template>("Prefabs/Vexa/GameUI/UIPanel_NobodyPlannedThis") || Assets.Get<Template>("Nothing"));
        Assert.Equal(LoadStatus.Failed, Assets.Load<Template>("Nothing").Status);
        Assert.True(Assets.Get<Template>("UIPanel_LevelOption")!.Create());
    });

    static void Start(string text, Action step)
    {
        string folder = Write(text);
        // A delegate cannot be passed as a string, so the step is written down as its class and
        // method name and looked up again inside.
        File.WriteAllText(Path.Combine(folder, "step"), $"{step.Method.DeclaringType!.FullName}|{step.Method.Name}");
        Fresh.Start(folder, static folder =>
        {
            Read(folder);
            string[] names = File.ReadAllText(Path.Combine(folder, "step")).Split('|');
            // Even a static lambda is a non-public instance method of a class made for it, hence
            // the flags and the new object. A step that captured variables would find them empty,
            // so steps must be static.
            var step = typeof(TemplateTests).Assembly.GetType(names[0])!.GetMethod(names[1], System.Reflection.BindingFlags.Instance | System.Reflection.BindingFlags.NonPublic)!;
            // Without DoNotWrapExceptions a failed assertion would arrive inside a
            // TargetInvocationException.
            step.Invoke(Activator.CreateInstance(step.DeclaringType!, true), System.Reflection.BindingFlags.DoNotWrapExceptions, null, null, null);
            Assert.Empty(mistakes);
        });
        Directory.Delete(folder, recursive: true);
    }

    static string Write(string text)
    {
        string folder = Directory.CreateTempSubdirectory("nimbrook").FullName;
        Directory.CreateDirectory(Path.Combine(folder, "templates"));
        File.WriteAllText(Path.Combine(folder, "templates", "test.txt"), text);
        return folder;
    }

    /// <summary>
    /// Must run before the first template is asked for, so that the assets come from the folder and
    /// no message is missed.
    /// </summary>
    static void Read(string folder)
    {
        Assets.Folder = folder;
        Log.Written += mistakes.Add;
    }

    /// <summary>
    /// Gives a tree as one line: a node A with B and a switched-off C is "A[B C(off)]".
    /// </summary>
    static string Show(Node node) =>
        node.Name + (node.IsOn ? "" : "(off)") + (node.Children.Count == 0 ? "" : $"[{string.Join(" ", node.Children.Select(Show))}]");
}

public sealed class TestPanel : Component
{
    [MayBeEmpty] public Label labelTitle = null!;
    [MayBeEmpty] public Node place = null!;
    public Node? own;
    /// <summary>
    /// A list takes each node marked &amp;gems, in the order of the rows; a single field takes one.
    /// </summary>
    [MayBeEmpty] public List<Image> gems = [];
    public Vector2 Price;
    public Pivot Kind;
    public string TitleWhenCreated = "";
    public int TimesClosed;

    protected override void OnCreated() => TitleWhenCreated = labelTitle.Term;
    /// <summary>
    /// Found by its name from tap=Closed, though it is private, so renaming it breaks the template
    /// text.
    /// </summary>
    void Closed() => TimesClosed++;
}

public sealed class TestDoor : Component
{
    /// <summary>
    /// Neither nullable nor marked MayBeEmpty, so a template that leaves it unfilled is reported.
    /// </summary>
    public Label sign = null!;
}
