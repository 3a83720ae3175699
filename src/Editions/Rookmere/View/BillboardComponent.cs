namespace Fairground.Rookmere;

/// <summary>Turns to the camera, as signs over heads do.</summary>
public sealed class BillboardComponent : MultipleComponentBase<BillboardComponent>;
