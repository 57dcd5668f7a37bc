// The developers' console, fetched where the settings of an installation allow it: commands, monitor, tests.
import { ConsoleProcessor } from 'g2/console/ConsoleProcessor';
import { account } from 'g2/console/commands/account';
import { activities } from 'g2/console/commands/activities';
import { camp, quests } from 'g2/console/commands/camp';
import { client } from 'g2/console/commands/client';
import { device } from 'g2/console/commands/device';
import { explore } from 'g2/console/commands/explore';
import { bag, gear, skills } from 'g2/console/commands/gear';
import { gene, mist } from 'g2/console/commands/mist';
import { network } from 'g2/console/commands/network';
import { payment } from 'g2/console/commands/payment';
import { league, npcs, role, team } from 'g2/console/commands/people';
import { pets } from 'g2/console/commands/pets';
import { system } from 'g2/console/commands/system';
import { G2ViewMgr } from 'g2/ViewMgr';
import { tests } from 'g2/view/test/commands';
import 'g2/console/view/GConsoleDialog';
import 'g2/console/view/GDebugLayer';
import 'g2/console/view/MonitorView';

const areas = [system, payment, device, account, network, client, role, npcs, bag, gear, skills, explore, camp, quests];
G2ViewMgr.inst().init(new ConsoleProcessor(...areas, pets, team, league, activities, tests, mist, gene));
