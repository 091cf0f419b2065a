namespace Game.Data.Player;

public enum EM_AccoutStyle { Guest, FaceBook }
