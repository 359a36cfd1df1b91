namespace Nimbrook;

/// <summary>A frame beside a brookling for a picture of the player's own, which he picks among his files.</summary>
public sealed class Component_UploadLocalPic : Component
{
    const string Folder = "/images/";

    public Image headTexture = null!;
    public Node btnAlbum = null!, btnRemove = null!;

    MatchObjectDefinition monsterDef = null!;

    public void SetMonsterDef(MatchObjectDefinition definition)
    {
        monsterDef = definition;
        Node.IsOn = !definition.IsEgg && ElvesBook.IsKnown(definition) && !LocalDB.IsFirstVisit;
        var size = headTexture.Size;
        headTexture.Picture = Monster.UploadedPictureOf(definition.PrefabName);
        headTexture.Size = size;
        headTexture.Node.IsOn = btnRemove.IsOn = headTexture.Picture != null;
        btnAlbum.IsOn = headTexture.Picture == null;
    }

    public void OpenAlbum()
    {
        string asked = monsterDef.PrefabName;
        AndroidBridge.Instance.changeHead = name => GetImage(asked, name);
        QuenbySdk.OpenAlbum();
    }

    /// <param name="name">Empty for a file that is no picture.</param>
    void GetImage(string prefabName, string name)
    {
        if (name == "") UIManager.ShowUIFloatingText(LanguageManager.GetText("ElvesBook/NoPicture"), UILayer.Tip);
        else Monster.SetUploadPicDictMap(prefabName, Folder + name);
        if (!IsDestroyed) SetMonsterDef(monsterDef);
    }

    public void Remove()
    {
        Monster.SetUploadPicDictMap(monsterDef.PrefabName, "");
        SetMonsterDef(monsterDef);
    }
}
