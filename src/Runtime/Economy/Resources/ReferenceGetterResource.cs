/*
 * Ties a reference to the resources table and narrows its data to DataResource, or null if it is
 * none.
 */
namespace Fairground.Runtime;

/// <summary>Names one resource.</summary>
public sealed class ReferenceGetterResource(string referenceId) : ReferenceGetter(ReferenceType.Resources, referenceId)
{
    public ReferenceGetterResource() : this("") { }

    public new DataResource? Data => base.Data as DataResource;
}
