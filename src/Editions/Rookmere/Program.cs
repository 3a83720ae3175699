/*
 * Starts this edition with the command line, and returns Play's result as the exit code.
 */
using Fairground.Rookmere;

return Edition.Play(args, new Rookmere(), new Pellix());
