namespace Fairground.Runtime;

/// <summary>An entry of a catalogue that a list can show.</summary>
public interface IEntity
{
    int ID { get; }

    string Name { get; }

    string Description { get; }

    string Icon { get; }

    UIItemType ItemType { get; }
}

/// <summary>An entry with models; their paths are put together from these parts.</summary>
public interface ITemplateEntity : IEntity
{
    string Subfolder { get; }

    string TemplateBase { get; }

    string TemplateBattle { get; }
}
