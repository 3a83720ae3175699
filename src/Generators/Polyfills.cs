/*
 * Lets init setters and records compile where the framework lacks this.
 */
namespace System.Runtime.CompilerServices;

static class IsExternalInit;
