namespace Nimbrook;

// These had a file, but no binary form.

[OldFile(QmSaveLoad.PlayerPrefsFileName)]
public sealed partial class SaveData_PlayerPrefs;

[OldFile(QmSaveLoad.PlayerMetaDataFileName)]
public sealed partial class SaveData_PlayerMetaData;
