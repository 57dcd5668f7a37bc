/*
 * Plays the pet manager against the server's own code, from the first day of a role to a full list
 * of pets. A test enters the game, changes the server's side with role programs or direct writes,
 * asks through the manager, and then compares what the client holds with what the server decided.
 * `answer` waits for a request's callback, while refusals are recognised by the texts that gather
 * in `told`. The tests therefore wait for one reply before they ask the next question, because
 * order decides what the server sees.
 */
import { until } from 'engine/testing/time';
import { enterGame } from 'g2/testing/game';
import { answer, enterHome } from 'g2/testing/home';
import { expect, it, vi } from 'vitest';
import 'g2/view/skill/NewSkillDialog';
import { makeItem } from '../../server/areas/bag';
import { pets as area } from '../../server/areas/pets';
import { furnitureOf } from '../../server/camp/camps';
import { petsOf } from '../../server/pets/pets';
import { carryOut } from '../../server/programs';
import { G2BagMgr } from './BagMgr';
import { G2DataMgr } from './DataMgr';
import { Const } from './define/Const';
import { G2EventMgr } from './EventMgr';
import { G2FurnMgr } from './FurnMgr';
import type { InfoPet } from './info/InfoPet';
import { InfoRolePets } from './info/InfoRolePets';
import { G2KnowledgeMgr } from './KnowledgeMgr';
import { G2PetMgr } from './PetMgr';
import { G2PropertyMgr } from './PropertyMgr';
import { G2RoleMgr } from './RoleMgr';

const mgr = () => G2PetMgr.inst();
/**
 * The first three are kinds of items, the last two kinds of pets. Requests don't take item kinds
 * but the ID of a stack in the bag, which `stackOf` finds.
 */
const [MEAL, SNACK, CANS, DOG, BOAR] = [40303, 40302, 30001, 1, 10];
const STATION = 101;

/** As the page shows it. */
function healthOf(pet: InfoPet): string {
  const role = G2RoleMgr.inst().getMyRoleInfo()!;
  // The maximum depends on the owner's properties and main knowledge level as well as on the pet,
  // so it is computed afresh at each call.
  const best = pet.getProperty(
    Const.PROPERTY_MAX_HP,
    role.getPropertyDic(),
    G2KnowledgeMgr.inst().getMainKnowledgeLv(),
  );
  return `${pet.hp}/${best}`;
}
const stackOf = (kind: number) => G2BagMgr.inst().queryItemByConfigID(kind)[0];

it('keeps the dog of the first day, healthy whatever it becomes, and counts as the servers do', async () => {
  const { server } = await enterGame();
  const dog = mgr().getActivePet()!;
  // The two halves melt into one member only if they are equal: "80/80" leaves one, "79/80" two.
  const isHealthy = () => new Set(healthOf(dog).split('/')).size === 1;
  expect([dog.getName(), dog.configID, isHealthy()]).toEqual(['阿黄', DOG, true]);
  const first = dog.hp;
  expect(first).toBeLessThan(G2PropertyMgr.inst().getProperty(Const.PROPERTY_MAX_HP) / 2);

  carryOut(server.role, `BAG_UPDATE:${MEAL},5,${CANS},3`);
  carryOut(server.role, 'KNOWLEDGE_INC_EXP:1,100000'); // else its owner holds it back
  // The stack's ID is needed for the request, so the client's bag must have heard of the meals
  // first.
  await until(() => stackOf(MEAL));
  await answer(done => mgr().useExpItem(dog.id, stackOf(MEAL).getID(), 5, done));
  expect([dog.lv, isHealthy()]).toEqual([11, true]);
  expect(dog.hp).toBeGreaterThan(first);

  carryOut(server.role, 'BAG_UPDATE:40006,6,40005,2,40002,20');
  await answer(done => mgr().evoLv(dog.id, done));
  expect([dog.evoLV, isHealthy(), mgr().petOutlookIsUnlock(12), mgr().petOutlookIsUnlock(13)]).toEqual([
    1,
    true,
    true,
    false,
  ]);
  await answer(done => mgr().setOutlook(dog.id, 12, done));
  // A second picture is built from the server's record alone. It would differ if the client had
  // changed a level, look or name that the server didn't keep.
  const again = new InfoRolePets();
  again.initFromObj(structuredClone(area.roleInfo!(server.role).pets) as never);
  expect(again.getActivePet()).toMatchObject({ name: '阿黄', lv: 11, evoLV: 1, petOutlook: 12, hp: dog.hp });
});

