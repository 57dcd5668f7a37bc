/*
 * Maps typed console lines to requests of the pet manager, each for one pet id. All but the reward
 * report hand the done callback on to the manager; that one takes the reward string in a callback
 * of its own and prints it through output.
 */
import { command, inGame, number, text } from 'g2/console/command';
import { G2PetMgr } from 'g2/PetMgr';

/**
 * Commands given this object answer missing parameters with its text.
 */
const INVALID = { missing: 'invalid params.' };

export const pets = inGame({
  'pet.goout': command(
    '派宠物外出',
    { petID: text, nodeID: number },
    ({ petID, nodeID }, done) => G2PetMgr.inst().rpcGoout(petID, nodeID, done),
    INVALID,
  ),
  'pet.goout_cancel': command('召回外出的宠物', { petID: text }, ({ petID }, done) =>
    G2PetMgr.inst().rpcGooutCancel(petID, done),
  ),
  'pet.goout_report_reward': command(
    '打印宠物外出的收获',
    { petID: text },
    ({ petID }, _done, output) => G2PetMgr.inst().rpcGooutGetReward(petID, (reward: string) => output.print(reward)),
    INVALID,
  ),
  'pet.goout_fetch_reward': command(
    '领取宠物外出的收获',
    { petID: text },
    ({ petID }, done) => G2PetMgr.inst().rpcGooutFetchReward(petID, done),
    INVALID,
  ),
  'pet.set_outlook': command('设置宠物外观', { petID: text, petOutlook: number }, ({ petID, petOutlook }, done) =>
    G2PetMgr.inst().setOutlook(petID, petOutlook, done),
  ),
  'pet.evolve': command('宠物进化', { petID: text }, ({ petID }, done) => G2PetMgr.inst().evoLv(petID, done)),
});
