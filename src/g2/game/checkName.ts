import type { Maybe } from 'g/common/Maybe';
import { filterWord } from 'g2/game/filterWord';

/** Whether players may give something this name. If not, the text is the reason. */
export function checkName(name: Maybe<string>, min: number, max: number): { success: boolean; errorMsg: string } {
  const errorMsg = whatIsWrongWith(name, min, max);
  return { success: !errorMsg, errorMsg };
}

function whatIsWrongWith(name: Maybe<string>, min: number, max: number): string {
  if (name == null) return '名称不能为NULL';
  if (name.length < min || name.length > max) return `名称字符数请限制在${min} - ${max} 之间`;
  if (!/^[A-Za-z0-9\u4E00-\u9FA5]*$/.test(name)) return '名称中包含非法字符.';
  return filterWord(name).hasDirty ? '名称中包含屏蔽字' : '';
}