it('feeds, names, teaches and locks a pet; the servers have the last word', async () => {
  const { server, told } = await enterGame();
  const dog = mgr().getActivePet()!;
  const refused = async (ask: () => void) => {
    // Counted before asking, so that a refusal that comes at once isn't missed.
    const count = told.length;
    ask();
    await until(() => told.length > count);
    return told.at(-1);
  };
  // Written on the server only. The client gets the result with the push after feeding: 40 and two
  // cans make 70, so a can is worth 15.
  petsOf(server.role).pets[0].food = 40;
  await answer(done => mgr().feed(dog.id, stackOf(CANS).getID(), 2, done));
  expect(dog.food).toBe(70);

  // Shared by both bad names; it must stay uncalled, since a refused name never completes.
  const named = vi.fn();
  mgr().changeName(dog.id, '<b>黄</b>', named);
  mgr().changeName(dog.id, '九个字的名字太长了', named);
  await answer(done => mgr().changeName(dog.id, '旺财', done));
  expect([dog.getName(), named.mock.calls, told.slice(-2)]).toEqual([
    '旺财',
    [],
    ['宠物名字中包含非法字符', '宠物名字太长了'],
  ]);

  // Waiting for the refusal makes sure that the server has judged this request before the skill is
  // taught.
  await refused(() => mgr().equipSkill(dog.id, 1, 151)); // its owner hasn't learnt it
  carryOut(server.role, 'SKILL_INC_EXP:151,1');
  await answer(done => mgr().equipSkill(dog.id, 1, 151, done));
  // The same skill goes into a second slot and thereby leaves the first, which reads 0 again.
  await answer(done => mgr().equipSkill(dog.id, 2, 151, done));
  expect([1, 2].map(slot => dog.getEquipedSkill(slot))).toEqual([0, 151]);

  await answer(done => mgr().petSetLock(dog.id, true, done));
  expect(await refused(() => mgr().release(dog.id, null))).toBe('宠物已锁定，无法放生');
  expect(mgr().countMyPets()).toBe(1);
});

it('gives back for a pet that is set free what it has said it would', async () => {
  const { server } = await enterGame();
  carryOut(server.role, `CREATE_PET:${BOAR},12,3`);
  await until(() => mgr().countMyPets() === 2);
  // The dog is active and so leads the list; the boar is second.
  const boar = mgr().listMyPets()![1];
  const back = mgr().caculateReleaseProgram(boar)!.getCommandByMergeKey('BAG_UPDATE') as never as {
    getItems(): { keys: number[]; values: number[] };
  };
  const { keys, values } = back.getItems();
  // Only the difference counts, as the bag may hold some of these goods already.
  const before = keys.map(kind => G2BagMgr.inst().countItemByConfigID(kind));
  const removed = vi.fn();
  G2EventMgr.inst().on(G2EventMgr.EVENT_ID_ROLE_PET_REMOVE, null, removed);
  // Made active first, so that the release must also empty the active place; the dog doesn't move
  // back into it.
  await answer(done => mgr().active(boar.id, done));
  await answer(done => mgr().release(boar.id, '', done));
  expect(keys.map((kind, i) => G2BagMgr.inst().countItemByConfigID(kind) - before[i])).toEqual(values);
  // Without this, a program that returns nothing at all would pass the comparison above.
  expect(values.some(count => count > 0)).toBe(true);
  expect([removed.mock.calls[0][0].array(), mgr().getActivePet(), mgr().countMyPets()]).toEqual([[boar.id], null, 1]);
});

