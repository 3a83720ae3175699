/*
 * Plays the Tarnvey edition and returns its result as exit code.
 */
using Fairground.Tarnvey;

return Edition.Play(args, new Tarnvey());
