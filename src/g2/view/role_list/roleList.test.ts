import { call, loader } from 'engine';
import { pass } from 'engine/testing/time';
import { GProtobuf } from 'g/net/GProtobuf';
import type { Pack } from 'g/net/Pack';
import { G2BlackScreenMgr } from 'g2/BlackScreenMgr';
import { G2CacheMgr } from 'g2/CacheMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GameMgr } from 'g2/GameMgr';
import { InfoRoleBrief } from 'g2/info/InfoRoleBrief';
import { G2NetMgr } from 'g2/NetMgr';
import { useShippedTables } from 'g2/testing/tables';
import { G2ViewMgr } from 'g2/ViewMgr';
import { afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { CreateRoleScene } from './CreateRoleScene';
import { RoleListScene } from './RoleListScene';

const views = G2ViewMgr.inst();
const games = G2GameMgr.inst();
let heard: unknown[];
let entered: string[];

beforeAll(() => {
  useShippedTables();
});
beforeEach(() => {
  [heard, entered] = [[], []];
  vi.spyOn(games, 'enter').mockImplementation(id => void entered.push(id));
  vi.spyOn(views, 'tip').mockImplementation(text => void heard.push(text));
  vi.spyOn(views, 'tipError').mockImplementation(code => void heard.push(code));
  vi.spyOn(views, 'showInfoDialog').mockImplementation((_, content) => void heard.push(content));
});
afterEach(() => {
  views.destroyCurScene();
  vi.restoreAllMocks();
});

describe('the list of roles', () => {
  /** Shows roles with these times of their latest login, newest first, as the login leaves them. */
  function show(logins: number[], locked = ''): RoleListScene {
    const roles = logins.map((latestLoginTime, i) => {
      const role = new InfoRoleBrief();
      return Object.assign(role, { id: `${i}`, name: `${i}`, gender: 1, backgroundId: 1, latestLoginTime });
    });
    G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_ROLE_LIST, roles);
    vi.spyOn(games, 'getRoleLockReason').mockImplementation(id => (id === locked ? 1 : 0));
    const scene = new RoleListScene();
    views.showScene(scene);
    return scene;
  }
  const slots = (scene: RoleListScene) => scene.m_listView.children as RoleListScene['m_itemViews'];

  it.each([
    ['who played last first, then the newest', [0, 20, 0, 30], '3,1,0,2'],
    ['as many as there are places', [5, 4, 3, 2, 1], '0,1,2,3'],
    ['free places last', [0], '0,,,'],
    ['nobody', [], ',,,'],
  ])('shows %s', (_, logins, expected) => {
    const scene = show(logins);
    expect(`${slots(scene).map(slot => slot.getUserData()?.id ?? '')}`).toBe(expected);
    const isEmpty = !logins.length;
    expect([scene.m_nextBtn.visible, scene.ui_note.visible]).toEqual([!isEmpty, isEmpty]);
    expect(scene.getSelectedRole()?.id).toBe(expected.split(',')[0] || undefined);
  });

  it('enters with the chosen role, unless it is locked', () => {
    const scene = show([30, 20, 10], '1');
    slots(scene)[1].tabButton.event('click');
    expect(slots(scene).map(slot => [slot.tabButton.getStatus(), slot.ui_roleLock.visible])).toEqual([
      [false, false],
      [true, true],
      [false, false],
      [false, false],
    ]);
    scene.m_nextBtn.event('click');
    expect([entered, heard.length]).toEqual([[], 1]);
    slots(scene)[2].tabButton.event('click');
    scene.m_nextBtn.event('click');
    expect([entered, heard.length]).toEqual([['2'], 1]);
  });

  it('shows a role that comes late; the chosen one stays chosen', () => {
    const scene = show([30, 0]);
    slots(scene)[1].tabButton.event('click');
    const role = Object.assign(new InfoRoleBrief(), { id: 'new', gender: 1, backgroundId: 1 });
    G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_ROLE_LIST)!.unshift(role);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ROLE_LIST_UPDATE);
    expect(`${slots(scene).map(slot => slot.getUserData()?.id ?? '')}`).toBe('0,new,1,');
    expect([scene.getSelectedRole()?.id, slots(scene)[2].tabButton.getStatus()]).toEqual(['1', true]);
  });

  it('leads to a new role and back', () => {
    slots(show([1]))[1].m_createBtn.event('click');
    const creation = views.getCurScene() as CreateRoleScene;
    expect(creation).toBeInstanceOf(CreateRoleScene);
    creation.m_backBtn.event('click');
    expect((views.getCurScene() as RoleListScene).getSelectedRole()?.id).toBe('0');
  });
});

