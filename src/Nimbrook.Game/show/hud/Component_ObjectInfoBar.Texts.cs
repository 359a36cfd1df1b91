namespace Nimbrook;

// What it says.
public sealed partial class Component_ObjectInfoBar
{
    const float LineHeight = 34, MostLines = 2.5f, SecondsOfADay = 86400;

    static readonly Color paperBrown = new(0.357f, 0.204f, 0.137f);

    void Write(MatchObjectDefinition kind)
    {
        var creature = m_activeInfoObject as Monster;
        figure.Show(creature && Game.InAnEventArea ? kind.PrefabName : "");
        thingPicture.Node.IsOn = figure.DrawnObj.Alive() == null;
        if (PrefabDB.PictureOf(kind.PrefabName) is { } look)
        {
            if (m_activeInfoObject!.Node.Get<Sprite>() is { Picture: { } own } && own.Address.StartsWith(look.Address + '_', StringComparison.Ordinal)) look = own;     // as it looks here
            thingPicture.ShowFitted(look, PictureSize);
        }
        Tween.Stop(thingPicture.Node, finish: true);
        Tween.PunchScale(thingPicture.Node, new(0.12f, 0.12f, 0), PunchSeconds);

        ObjectName.Text = creature is { FirstName: not "" } ? creature.FirstName : kind.Name;
        (ObjectName.Color, ObjectName.Outline) = (Color.White, paperBrown);
        if (kind.Rarity is { Rareness: not RarityID.Common } rarity) rarity.FormatRarityLabel(ObjectName);
        string tier = creature ? kind.Name : TierOf(kind), words = m_activeInfoObject!.GetDescriptionForInfoBar();
        if (!creature && tier != "" && kind.TapBehavior == null && (Sources.Tell(kind) ?? (Wishes.AskFor(kind) ? GoalText.WayTo(kind) : null)) is { } source)
            words = ObjectDesc.Measure(source).Y + ObjectDesc.Measure(words).Y < MostLines * LineHeight ? $"{source}\n{words}" : source;
        (ObjectTier.Text, ObjectDesc.Text) = tier != "" ? (tier, words) : (words, "");
        ObjectTier.Size = ObjectTier.Size with { Y = tier != "" ? LineHeight : 2 * LineHeight };
        ShowGlow(creature ? kind.DragonPower : 0);
    }

    /// <summary>"Tier 4 of 8 · merge 3 for the Mill Rose", or what a wonder gives.</summary>
    static string TierOf(MatchObjectDefinition kind)
    {
        if (kind is not { HasChain: true, ChainObj: { ChainSize: > 1 } chain }) return "";

        string tier = LanguageManager.GetText("Info/Tier").With(kind.ChainPosition, chain.ChainSize);
        string? use = kind.MatchRecipe != null && chain.GetNextAfter(kind) is { } next ? LanguageManager.GetText("Info/Merge").With(next.Name)
            : kind.TapBehavior is { RechargesTaps: true, RechargeTapEveryNSeconds: SecondsOfADay } ? LanguageManager.GetText("Info/Daily")
            : null;
        return use == null ? tier : $"{tier}  ·  {use}";
    }
}
