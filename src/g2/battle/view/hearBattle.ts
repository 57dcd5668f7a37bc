import type { Sprite } from 'engine';
import type { BattleEventDispatcher, BattleEvents } from 'g2/battle/BattleEventDispatcher';

type Listeners = { [Name in keyof BattleEvents]?: (...args: BattleEvents[Name]) => unknown };

/** While a part of the battle screen is on the stage, it hears of the battle that is on show there. */
export function hearBattle(
  view: Sprite,
  player: { getEventDispatcher(): BattleEventDispatcher | null },
  listeners: Listeners,
): void {
  const names = Object.keys(listeners) as (keyof BattleEvents)[];
  let heard: BattleEventDispatcher | null = null;
  view.on('display', view, () => {
    heard = player.getEventDispatcher();
    for (const name of names) heard?.on(name, view, listeners[name] as () => void);
  });
  view.on('undisplay', view, () => {
    for (const name of names) heard?.off(name, view, listeners[name] as () => void);
  });
}
