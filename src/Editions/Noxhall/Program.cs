/*
 * Starts the Noxhall edition and returns its result as the exit code.
 */
using Fairground.Noxhall;

return Edition.Play(args, new Noxhall());
