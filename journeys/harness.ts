// A player's way through the running client:
// `journey('buys bread', async player => { await player.enterGame(); await player.tap('商店'); ... })`.
import { mkdirSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { type Browser, type CDPSession, chromium, type Locator, type Page } from 'playwright-core';
import { afterAll, beforeAll, expect, inject, test } from 'vitest';
import { type Servers, startServers } from '../server';
import type { Role } from '../server/role';

/** Two pixels a point: the client has to scale its stage, and pictures still show it pixel for pixel. */
const PHONE = { viewport: { width: 375, height: 667 }, deviceScaleFactor: 2, hasTouch: true, locale: 'zh-CN' };

/** A control by its name in the layout, where no text tells it: `player.tap(control('ui_closeBtn'))`. */
export const control = (name: string) => ({ name });
type Target = string | { name: string };

const PICTURES = fileURLToPath(new URL('./.cache/', import.meta.url));
/** Milliseconds, long enough for a machine that is busy with other work. */
const PATIENCE = 60_000;
/** People look before they tap the same place again: for this many milliseconds, within this many pixels. */
const [LOOK, SAME_PLACE] = [350, 30];

let browser: Browser;
beforeAll(async () => {
  browser = await chromium.connect(inject('browser'));
});
afterAll(() => browser.close());

/**
 * Each journey has its own servers and its own browser profile, so several may run side by side. Any error in the log
 * fails it.
 */
export function journey(name: string, walk: (player: Player) => Promise<void>): void {
  test(name, async () => {
    const errors: string[] = [];
    // The client reports errors by itself, even those that it catches.
    const servers = await startServers({ tell: line => line.startsWith('client error') && errors.push(line) });
    Object.assign(servers.world, { leadsNewRoles: false, lobbySeconds: PATIENCE / 1000 });
    const context = await browser.newContext(PHONE);
    await context.route('**/settings.json', route => route.fulfill({ json: servers.settings }));
    const page = await context.newPage();
    page.setDefaultTimeout(PATIENCE);
    page.on('pageerror', error => errors.push(error.stack ?? error.message));
    page.on('console', message => {
      if (/^\[(error|fatal)\]/.test(message.text())) errors.push(message.text());
    });
    // Libraries may catch errors of missing permissions, so the page reports them here.
    await page.addInitScript(() =>
      addEventListener('securitypolicyviolation', ({ violatedDirective, blockedURI, sourceFile }) => {
        throw new Error(`${violatedDirective} forbids ${blockedURI} in ${sourceFile}`);
      }),
    );
    try {
      await page.goto(inject('address'));
      const player = new Player(page, await context.newCDPSession(page), servers);
      await walk(player).catch(async error => {
        error.message += `\n${errors.join('\n')}\nscreenshot: ${await player.picture(`failed ${name}`)}`;
        throw error;
      });
      expect(errors.filter(error => !player.expectedErrors?.test(error))).toEqual([]);
    } finally {
      await context.close();
      await servers.stop();
    }
  });
}

export class Player {
  /** Errors that the journey itself causes. */
  expectedErrors: RegExp | null = null;
  private lastTouch = [0, 0];

  constructor(
    readonly page: Page,
    private readonly device: CDPSession,
    /** The servers that this player talks to, with their switches. */
    readonly servers: Servers,
  ) {}

  /** The role on the servers. */
  get role(): Role {
    return this.servers.world.players[0].role;
  }

  /** From the first start into the game. The servers give accounts that they don't know a role. */
  async enterGame(): Promise<void> {
    await this.tap('同 意');
    await this.login();
    await this.startGame();
  }

  /**
   * The same in the played phone shell, "1" or "ios", where players can pay, with a real name given.
   * `player.page.on('dialog', ...)` answers the shell's questions.
   */
  async enterShell(shell: string): Promise<void> {
    this.servers.world.needsRealNames = true;
    await this.page.goto(`${inject('address')}?shell=${shell}`);
    await this.tap('同 意');
    await this.login();
    await this.tap(control('m_btnCloseAnno'));
    await this.tap('开始游戏');
    await this.type(control('ui_realName'), '林远');
    await this.type(control('ui_identity'), '11010519491231002X');
    await this.tap('提 交');
    await this.tap('继续');
    await this.see('饱食');
  }

  /** From the account scene to the list of game servers. */
  async login(): Promise<void> {
    await this.tap('登 录');
    await this.type(control('m_mobileInput'), '13800000000');
    await this.type(control('m_passwordInput'), 'secret123');
    await this.tap(control('m_loginBtn'));
  }

  /** From the list of game servers into the game. */
  async startGame(): Promise<void> {
    await this.tap(control('m_btnCloseAnno'));
    await this.tap('开始游戏');
    await this.tap('继续');
    await this.see('饱食');
  }

  /** Travels to a place on the map of the region, and waits until the role is there. */
  async travel(place: string): Promise<void> {
    await this.tap(control('m_nameLabel'));
    await this.tap(place);
    await this.tap('前往');
    await this.miss(control('ui_worldBtn'));
    await this.see(place);
  }

  /** Waits until a control or a text is visible; a text may be a part of a longer one. */
  async see(target: Target): Promise<void> {
    await this.find(target).waitFor();
  }

  /** Waits until a control or a text is no longer visible. */
  async miss(target: Target): Promise<void> {
    await expect.poll(() => this.find(target).count()).toBe(0);
  }

  /** Taps the middle of a control or of a whole text, the topmost one if there are several. */
  async tap(target: Target): Promise<void> {
    let [x, y] = await this.middle(target);
    if (Math.hypot(x - this.lastTouch[0], y - this.lastTouch[1]) < SAME_PLACE) {
      await this.page.waitForTimeout(LOOK);
      [x, y] = await this.middle(target);
    }
    await this.touch('touchStart', x, y);
    await this.touch('touchEnd');
  }

  /** Presses the middle of something for as long as a long press takes. */
  async hold(target: Target): Promise<void> {
    const [x, y] = await this.middle(target);
    await this.touch('touchStart', x, y);
    await this.page.waitForTimeout(700);
    await this.touch('touchEnd');
  }

  /**
   * Taps something again and again, even while it moves, until something else is visible. The tapped thing may
   * disappear by then.
   */
  async tapUntil(goal: Target, target: Target): Promise<void> {
    let [place, end] = ['', 0];
    for (;;) {
      // Found before the goal is looked for, so that nothing newer is tapped.
      const at = await this.find(target, true)
        .boundingBox({ timeout: 100 })
        .catch(() => null);
      if (await this.find(goal).count()) return;
      if (JSON.stringify(at) !== place) [place, end] = [JSON.stringify(at), Date.now() + PATIENCE]; // it leads on
      if (Date.now() > end) throw new Error(`tapped in vain for ${JSON.stringify(goal)}`);
      if (at) await this.touch('touchStart', at.x + at.width / 2, at.y + at.height / 2);
      if (at) await this.touch('touchEnd');
      await this.page.waitForTimeout(LOOK); // something may come of it
    }
  }

  /** Drags something by this many pixels of the screen; `held` milliseconds pass before the finger moves. */
  async drag(target: Target, dx: number, dy: number, held = 0): Promise<void> {
    const [x, y] = await this.middle(target);
    const steps = 10;
    await this.touch('touchStart', x, y);
    if (held) await this.page.waitForTimeout(held);
    for (let step = 1; step <= steps; step++) {
      await this.touch('touchMove', x + (dx * step) / steps, y + (dy * step) / steps);
    }
    await this.touch('touchEnd');
  }

  /** Taps a text field and replaces what it holds. */
  async type(target: Target, text: string): Promise<void> {
    await this.tap(target);
    await this.page.keyboard.press('ControlOrMeta+a');
    await this.page.keyboard.press('Delete');
    await this.page.keyboard.insertText(text);
  }

  /** From now on the line only carries this many kilobytes a second. */
  async slowLine(kilobytes: number): Promise<void> {
    const throughput = kilobytes * 1024;
    const speed = { downloadThroughput: throughput, uploadThroughput: throughput, latency: 100, offline: false };
    await this.device.send('Network.emulateNetworkConditions', speed);
  }

  /** Keeps a picture of the screen and returns its path. */
  async picture(name: string): Promise<string> {
    mkdirSync(PICTURES, { recursive: true });
    const path = `${PICTURES}${name.replaceAll(/[^\p{L}\d]+/gu, '-')}.png`;
    await this.page.screenshot({ path });
    return path;
  }

  /** The place of something once it has stopped moving. */
  async middle(target: Target): Promise<[number, number]> {
    const found = this.find(target, true);
    await found.waitFor();
    let last = '';
    for (;;) {
      const box = await found.boundingBox();
      const now = JSON.stringify(box);
      if (box && now === last) return [box.x + box.width / 2, box.y + box.height / 2];
      last = now;
      await this.frame();
    }
  }

  private find(target: Target, whole = false): Locator {
    const found =
      typeof target === 'string'
        ? this.page.getByText(pattern(target, whole))
        : this.page.locator(`[data-name="${target.name}"]`);
    return found.filter({ visible: true }).last();
  }

  private async frame(): Promise<void> {
    await this.page.evaluate(() => new Promise(requestAnimationFrame));
  }

  private async touch(type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number, y?: number): Promise<void> {
    const touchPoints = x === undefined || y === undefined ? [] : [{ x, y }];
    if (type === 'touchStart') this.lastTouch = [x!, y!];
    await this.device.send('Input.dispatchTouchEvent', { type, touchPoints });
  }
}

/** Lines break anywhere in Chinese, so blanks count for nothing. */
function pattern(text: string, whole: boolean): RegExp {
  const signs = [...text.replaceAll(/\s/g, '')].map(sign => sign.replace(/[$()*+.?[\\\]^{|}]/, '\\$&'));
  return new RegExp(whole ? `^\\s*${signs.join('\\s*')}\\s*$` : signs.join('\\s*'));
}
