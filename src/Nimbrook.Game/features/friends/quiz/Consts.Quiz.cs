namespace Nimbrook;

// Keys of the store: how far the quiz has come.
public static partial class Consts
{
    public const string FunQAManager_StartTime = "FQAM_ST", FunQAManager_Index = "FQAM_I", FunQAManager_GetReward = "FQAM_GR", FunQAManager_GetFinish = "FQAM_GF",
        FunQAManager_CamboReward = "FQAM_CR", FunQAManager_GetCamboReward1 = "FQAM_GCR1", FunQAManager_GetCamboReward2 = "FQAM_GCR2",
        FunQAManager_GetCamboReward3 = "FQAM_GCR3", FunQAManager_QuestionID = "FQAM_QID", FunQAManager_OrderSort = "FQAM_OS";
}
