namespace Nimbrook;

/// <summary>One thing of a free gift with its number. A tap tells what it is.</summary>
public sealed class Component_Vexa_VideoReward_Item_DrawnObject : UICommonIconItem
{
    public Node ElfWork = null!;                        // waking somebody is no thing

    /// <summary>It can fly into a ship.</summary>
    public bool IsThing { get; private set; }

    /// <summary>From where a gift flies: from its things, or from its gems when it has no others.</summary>
    internal static Vector3[] PlacesOf(Component_Vexa_VideoReward_Item_DrawnObject[] gift)
    {
        var things = Array.FindAll(gift, static picture => picture.IsThing);
        return [.. (things.Length > 0 ? things : Array.FindAll(gift, static picture => picture.Node.IsOn)).Select(static picture => picture.Node.WorldPosition)];
    }

    public void SetInfoItem(RewardItemSystem.RewardID? reward)
    {
        bool wakes = reward?.type == nameof(RewardItemSystem.RewardType.WakeElf);
        Node.IsOn = wakes || reward != null && MatchObjectDefinition.ContainsKey(reward.name);
        IsThing = Node.IsOn && reward!.type == nameof(RewardItemSystem.RewardType.Item);
        ElfWork.IsOn = wakes;
        if (Node.IsOn) InitIconAsync(wakes ? "" : reward!.name, reward!.count, reward.type == nameof(RewardItemSystem.RewardType.UnlimitedWork));
    }

    public void Event_WakeElf_Pressed() =>
        UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(LanguageManager.GetText("Script/RV_Wake_GetDialog_Header"), LanguageManager.GetText("Script/RV_Wake_GetDialog_Body_1")));
}
