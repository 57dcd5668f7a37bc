// A small page on which a person makes the servers misbehave.
import { COMMANDS } from 'g2/define/commands';
import { codesOf } from './areas/account';
import { type ActivityName, listActivities, switchActivity } from './areas/activities';
import { challengeByStranger } from './areas/duels';
import { askByStranger } from './areas/friends';
import { GIFT_CODES } from './areas/giftCodes';
import { takeTheChair } from './areas/leagues';
import { LETTER_NAMES, type LetterName, sendLetter } from './areas/mail';
import { buyFromPlayers } from './areas/market';
import { reachNextEnding } from './areas/maze';
import { PAYMENT_MODES, type PaymentMode, paymentMode, setPaymentMode } from './areas/recharge';
import { MEMBER_DEEDS, type MemberDeed, playMember } from './areas/teamLife';
import { type Deed, NEIGHBOUR_DEEDS, playNeighbour } from './camp/neighbours';
import type { CommandName } from './gateway';
import { type Answer, type Host, readBody } from './http';
import type { Trial } from './trials';
import type { World } from './world';

const TRIALS: Record<string, (value: number) => Trial> = {
  silent: () => ({ silent: true }),
  error: value => ({ error: value }),
  drop: () => ({ drop: true }),
  delay: value => ({ delay: value }),
  late: value => ({ late: value }),
  first: () => ({ first: true }),
  once: value => ({ once: value || -1 }),
  bare: () => ({ bare: true }),
  cut: value => ({ cut: value }),
};

const SWITCHES = {
  leadsNewRoles: 'new roles are led by the hand',
  needsRealNames: 'who enters a game has to give a real name (the client learns of it as it starts)',
  limitsPlayTime: 'who has given none may play for an hour a day (from the next entry on)',
  isRepairing: 'a game server is in maintenance',
};

type Form = URLSearchParams;

/** Serves the page at "/" and leaves every other address to `next`. */
export function controlPage(world: World, accountHosts: Host[], next: Answer): Answer {
  const actions: Record<string, (form: Form) => void | Promise<void>> = {
    set: form =>
      world.trials.set(form.get('request') || '*', TRIALS[form.get('kind') ?? 'silent'](Number(form.get('value')))),
    clear: form => world.trials.clear(form.get('request') || undefined),
    clock: form => {
      world.clockOffset = Number(form.get('seconds'));
    },
    switch: form => {
      const name = form.get('name') as keyof typeof SWITCHES;
      if (Object.hasOwn(SWITCHES, name)) world[name] = !world[name];
    },
    host: async form => {
      const host = accountHosts[Number(form.get('index'))];
      await (host.isUp ? host.stop() : host.start());
    },
    push: form => {
      const message = JSON.parse(form.get('message') || '{}');
      for (const session of world.sessions) session.push(form.get('command') as CommandName, message);
    },
    neighbour: form => {
      for (const { role } of world.players) playNeighbour(role, form.get('deed') as Deed);
    },
    member: form => {
      for (const { role } of world.players) playMember(role, form.get('deed') as MemberDeed);
    },
    activity: form => switchActivity(world, form.get('name') as ActivityName),
    payment: form => setPaymentMode(world, form.get('mode') as PaymentMode),
    mail: form => {
      for (const { role } of world.players) sendLetter(role, form.get('letter') as LetterName);
    },
    market: () => buyFromPlayers(world),
    maze: () => {
      for (const { role } of world.players) reachNextEnding(role);
    },
    duel: () => {
      for (const { role } of world.players) challengeByStranger(role);
    },
    friend: () => {
      for (const { role } of world.players) askByStranger(role);
    },
    league: () => {
      for (const { role } of world.players) takeTheChair(role);
    },
    disconnect: () => {
      for (const session of world.sessions) session.hangUp();
    },
  };

  return async (request, response) => {
    if (request.url !== '/') return next(request, response);
    if (request.method === 'POST') {
      const form = new URLSearchParams(await readBody(request));
      await actions[form.get('do') ?? '']?.(form);
      return void response.writeHead(303, { location: '/' }).end();
    }
    response.setHeader('content-type', 'text/html;charset=utf-8');
    response.end(page(world, accountHosts));
  };
}

