/*
 * Stores relations by their id and keeps a second index from type and role to that id, so that
 * membership can be asked without a search. Installing and deleting change both together, and
 * listing goes through the index back to the relations. Briefs of the roles sit in a separate
 * table that neither of these touches.
 */
import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import type { InfoRoleBrief } from './InfoRoleBrief';
import { InfoRoleRelation } from './InfoRoleRelation';

/** The role's friends and the roles that it has blocked. */
export class InfoRoleRelations {
  readonly relations = new Dictionary<string, InfoRoleRelation>();
  /** Type -> other role -> relation. */
  readonly typeRoleTable = new Dictionary<number, Dictionary<string, string>>();
  /** The latest news of each of them. They come apart from the relation, before or after it. */
  readonly roleTable = new Dictionary<string, InfoRoleBrief>();

  initFromObj(messages: Maybe<readonly Messages['Relation'][]>): void {
    if (!messages) return Log.error('InfoRoleRelations.initFromObj():null _array');
    // Only the relations and their index are rebuilt. The roleTable keeps its briefs, which arrive
    // by installRoleInfo.
    this.relations.clear();
    this.typeRoleTable.clear();
    for (const message of messages) {
      const relation = new InfoRoleRelation();
      relation.initFromObj(message);
      this.installRoleRelation(relation);
    }
  }

  installRoleRelation(relation: InfoRoleRelation): void {
    // An older relation of the same type to the same role stays here under its own id, though the
    // index below now points to the new one. It no longer shows up in lists, and deleteRelation
    // can still find it.
    this.relations.set(relation.id, relation);
    let roles = this.typeRoleTable.get(relation.type);
    if (!roles) this.typeRoleTable.set(relation.type, (roles = new Dictionary()));
    roles.set(relation.roleID, relation.id);
  }
  deleteRelation(id: string): InfoRoleRelation | null {
    const relation = this.relations.get(id);
    if (!relation) {
      Log.error(`InfoRoleRelations.deleteRelation():can't find relation by id:${id}`);
      return null;
    }
    this.relations.remove(id);
    const roles = this.typeRoleTable.get(relation.type);
    if (roles?.get(relation.roleID) === id) roles.remove(relation.roleID); // a newer relation stays
    return relation;
  }
  exist(type: number, roleID: string): boolean {
    // The type is part of the question: a role may be a friend and blocked at once, under two
    // relation ids.
    return this.typeRoleTable.get(type)?.get(roleID) !== undefined;
  }
  listByType(type: number): InfoRoleRelation[] {
    const ids = this.typeRoleTable.get(type)?.values ?? [];
    // An id that has no relation yields an empty array, which flatMap drops, so the result holds
    // no gaps.
    return ids.flatMap(id => this.relations.get(id) ?? []);
  }

  installRoleInfo(role: Maybe<InfoRoleBrief>): void {
    if (role) this.roleTable.set(role.getID(), role);
  }
  getRoleInfo(roleID: string): InfoRoleBrief | null {
    return this.roleTable.get(roleID) ?? null;
  }

  toString(): string {
    const lines = ['--- relations: ---'];
    for (const { id, roleID, type } of this.relations.values) lines.push(`id:${id} roleID:${roleID} type:${type}`);
    lines.push('--- typeRoleTable: ---');
    for (const type of this.typeRoleTable.keys) {
      lines.push(`type:${type}->`);
      // The type comes from the keys of this same table, so the lookup can't miss.
      const roles = this.typeRoleTable.get(type)!;
      for (const roleID of roles.keys) lines.push(`roleID:${roleID} relationID:${roles.get(roleID)}`);
    }
    lines.push('--- roleTable: ---');
    for (const role of this.roleTable.values) lines.push(`${role.getID()} -> ${role.getName()}`);
    return `${lines.join('\n')}\n`;
  }
}
