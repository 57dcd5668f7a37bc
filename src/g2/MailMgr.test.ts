import { until } from 'engine/testing/time';
import { tapOn } from 'engine/testing/touch';
import { expect, it, vi } from 'vitest';
import { editBag, makeItem } from '../../server/areas/bag';
import { sendLetter, sendMail } from '../../server/areas/mail';
import { Common } from './common/Common';
import { G2MailMgr } from './MailMgr';
import { G2RoleMgr } from './RoleMgr';
import { openDialog, openDialogs } from './testing/dialogs';
import { enterGame } from './testing/game';
import { ConfirmDialog } from './view/common/ConfirmDialog';
import { MailDetailDialog } from './view/mail/MailDetailDialog';
import { MailDialog } from './view/mail/MailDialog';

const manager = G2MailMgr.inst();
const mails = () => G2RoleMgr.inst().getMyRoleInfo()!.getRoleMailsInfo();
const list = () => openDialog(MailDialog);
const detail = () => openDialog(MailDetailDialog);
const titles = () => list().m_mailItemViews.map(row => row.m_titleLabel.text);
const newest = () => mails().getMailList().at(-1)!;

it('opens a mail, gives what came with it, and lets it go', async () => {
  const { server, told } = await enterGame();
  manager.showMailDialog();
  server.world.clockOffset = 5;
  sendLetter(server.role, 'tools');
  await until(() => titles().length === 3);
  expect(titles()[0]).toBe('工具箱');

  const [row] = list().m_mailItemViews;
  tapOn(row);
  expect([openDialogs(MailDialog), newest().getIsRead(), detail().ui_delBtn.visible]).toEqual([[], true, false]);
  tapOn(detail().ui_fetchBtn);
  await until(() => detail().ui_delBtn.visible);
  expect([detail().ui_fetchBtn.visible, detail().ui_fetchedImg.visible]).toEqual([false, true]);
  tapOn(detail().ui_delBtn);
  await until(() => told.includes('删除邮件成功'));
  expect([openDialogs(MailDetailDialog), mails().getMailList().length]).toEqual([[], 2]);
});

it('leaves in the mail what the bag has no room for', async () => {
  const { server, told } = await enterGame();
  const { role } = server;
  sendLetter(role, 'tools');
  editBag(role, 0, items => void items.push(...Array.from({ length: 60 - items.length }, () => makeItem(10018, 1))))();
  await until(() => mails().getMailList().length === 3);
  manager.fetchAttach(newest().getID());
  await until(() => told.includes('背包空间不足'));
  manager.batchFetch();
  await until(() => mails().getMailList()[0].getIsAttachFetch());
  expect(newest().hasUnfetchedAttach()).toBe(true);
});

it('marks fetched mails up to one that is missing here, and deletes all that hold nothing', async () => {
  const { server } = await enterGame();
  for (const title of ['a', 'b', 'c'])
    sendMail(server.role, { title, content: '', senderName: '', attach: 'UPDATE_WALLET:1,5' });
  await until(() => mails().getMailList().length === 5);
  const [gift, survey, a, b, c] = mails().copyMailList();
  manager.showMailDialog();
  mails().deleteMail(b.getID());
  manager.batchFetch();
  await until(() => a.getIsAttachFetch());
  expect([gift, survey, a, c].map(mail => mail.getIsRead())).toEqual([true, false, true, false]);

  sendLetter(server.role, 'tools');
  await until(() => titles().includes('工具箱'));
  tapOn(list().ui_batchDelBtn);
  tapOn(openDialog(ConfirmDialog).ui_yesBtn);
  await until(() => titles().length === 1);
  expect(titles()).toEqual(['工具箱']);
});

it.each([
  ['A,x|B,C', 'A,x', 'B', 'C'],
  ['A|,', 'A', '', ''],
  ['A|B', 'A|B'],
  ['A|B,C,D', 'A|B,C,D'],
  ['A|B,C|D', 'A|B,C|D'],
  [null, ''],
])('reads %j', (text, content, openURIName?: string, openURI?: string) => {
  const link = openURI === undefined ? { hasURI: false } : { hasURI: true, openURIName, openURI };
  expect(MailDetailDialog.parseContent(text)).toEqual({ content, ...link });
});

it('hands links to the phone as they are', async () => {
  const { server } = await enterGame();
  const opened = vi.spyOn(Common, 'openURI').mockImplementation(() => {});
  const links = ['https://example.com/?a=1', 'market://details?id=1'];
  for (const link of links) {
    sendMail(server.role, { title: '', content: `1 < 2|去看看,${link}`, senderName: '' });
  }
  await until(() => mails().getMailList().length === 4);
  for (const mail of mails().getMailList().slice(-2)) {
    manager.showMailDetail(mail);
    detail().ui_openURLBtn.event('click');
  }
  expect(opened.mock.calls.flat()).toEqual(links);
  opened.mockRestore();
});
