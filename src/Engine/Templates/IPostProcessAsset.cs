namespace Engine;

/// <summary>A component that makes its template ready once, before anything is copied from it.</summary>
public interface IPostProcessAsset
{
    void PostProcess();
}