describe('a new role', () => {
  let sent: unknown[][];
  let scene: CreateRoleScene;
  beforeEach(() => {
    sent = [];
    vi.spyOn(games, 'createRoleReq').mockImplementation((name, gender, face, background) => {
      sent.push([name, gender, Object.fromEntries(face.keys.map((part, i) => [part, face.values[i]])), background]);
    });
    scene = new CreateRoleScene();
    views.showScene(scene);
  });

  const defaults = (column: 'MaleDefault' | 'FemaleDefault') =>
    Object.fromEntries(
      G2DataMgr.inst()
        .getDic('NielianType')
        .values.filter(row => row[column])
        .map(row => [row.ID, row[column]]),
    );
  const [HAIR, RED_HAIR] = [2, 2103];
  const folds = () => scene.ui_nielianPanel.children[0].children as any[];
  const pick = (part: number, piece: number) => {
    const fold = folds().find(({ userData }) => userData === part);
    fold.m_grid.m_itemViews.get(piece).event('click');
  };
  const figure = () => scene.ui_figurePH.children[0] as any;
  const create = (name = '阿梨') => {
    scene.m_nameInput.text = name;
    scene.m_continueBtn.event('click');
  };
  const tab = (index: number) => scene.ui_backgroundTabs.children[index].event('click');

  it('has the face that the player sees, and loses the choices with another gender', () => {
    pick(HAIR, RED_HAIR);
    expect(figure().getUserData().getNielian().get(HAIR)).toBe(RED_HAIR);
    create();
    scene.m_genderCheck.selected = true;
    expect(figure().getUserData().getGender()).toBe(Const.GENDER_FEMAIL);
    create();
    scene.m_genderCheck.selected = false;
    create();
    expect(sent).toEqual([
      ['阿梨', Const.GENDER_MALE, { ...defaults('MaleDefault'), [HAIR]: RED_HAIR }, 1],
      ['阿梨', Const.GENDER_FEMAIL, defaults('FemaleDefault'), 1],
      ['阿梨', Const.GENDER_MALE, defaults('MaleDefault'), 1],
    ]);
  });

  it('fetches the chosen face first, then pictures of all pieces, then the pieces', () => {
    const fetched: string[][] = [];
    vi.spyOn(loader, 'load').mockImplementation((files, complete) => {
      fetched.push(files.map(({ url }) => url));
      call(complete, true);
    });
    pass(0); // for men
    fetched.length = 0;
    scene.m_genderCheck.selected = true;
    pass(0);
    const [chosen, ...all] = fetched;
    expect(chosen).toContain('avatar/female_hair_3_hair.png');
    expect(chosen.filter(url => url.includes('brows'))).toHaveLength(1);
    expect(all).toEqual([['res/atlas/nielian/2.atlas'], ['res/atlas/avatar/2.atlas']]);
    const icon = folds()[1].m_grid.m_itemViews.get(2201).children[0];
    expect(icon.skin).toBe('nielian_icon/2201.png');
  });

  it('has one group of pieces open, and the others close up', () => {
    const open = () => folds().filter(fold => fold.m_grid.visible);
    const gaps = () =>
      folds()
        .slice(1)
        .map((fold, i) => fold.y - folds()[i].y - folds()[i].height);
    expect(open().map(fold => fold.userData)).toEqual([HAIR]);
    folds()[3].m_foldCheck.selected = true;
    expect(open()).toEqual([folds()[3]]);
    expect(gaps()).toEqual(
      folds()
        .slice(1)
        .map(() => 20),
    );
    folds()[3].m_foldCheck.selected = false;
    expect(open()).toEqual([]);
  });

  it('keeps its past when the next one is not open yet', () => {
    tab(3);
    tab(4);
    create();
    expect([heard.length, sent[0][3]]).toEqual([1, 4]);
  });

  it.each([
    ['', -20011],
    ['一二三四五六七八九', -20012],
    ['a b', -20013],
  ])('needs a proper name: %j', (name, error) => {
    create(name);
    expect([heard, sent]).toEqual([[error], []]);
  });

  it('has room for more pasts than one row holds', () => {
    const all = G2DataMgr.inst().listVisibleBackgroundID();
    vi.spyOn(G2DataMgr.inst(), 'listVisibleBackgroundID').mockReturnValue([...all, ...all].slice(0, 7));
    scene = new CreateRoleScene();
    views.showScene(scene);
    const { ui_backgroundTabs: tabs, backgroundDesLabel: words, ui_backgroundPanel: panel, ui_nielianPanel } = scene;
    expect(words.y).toBeGreaterThan(tabs.y + 63 + 4 + 63);
    expect([panel.y + panel.height, ui_nielianPanel.y + ui_nielianPanel.height <= panel.y]).toEqual([1198, true]);
  });

  it('enters the game once, whatever scene waited before', () => {
    const answer = (message: object) => {
      vi.spyOn(GProtobuf, 'decode').mockReturnValue(message);
      const pack = { getBody: () => null } as unknown as Pack;
      G2EventMgr.inst().netDataEvent(G2NetMgr.SOCKETID_GATE, G2NetMgr.CREATE_ROLE_RSP, pack);
    };
    scene.m_backBtn.event('click');
    scene = new CreateRoleScene();
    views.showScene(scene);
    vi.spyOn(G2NetMgr, 'detectError').mockReturnValueOnce(true);
    answer({ error: -1 });
    expect([entered, views.getCurScene()]).toEqual([[], scene]);
    vi.spyOn(G2BlackScreenMgr.inst(), 'playBlackScreen').mockImplementation((_story, end) => call(end ?? null));
    answer({ error: 0, id: 'new' });
    answer({ error: 0, id: 'again' });
    expect([entered, views.getCurScene()]).toEqual([['new'], null]);
  });
});