function page(world: World, accountHosts: Host[]): string {
  const trials = world.trials.list().map(([request, trial]) => {
    const button = `<button name=request value="${escape(request)}">clear</button>`;
    return form('clear', `<code>${escape(request)}</code> ${escape(JSON.stringify(trial))} ${button}`);
  });
  const hosts = accountHosts.map((host, index) =>
    form(
      'host',
      `account host ${index + 1} <button name=index value=${index}>${host.isUp ? 'stop' : 'start'}</button>`,
    ),
  );
  const codes = [...codesOf(world)].map(([mobile, { code }]) => `<p>${escape(mobile)}: <b>${code}</b></p>`);
  const switches = Object.entries(SWITCHES).map(([name, rule]) => {
    const isOn = world[name as keyof typeof SWITCHES];
    return form('switch', `<button name=name value=${name}>${isOn ? 'on' : 'off'}</button> ${rule}`);
  });
  const kinds = Object.keys(TRIALS).map(kind => `<option>${kind}</option>`);
  const modes = Object.keys(PAYMENT_MODES).map(
    mode => `<button name=mode value="${mode}"${mode === paymentMode(world) ? ' disabled' : ''}>${mode}</button>`,
  );
  const giftCodes = Object.entries(GIFT_CODES).map(
    ([code, { schemeName, isClosed }]) => `<p><b>${code}</b> ${schemeName}${isClosed ? ' (closed)' : ''}</p>`,
  );
  const commands = Object.keys(COMMANDS).map(name => `<option value="${name}">`);
  return `<!doctype html><meta charset=utf-8><title>Stand-in servers</title>
<style>body{font:16px system-ui;max-width:50em;margin:2em auto;padding:0 1em}form,p{margin:.6em 0}h2{font-size:1.1em;margin-top:1.6em}</style>
<h1>Stand-in servers</h1>
<h2>Make requests fail</h2>
${form('set', `<input name=request list=commands placeholder="* (all), account/login, NET_RPC_LOGIN" size=36> <select name=kind>${kinds.join('')}</select> <input name=value size=8 placeholder="number"> <button>set</button>`)}
<p><small>error: its code, as -90001; delay: milliseconds; cut: bytes of the message that still arrive</small></p>
<p><small>late: milliseconds between what a request causes and its answer, so that pushes come before it; first: they come after it; once: the code that refuses what comes twice within a second; bare: a success isn't called one</small></p>
${trials.join('')}
<h2>Connections</h2>
${hosts.join('')}
${form('disconnect', `${world.sessions.size} at the game server <button>disconnect</button>`)}
<h2>Clock</h2>
${form('clock', `<input name=seconds value="${world.clockOffset}" size=10> seconds ahead <button>set</button>`)}
<h2>Rules</h2>
${switches.join('')}
<h2>Push to everybody</h2>
${form('push', '<input name=command list=commands size=36> <input name=message placeholder="{}" size=24> <button>push</button>')}
<h2>In the room where a player is, a neighbour should</h2>
${form('neighbour', NEIGHBOUR_DEEDS.map(deed => `<button name=deed value="${deed}">${deed}</button>`).join(' '))}
<h2>In the team of a player, a member should</h2>
${form('member', MEMBER_DEEDS.map(deed => `<button name=deed value="${deed}">${deed}</button>`).join(' '))}
<h2>Activities</h2>
${listActivities(world)
  .map(({ name, isOpen }) =>
    form('activity', `<button name=name value="${name}">${isOpen ? 'on' : 'off'}</button> ${name}`),
  )
  .join('')}
${form('maze', "<button>next ending</button> of the festival's maze")}
<h2>Payment</h2>
${form('payment', modes.join(' '))}
<h2>Gift codes</h2>
${giftCodes.join('')}
<h2>Mail to everybody</h2>
${form('mail', LETTER_NAMES.map(letter => `<button name=letter value="${letter}">${letter}</button>`).join(' '))}
<h2>Market</h2>
${form('market', '<button>buy</button> all that players offer, whatever it costs')}
<h2>Friends</h2>
${form('friend', '<button>ask everybody</button> as somebody whom they have nothing to do with yet')}
<h2>Friendly fights</h2>
${form('duel', '<button>challenge everybody</button> who is outside and has nothing better to do')}
<h2>Leagues</h2>
${form('league', '<button>hand over</button> to the players who are in one')}
<h2>Verification codes</h2>
${codes.join('') || '<p>none asked for</p>'}
<datalist id=commands>${commands.join('')}</datalist>`;
}

const form = (action: string, content: string) =>
  `<form method=post><input type=hidden name=do value=${action}>${content}</form>`;

const escape = (text: string) => text.replace(/[&<>"]/g, char => `&#${char.charCodeAt(0)};`);
