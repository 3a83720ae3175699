/*
 * Answers as a condition that is already met, so that a kind overrides only what it can tell
 * better.
 */
namespace Fairground.Runtime;

/// <inheritdoc cref="IRequirement"/>
public abstract class Requirement : ReferenceIcon, IRequirement
{
    /// <summary>The word for its kind.</summary>
    public abstract string RequirementType { get; }

    /// <summary>
    /// An assigned value is dropped, so the type stays the same.
    /// </summary>
    public override ReferenceType Type { get => ReferenceType.Requirement; set { } }

    public virtual bool IsNull => false;

    public virtual string Description { get; set; } = "";

    public virtual string Text(IPayer payer) => "";

    public virtual bool Check(IPayer payer) => true;

    /// <summary>
    /// RequirementTimeResource starts its timer anew here, so ask Check first.
    /// </summary>
    public virtual void Update(IPayer payer) { }

    public virtual double Percent(IPayer payer) => 1;

    public virtual double Count(IPayer payer) => 0;

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("requirementType", RequirementType);
}
