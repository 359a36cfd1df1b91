/*
 * Shows a speaker at the edge of the screen, driven by a frame loop and by static calls. Take
 * keeps the component of the given panel in a static field; while that is empty, OnMerged and
 * OnLandHealed do nothing. OnFrame decides whether he is there, and ends a face or the goal bubble
 * once its time is over.
 */
namespace Nimbrook;

/// <summary>Wick looks over the lower edge of an islet, and feels with whoever plays. A tap asks him what is still to be made. Newcomers know him from his lessons alone.</summary>
public sealed class QmVezeHud : Component
{
    enum Expression { Happy, Excited, Worried, Impressed }

    const float K_GOAL_DURATION = 5;                    // seconds
    const int ManyMerged = 5;

    static readonly RangeF expressionDuration = new(2, 5);

    public Node figure = null!, goalBubble = null!;
    public Clips face = null!;
    public Component_Vexa_DrawnObjectIcon icon = null!;
    public Label countLabel = null!;

    static QmVezeHud? shown;

    Level? known;                                       // the islet of the last frame
    bool isWelcome;                                     // there
    /// <summary>
    /// Both are times of Time.Now: before calmFrom no new expression is taken, and after silentFrom
    /// the bubble goes. A calmFrom of 0 means that no return to the idle clip is due.
    /// </summary>
    double calmFrom, silentFrom;
    int enemies;

    static Level? Islet => Game.Instance.Alive()?.CurrentLevel is { m_state: LevelStateID.Playing, Data: { IsOnlyLevel: true, IsEventLevel: false } } level ? level : null;

    public static void Take(Node panel) => shown = panel.Get<QmVezeHud>();

    /// <summary>
    /// Size goes first: five merged things excite him wherever they stand in their chain. Three
    /// things please him only with a ChainPosition above 2; else null is passed, which
    /// SetExpression ignores.
    /// </summary>
    public static void OnMerged(Merge merge) => shown.Alive()?.SetExpression(merge.Count >= ManyMerged ? Expression.Excited : merge.Kind.ChainPosition > 2 ? Expression.Happy : null);
    public static void OnLandHealed() => shown.Alive()?.SetExpression(Expression.Impressed);

    /// <summary>One feeling at a time.</summary>
    void SetExpression(Expression? expression)
    {
        // An expression that comes too early is dropped, not queued.
        if (expression == null || !figure.IsOn || Time.Now < calmFrom) return;

        calmFrom = Time.Now + expressionDuration.Random();
        face.Trigger(expression switch { Expression.Excited => "Cheers", Expression.Worried => "Frightened", Expression.Impressed => "Proud", _ => "Happy" });
    }

    protected override void OnFrame()
    {
        // KnowsIslets is read only when the islet changes, so a new value counts from the next
        // change on.
        if (known != Islet) (known, isWelcome) = (Islet, Islet != null && LevelDataManager.KnowsIslets);
        bool isHere = isWelcome && !TomeTip.IsShowing && !UIManager.HasUI();
        if (figure.IsOn != isHere)
        {
            figure.IsOn = isHere;
            goalBubble.IsOn = false;
        }
        if (!isHere) return;

        // Only a rise worries him. The count stands still while he is hidden, so enemies that came
        // meanwhile are noticed on his return.
        if (Enemy.Enemies.Count > enemies) SetExpression(Expression.Worried);
        enemies = Enemy.Enemies.Count;
        if (calmFrom > 0 && Time.Now > calmFrom)
        {
            calmFrom = 0;
            face.Play("idle", loop: true, fade: 0.2f);
        }
        if (goalBubble.IsOn && Time.Now > silentFrom) goalBubble.IsOn = false;
    }

    void OnTapped()
    {
        // A second tap closes the bubble early; without a win condition there is nothing to tell.
        if (goalBubble.IsOn || Islet is not { Data: { HasWinCondition: true } level })
        {
            goalBubble.IsOn = false;
            return;
        }

        silentFrom = Time.Now + K_GOAL_DURATION;
        goalBubble.IsOn = true;
        GameActionManager.Run(goalBubble, "grow");
        icon.Show(level.LevelCompletion_PrefabName);
        countLabel.Text = $"x{level.LevelCompletion_PrefabAmount}";
    }
}
