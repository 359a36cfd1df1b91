namespace Nimbrook;

/// <summary>Something that was found in the wood, on a plate in the colour of its rarity.</summary>
public class ForestFinishRewardItem : Component
{
    const int Rarities = 6;

    // From the template.
    public UICommonIconItem iconItem = null!;
    public Label lab_count = null!;
    public List<Node> obj_BgList = [];

    public string mName { get; private set; } = "";
    public int mCount { get; private set; }

    public void InitWithData(string name, int count)
    {
        mName = name;
        iconItem.drawnObjectIcon.Show(name);
        int rarity = Math.Clamp((int)(MatchObjectDefinition.GetDefinition(name)?.Rarity?.Rareness ?? 0), 1, Rarities);
        for (int i = 0; i < obj_BgList.Count; i++) obj_BgList[i].IsOn = i + 1 == rarity;
        Node.IsOn = true;
        ShowCount(count);
    }

    protected void ShowCount(int count)
    {
        mCount = count;
        lab_count.Text = $"x{count}";
    }
}

/// <summary>The same in the basket of a run, where it may become more.</summary>
public sealed class ForestRewardItem : ForestFinishRewardItem
{
    const float SecondsToGrow = 0.3f;

    public void AddCount(int count)
    {
        ShowCount(mCount + count);
        ShowAct();
    }

    public void ShowAct()
    {
        Node.Scale = new(0, 0, 1);
        Tween.Scale(Node, Vector3.One, SecondsToGrow).With(Ease.OutBack);
    }
}
