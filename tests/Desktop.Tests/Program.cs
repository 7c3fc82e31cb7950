using HollowLantern.Desktop.Tests;

// Tests start this assembly as a game of its own, beside others.
return Machine.RunAsChild(args) ? 0 : 1;