it('sends a pet out once, and draws what it brings once', async () => {
  const { server, told } = await enterGame();
  const [{ world }, dog] = [server, mgr().getActivePet()!];
  mgr().rpcGoout(dog.id, STATION);
  await until(() => told.length); // it fights beside its owner
  await answer(done => mgr().active('', done));
  await answer(done => mgr().rpcGoout(dog.id, STATION, done));
  const { startTime } = mgr().getRolePetsInfo()!.gooutRecords.get(dog.id)!;
  expect([dog.food, world.nowSec() - startTime < 5]).toEqual([90, true]);
  // Too early: the pet is still on its way, and the second message is the refusal.
  mgr().rpcGooutGetReward(dog.id);
  await until(() => told.length === 2);

  // Moves the server's clock on by a whole expedition instead of waiting for it.
  world.clockOffset += G2DataMgr.inst().lookupGame('PetGooutTime')!;
  const [reward] = await answer(done => mgr().rpcGooutGetReward(dog.id, done));
  const [same] = await answer(done => mgr().rpcGooutGetReward(dog.id, done));
  const snacks = G2BagMgr.inst().countItemByConfigID(SNACK);
  await answer(done => mgr().rpcGooutFetchReward(dog.id, done));
  expect([same, mgr().getPetGooutStatus(dog.id)]).toEqual([reward, false]);
  expect(G2BagMgr.inst().countItemByConfigID(SNACK)).toBeGreaterThan(snacks);
  mgr().rpcGooutFetchReward(dog.id);
  // The length is checked too, because the last message could equal the first before the new
  // refusal has come.
  await until(() => told.length > 2 && told.at(-1) === told[0]);
});

it('evolves a pet out of the own boxes where the bag has too little', async () => {
  const { server, told, furnish } = await enterHome();
  // Raising the server's record is enough, since `evoLv` sends only the pet's ID.
  petsOf(server.role).pets[0].lv = 10;
  const dog = mgr().getActivePet()!;
  mgr().evoLv(dog.id);
  await until(() => told.length);
  const box = furnitureOf(server.role, (await furnish(20)).getID());
  box.items.push(makeItem(40006, 7), makeItem(40005, 2));
  await answer(done => mgr().evoLv(dog.id, done));
  // Of seven pieces six are used and one stays; the stack of two is used up and leaves the box.
  expect([dog.evoLV, box.items.map(({ count }) => count)]).toEqual([1, [1]]);
});

it('has ten places: an eleventh pet stays in the nest until one is free', async () => {
  const { server, told, furnish } = await enterHome();
  const nest = (await furnish(140)).getID();
  // Held here because the manager no longer finds the dog once it lies in the nest, while its ID
  // is still needed.
  const dog = mgr().getActivePet()!;
  await answer(done => G2FurnMgr.inst().putPet(nest, [dog.id], done));
  const [, { pets }] = await answer(done => G2FurnMgr.inst().furnInfo(nest, done));
  expect([pets.keys, mgr().getActivePet(), mgr().countMyPets()]).toEqual([[dog.id], null, 0]);

  for (let i = 0; i < 10; i++) carryOut(server.role, `CREATE_PET:${BOAR},1,1`);
  expect(() => carryOut(server.role, `CREATE_PET:${BOAR},1,1`)).toThrow();
  G2FurnMgr.inst().takePet(nest, dog.id);
  await until(() => told.at(-1) === '宠物栏已满');
  // Any boar will do; it only has to free one place.
  await answer(done => mgr().release(mgr().listMyPets()![0].id, null, done));
  await answer(done => G2FurnMgr.inst().takePet(nest, dog.id, done));
  expect([mgr().countMyPets(), mgr().getPetByID(dog.id)?.getName()]).toEqual([10, '阿黄']);
});
