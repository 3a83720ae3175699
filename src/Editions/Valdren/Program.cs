/*
 * Hands the command line to Edition.Play with a new Valdren and returns its result as the exit
 * code.
 */
using Fairground.Valdren;

return Edition.Play(args, new Valdren());
