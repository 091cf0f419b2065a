namespace Game.Social;

/// <summary>A row that loads its picture only when its list asks for that.</summary>
public interface IPictured
{
    void F_StartGetIcon();
}
