import type { Area } from '../area';
import { affairs } from './affairs';
import { bag } from './bag';
import { battle } from './battle';
import { body } from './body';
import { buffs } from './buffs';
import { camps } from './camps';
import { chat } from './chat';
import { death } from './death';
import { explore } from './explore';
import { furniture } from './furniture';
import { knowledge } from './knowledge';
import { making } from './making';
import { monsterTide } from './monsterTide';
import { names } from './names';
import { node } from './node';
import { npcs } from './npcs';
import { planting } from './planting';
import { quests } from './quests';
import { rooms } from './rooms';
import { session } from './session';
import { skills } from './skills';
import { stays } from './stays';
import { storage } from './storage';
import { timeWeather } from './timeWeather';
import { wallet } from './wallet';

/** Every area of the game server. A new one adds its line. */
export const AREAS: Area[] = [
  session,
  names,
  node,
  explore,
  affairs,
  timeWeather,
  body,
  buffs,
  knowledge,
  skills,
  wallet,
  bag,
  npcs,
  quests,
  chat,
  monsterTide,
  battle,
  death,
  camps,
  rooms,
  furniture,
  storage,
  stays,
  making,
  planting,
];
