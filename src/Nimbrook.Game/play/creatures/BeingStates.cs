namespace Nimbrook;

/// <summary>Who chose what a being does.</summary>
public enum AutonomyLevelID { Autonomous, UserDirected }

// The phases of what beings do.
public enum BeingSubState_UseObjectStateID { NONE, EnRoute, JustArrivedAtObject, StartUsingObject, UsingObject }
public enum BeingSubState_DropItemID { NONE, PausingToThink, EnRoute, JustArrived }
public enum BeingSubState_InteractWithCellID { NONE, EnRoute, JustArrived, Interacting }
public enum BeingSubstate_InBattleID { NONE, GetIntoPosition, JustArrivedAtTarget, Attacking }
