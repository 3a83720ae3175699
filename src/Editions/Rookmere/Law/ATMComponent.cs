namespace Fairground.Rookmere;

/// <summary>A cash machine. It breaks like other things, and pays then.</summary>
public sealed partial class ATMComponent : MultipleComponentBase<ATMComponent>;
