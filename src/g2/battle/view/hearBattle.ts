import type { Sprite } from 'engine';
import type { BattleEventDispatcher, BattleEvents } from 'g2/battle/BattleEventDispatcher';

type Listeners = { [Name in keyof BattleEvents]?: (...args: BattleEvents[Name]) => unknown };

/** Lets a part of the battle screen hear events of the battle on show, while the part is on the stage. */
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
