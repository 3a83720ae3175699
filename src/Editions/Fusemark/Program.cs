/*
 * Plays the Fusemark edition; what Play returns becomes the exit code.
 */
using Fairground.Fusemark;

return Edition.Play(args, new Fusemark());
