import { installShellStandIn } from 'g/appbridge/ShellStandIn';

// With "?shell=1" in its address the browser passes for the native phone shell, for trials.
if (new URLSearchParams(location.search).has('shell')) installShellStandIn();
