import type { View } from 'engine';

interface Shown extends View {
  userData: any;
}

/** A view of the thing with this id, drawn anew whenever it gets another one as `userData`. */
export function ofID<Layout extends new (...args: any[]) => Shown>(Layout: Layout) {
  abstract class OfID extends Layout {
    protected m_userData: number | null = null;

    override get userData(): number | null {
      return this.m_userData;
    }
    override set userData(id: number | null) {
      this.m_userData = id;
      this.refreshView();
    }
    abstract refreshView(): void;
  }
  return OfID;
}
