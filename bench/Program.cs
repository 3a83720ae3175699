using Fairground.Bench;

// "peer" and perhaps names of its scenes, to be held beside another engine's figures; else all that must stay fast, or what of it
// has such words in its name.
if (args is ["peer", .. var names])
    return PeerRun.Play(names) ? 0 : 1;
foreach (var path in HotPath.All.Where(path => args.All(path.Name.Contains)))
    Console.WriteLine(path);
return 0;
