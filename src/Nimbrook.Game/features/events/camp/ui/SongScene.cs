namespace Nimbrook;

/// <summary>The stage: somebody more sings for each gift that is reached, and a hushling has an opinion.</summary>
public sealed class SongScene : Component
{
    static readonly string[] singerNames = ["Dragon_River_1_Root", Consts.ElfPath_Dragon_Crimson_1, "Dragon_Zephyr_1_Root", "Dragon_Green_1_Root", "Dragon_Sharp_1_Root"];

    // from the template
    public List<Component_Vexa_DrawnObjectIcon> singers = [];
    public List<Node> voices = [];                      // what is seen of a voice
    public Label says = null!;

    public void Show(int reached, int of)
    {
        int singing = of == 0 ? 0 : Math.Min(singers.Count, reached * singers.Count / of);
        for (int i = 0; i < singers.Count; i++)
        {
            singers[i].Show(singerNames[i]);
            if (singers[i].DrawnObj is { m_root: { } root }) Silhouette.Set(root, isShadow: i >= singing);
            voices[i].IsOn = i < singing;
        }
        says.Text = LanguageManager.GetText($"Song/Says{singing}");
    }
}
