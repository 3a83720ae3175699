/*
 * Runs the Quiblo edition and hands its result back as exit code.
 */
using Fairground.Quiblo;

return Edition.Play(args, new Quiblo());
