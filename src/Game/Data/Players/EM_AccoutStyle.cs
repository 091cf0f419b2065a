namespace Game.Data.Players;

public enum EM_AccoutStyle { Guest, FaceBook }
