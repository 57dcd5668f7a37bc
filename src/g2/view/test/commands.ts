import type { Commands } from 'g2/console/command';
import { displayTests } from './displayTests';
import { sceneTests } from './sceneTests';
import { speedTests } from './speedTests';

/** Trials of widgets, of the engine layer and of speeds. What they put on the stage stays there. */
export const tests: Commands = { ...displayTests, ...speedTests, ...sceneTests };
