import type { Motion } from 'engine';

/** The drift of weather over a place, by its picture. Rain and snow go down by their own height; others stand still. */
export const weatherDrift: Record<string, Motion> = {
  'ui/weather/rain.png': { x: -160, y: 728, ms: 900 },
  'ui/weather/storm.png': { x: -220, y: 728, ms: 620 },
  'ui/weather/snow.png': { x: -90, y: 728, ms: 15_000 },
  'ui/weather/fog.png': { x: 750, ms: 70_000 },
};
