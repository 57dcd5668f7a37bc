import { Log } from './Log';

/**
 * One beginning of the listed words. Characters are 16-bit units, as `charCodeAt` gives them. Children are only made
 * when they are needed: most of a long list begins with characters that nobody ever writes.
 */
export class WordNode {
  /** A word ends here. */
  isEnd = false;
  private m_children: Map<number, WordNode> | null = null;
  /** Longer words that begin here, until the children take them over. */
  private m_words: string[] = [];

  constructor(private readonly m_depth = 0) {}

  addWord(word: string): void {
    if (word.length === this.m_depth) this.isEnd = true;
    else this.m_words.push(word);
  }
  getChild(unit: number): WordNode | undefined {
    if (this.m_words.length) this.makeChildren();
    return this.m_children?.get(unit);
  }
  addChild(unit: number): WordNode {
    const child = new WordNode(this.m_depth + 1);
    this.m_children ??= new Map();
    this.m_children.set(unit, child);
    return child;
  }
  private makeChildren(): void {
    const words = this.m_words;
    this.m_words = [];
    for (const word of words) {
      const unit = word.charCodeAt(this.m_depth);
      (this.m_children?.get(unit) ?? this.addChild(unit)).addWord(word);
    }
  }
}

/** Masks forbidden words in texts of players. Of several words it takes the first to begin, then the shortest. */
export class DirtyWordFilter {
  private static s_instance: DirtyWordFilter | null = null;

  private treeRoot: WordNode | null = null;

  static get instance(): DirtyWordFilter {
    DirtyWordFilter.s_instance ??= new DirtyWordFilter();
    return DirtyWordFilter.s_instance;
  }

  /** An empty list changes nothing. */
  init(words: readonly string[] | null | undefined): void {
    if (!words) return Log.error('DirtyWordFilter.init():null _dirtyWordArray');
    if (!words.length) return;
    const root = new WordNode();
    for (const word of words) {
      if (word) root.addWord(word);
    }
    this.treeRoot = root;
  }
  clean(): void {
    this.treeRoot = null;
  }

  /** Without a list every text passes. The mask stands once for each unit of a word. */
  filterWord(text: string, mask = '*'): { hasDirty: boolean; filteredWord: string } {
    if (!this.treeRoot) {
      Log.error('DirtyWordFilter.filterWord():null treeRoot');
      return { hasDirty: false, filteredWord: text };
    }
    let filteredWord = '';
    /** The beginning of the text that has not been written yet. */
    let rest = 0;
    for (let i = 0; i < text.length; ) {
      const end = endOfWord(this.treeRoot, text, i);
      if (end) {
        filteredWord += text.slice(rest, i) + mask.repeat(end - i);
        rest = end;
      }
      i = end || i + 1;
    }
    return { hasDirty: rest > 0, filteredWord: filteredWord + text.slice(rest) };
  }
}

/** The end of the shortest word that begins at this place; 0 when none begins here. */
function endOfWord(root: WordNode, text: string, start: number): number {
  let node: WordNode | undefined = root;
  for (let i = start; i < text.length; i++) {
    node = node.getChild(text.charCodeAt(i));
    if (!node) return 0;
    if (node.isEnd) return i + 1;
  }
  return 0;
}
