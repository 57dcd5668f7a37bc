import { Dictionary } from 'engine';
import { Addr } from 'g2/common/Addr';
import { G2RoleMgr } from 'g2/RoleMgr';

/** Changes fields of the role's address all at once: listeners of one change find all of them. Other fields stay. */
export function moveRole(...fields: [field: string, value: unknown][]): void {
  const values = new Dictionary<string, unknown>();
  for (const [field, value] of fields) values.set(field, value);
  G2RoleMgr.inst().updateRoleAddr(values);
}
/** Moves the role to the server's address in one step, even from half-way to another place. */
export function moveRoleTo(addr: string): void {
  G2RoleMgr.inst().getMyRoleInfo()?.setMovingStatus(false);
  G2RoleMgr.inst().updateRoleAddr(Addr.valueOfString(addr)?.getTable() ?? null);
}
