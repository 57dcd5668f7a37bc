import { until } from 'engine/testing/time';
import { enterGame } from 'g2/testing/game';
import { textColor } from 'ui/textColor';
import { expect, it, vi } from 'vitest';
import { carryOut } from '../../server/programs';
import { G2BagMgr } from './BagMgr';
import { G2EventMgr } from './EventMgr';
import { G2KnowledgeMgr } from './KnowledgeMgr';
import { TEXT } from './lang/LangMgr';
import { G2PetMgr } from './PetMgr';
import { drawKnowledge } from './view/node/role/tabviewknowledge/drawKnowledge';
import { KnowledgeItemView } from './view/node/role/tabviewknowledge/KnowledgeItemView';

const knowledge = () => G2KnowledgeMgr.inst();
const [SURVIVAL, SHOOTING, MEDICINE] = [1, 2, 4];
const MEDICAL_BOOK = 20002;

it('learns and rises in levels as the server says; pets hear of it before anybody else', async () => {
  const { server } = await enterGame();
  const pets = vi.spyOn(G2PetMgr.inst(), 'onKnowledgeLvExpUpdate');
  const heard: unknown[][] = [];
  G2EventMgr.inst().on(G2EventMgr.EVENT_ID_KNOWLEDGE_LV_EXP_UPDATE, null, (...change) => {
    heard.push([...change.slice(0, 6), knowledge().getKnowledgeLv(change[0]), pets.mock.calls.length]);
  });
  expect([knowledge().getMainKnowledgeID(), knowledge().getMainKnowledgeLv()]).toEqual([SURVIVAL, 1]);
  expect([knowledge().hasKnowledge(SHOOTING), knowledge().getKnowledgeLv(SHOOTING)]).toEqual([false, 0]);

  carryOut(server.role, `KNOWLEDGE_INC_EXP:${SURVIVAL},250;KNOWLEDGE_INC_EXP:${SHOOTING},1`);
  await until(() => heard.length === 2);
  expect(heard).toEqual([
    [SURVIVAL, 1, 2, 0, 150, 250, 2, 1],
    [SHOOTING, 1, 1, 0, 1, 1, 1, 2],
  ]);
});

it('keeps a book that the role knows too little for', async () => {
  const { server, told } = await enterGame();
  carryOut(server.role, `BAG_UPDATE:${MEDICAL_BOOK},2`);
  const books = () => G2BagMgr.inst().countItemByConfigID(MEDICAL_BOOK);
  await until(() => books() === 2);
  const book = G2BagMgr.inst().getItemBagInfo()!.itemList().at(-1)!;
  G2BagMgr.inst().useItem(book.getID(), false);
  await until(() => told.includes(TEXT('@D_ERRORCODE_ERROE_21105')));
  expect([books(), knowledge().hasKnowledge(MEDICINE)]).toEqual([2, false]);
  const row = new KnowledgeItemView();
  const demand = () => drawKnowledge(row, MEDICINE) && row.ui_preKnowledge.color;
  expect(demand()).toBe(textColor.missing);

  carryOut(server.role, `KNOWLEDGE_INC_EXP:${SURVIVAL},100`);
  await until(() => knowledge().getKnowledgeLv(SURVIVAL) === 2);
  expect(demand()).toBe(textColor.done);
  G2BagMgr.inst().useItem(book.getID(), false);
  await until(() => knowledge().hasKnowledge(MEDICINE));
  expect(books()).toBe(1);
});
