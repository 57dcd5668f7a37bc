import type { Area } from '../area';
import { activities } from './activities';
import { affairs } from './affairs';
import { autoPlay } from './autoPlay';
import { bag } from './bag';
import { battle } from './battle';
import { body } from './body';
import { bonuses } from './bonuses';
import { buffs } from './buffs';
import { camps } from './camps';
import { chat } from './chat';
import { death } from './death';
import { dress } from './dress';
import { duels } from './duels';
import { equips } from './equips';
import { explore } from './explore';
import { friends } from './friends';
import { furniture } from './furniture';
import { genes } from './genes';
import { giftCodes } from './giftCodes';
import { guide } from './guide';
import { items } from './items';
import { knowledge } from './knowledge';
import { leagueCamps } from './leagueCamps';
import { leagueGoods } from './leagueGoods';
import { leagues } from './leagues';
import { leagueTrial } from './leagueTrial';
import { mail } from './mail';
import { making } from './making';
import { mall } from './mall';
import { market } from './market';
import { maze } from './maze';
import { mist } from './mist';
import { monsterTide } from './monsterTide';
import { monthCard } from './monthCard';
import { names } from './names';
import { node } from './node';
import { npcs } from './npcs';
import { people } from './people';
import { pets } from './pets';
import { planting } from './planting';
import { playTime } from './playTime';
import { prayers } from './prayers';
import { quests } from './quests';
import { rankings } from './rankings';
import { recharge } from './recharge';
import { rooms } from './rooms';
import { secondPasswords } from './secondPasswords';
import { session } from './session';
import { skills } from './skills';
import { skins } from './skins';
import { stays } from './stays';
import { storage } from './storage';
import { talents } from './talents';
import { teamLife } from './teamLife';
import { teams } from './teams';
import { territory } from './territory';
import { timeWeather } from './timeWeather';
import { trade } from './trade';
import { vehicles } from './vehicles';
import { wallet } from './wallet';

/** Every area of the game server. A new one adds its line. */
export const AREAS: Area[] = [
  session,
  names,
  node,
  explore,
  autoPlay,
  affairs,
  timeWeather,
  body,
  buffs,
  knowledge,
  skills,
  wallet,
  bag,
  equips,
  items,
  dress,
  pets,
  vehicles,
  talents,
  genes,
  bonuses,
  npcs,
  trade,
  quests,
  guide,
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
  skins,
  leagues,
  leagueGoods,
  leagueCamps,
  leagueTrial,
  friends,
  teams,
  teamLife,
  territory,
  mail,
  market,
  duels,
  rankings,
  mist,
  people,
  secondPasswords,
  playTime,
  activities,
  monthCard,
  recharge,
  mall,
  giftCodes,
  prayers,
  maze,
];
