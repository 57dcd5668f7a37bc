import type { Commands } from 'g2/console/command';
import { displayTests } from './displayTests';
import { sceneTests } from './sceneTests';
import { speedTests } from './speedTests';

/** Trials of widgets, of the engine layer and of speeds. Their views stay on the stage. */
export const tests: Commands = { ...displayTests, ...speedTests, ...sceneTests };
