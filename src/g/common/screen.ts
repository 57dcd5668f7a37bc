import { type ScaleMode, stage } from 'engine';
import { Log } from './Log';

/** Stretches the stage over screens of nearly its shape. Much wider and narrower ones get bars. */
export function autoDecideScaleMode(thresholdRatio: number): ScaleMode {
  const { designWidth, designHeight, screenWidth, screenHeight } = stage;
  const ratio = designWidth / designHeight;
  const perfectW = screenHeight * ratio;
  const superpass = Math.abs(screenWidth - perfectW) / perfectW;
  const seen = {
    designW: designWidth,
    designH: designHeight,
    screenW: screenWidth,
    screenH: screenHeight,
    ratio,
    perfectW,
    superpass,
  };
  for (const [name, value] of Object.entries(seen)) Log.debug(`${name}:${value}`);
  return superpass > thresholdRatio ? 'showall' : 'exactfit';
}
