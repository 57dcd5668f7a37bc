export class Stack<T = any> {
  /** Returned in place of null; nobody adds to it. */
  static readonly EMPTY_STACK = new Stack<any>();

  private readonly m_list: T[] = [];

  put(value: T): void {
    this.m_list.push(value);
  }
  pop(): T | null {
    return this.m_list.pop() ?? null;
  }
  peek(): T | null {
    return this.m_list[this.m_list.length - 1] ?? null;
  }
  size(): number {
    return this.m_list.length;
  }
  isEmpty(): boolean {
    return this.m_list.length === 0;
  }
  clear(): void {
    this.m_list.length = 0;
  }
}
