/*
 * Hands the arguments and a new Rovanta to Edition.Play, whose result becomes the exit code.
 */
using Fairground.Rovanta;

return Edition.Play(args, new Rovanta());
