import { type Callback, call, Dictionary, type FileEntry, Image, loader, View } from 'engine';
import type { GridItem } from 'g/ui/Grid';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { InfoOutlook } from 'g2/info/InfoOutlook';
import { TEXT } from 'g2/lang/LangMgr';
import { AvatarView } from 'g2/view/common/AvatarView';
import { Fold } from 'g2/view/Fold';
import { grid } from 'ui/skins';

interface Piece {
  ID: number;
  Icon: string;
}
interface PieceType {
  ID: number;
  Name: string;
  Nielians: Piece[];
}

const [ROWS, COLUMNS] = [5, 5];
const CELL = 70;
const CELL_SPACE = 10;
const FOLD_SPACE = 20;

/** Chooses the pieces of a face: a group for each part of it, one of them open. */
export class NielianSelectorView extends View {
  /** Gender -> part of the face -> pieces. */
  private m_data: Dictionary<number, PieceType>[] = [];
  private m_gender: number = Const.GENDER_MALE;
  /** Each bears the id of its part as user data. */
  private m_typeViews: Fold[] = [];
  /** Pictures in the cells, with their paths. */
  private m_icons: [icon: Image, path: string][] = [];
  private m_selectHandler: Callback = null;

  constructor() {
    super();
    this.on('display', this, this.onAddToStage);
  }

  /** Its arguments are (gender, part of the face, piece), when the player has chosen one. */
  set selectHandler(handler: Callback) {
    this.m_selectHandler = handler;
  }
  /** Shows the pieces for this gender, none of them chosen yet. */
  set gender(gender: number) {
    if (gender === this.m_gender) return;
    this.m_gender = gender;
    this.refreshGenderView();
    this.layout();
  }

  /** Chooses pieces, given by part of the face. The handler isn't called. */
  select(selections: Dictionary<number, number> | null | undefined): void {
    for (const fold of this.m_typeViews) {
      const id = selections?.get(fold.userData);
      if (id != null) fold.select(id, false);
    }
  }
  getSelects(): Dictionary<number, number> {
    const selects = new Dictionary<number, number>();
    for (const fold of this.m_typeViews) {
      if (fold.selectedId != null) selects.set(fold.userData, fold.selectedId);
    }
    return selects;
  }
  /** Opens the group of this part and closes the others. */
  expand(typeId: number): void {
    const others = this.m_typeViews.filter(fold => fold.userData !== typeId);
    for (const fold of others) fold.expand(false);
    this.m_typeViews.find(fold => fold.userData === typeId)?.expand(true);
  }

  onAddToStage(): void {
    this.initData();
    this.initTypeViews();
    this.layout();
    this.refreshGenderView();
  }
  initData(): void {
    this.m_data = [];
    const types = G2DataMgr.inst().getDic('NielianType').values;
    for (let gender = Const.GENDER_MALE; gender <= Const.GENDER_FEMAIL; gender++) {
      this.m_data[gender] = new Dictionary();
      for (const { ID, Name } of types) this.m_data[gender].set(ID, { ID, Name, Nielians: [] });
    }
    for (const { ID, Type, Gender, Icon } of G2DataMgr.inst().getDic('Nielian').values) {
      this.m_data[Gender]?.get(Type)?.Nielians.push({ ID, Icon });
    }
  }
  initTypeViews(): void {
    this.clearViews();
    for (const { ID, Name } of G2DataMgr.inst().getDic('NielianType').values) {
      const fold = new Fold(
        ROWS,
        COLUMNS,
        CELL,
        CELL,
        CELL_SPACE,
        CELL_SPACE,
        TEXT(Name),
        'ui/skin_title.png',
        'ui/btn_fold.png',
        'ui/gray_panel.png',
        grid.gray_panel,
      );
      fold.centerCells();
      fold.userData = ID;
      fold.selectSkin = 'ui/select.png';
      fold.itemHandler = (index: number, piece: Piece) => this.createCell(index, piece);
      fold.foldHandler = (changed: Fold, open: boolean) => this.onFold(changed, open);
      fold.selectHandler = (changed: Fold, id: number) => this.onNielianSelect(changed, id);
      this.m_typeViews.push(this.addChild(fold));
    }
  }
  createCell(_index: number, { ID, Icon }: Piece): GridItem {
    const item = new Image('ui/frame.png');
    const icon = item.addChild(new Image());
    this.m_icons.push([icon, Icon]);
    icon.anchorX = icon.anchorY = 0.5;
    icon.pos(CELL / 2, CELL / 2);
    return { ID, item };
  }
  layout(): void {
    let bottom = 0;
    this.m_typeViews.forEach((fold, i) => {
      fold.y = i ? bottom + FOLD_SPACE : 0;
      bottom = fold.y + fold.height;
    });
    this.size(this.m_typeViews[0]?.width ?? 0, bottom);
  }
  clearViews(): void {
    for (const fold of this.m_typeViews) fold.destroy();
    this.m_typeViews = [];
  }
  refreshGenderView(): void {
    this.m_icons = [];
    for (const fold of this.m_typeViews) {
      fold.clearData();
      const pieces = this.m_data[this.m_gender]?.get(fold.userData)?.Nielians;
      if (pieces) fold.data = pieces;
    }
    this.timer.nextFrame(this, this.loadPictures); // by then pieces are chosen
  }
  /** Loads the face on show first, then the pictures of the cells, then all pieces of the gender: each in one file. */
  private loadPictures(): void {
    const icons = this.m_icons;
    const face = new InfoOutlook();
    face.initAsAvatarOutlook(null, this.m_gender, this.getSelects(), null, null);
    const [small, large] = ['nielian', 'avatar'].map((name): FileEntry => {
      return { url: `res/atlas/${name}/${this.m_gender}.atlas`, type: 'atlas' };
    });
    AvatarView.preload(face, () =>
      loader.load([small], () => {
        if (icons !== this.m_icons) return;
        for (const [icon, path] of icons) icon.skin = path;
        loader.load([large]);
      }),
    );
  }

  /** Only one group is open at a time. */
  onFold(changed: Fold, _open: boolean): void {
    for (const fold of this.m_typeViews) if (fold !== changed) fold.expand(false, false);
    this.layout();
  }
  onNielianSelect(fold: Fold, nielianId: number): void {
    call(this.m_selectHandler, this.m_gender, fold.userData, nielianId);
  }
}

/** Gender -> the face of a figure before anything is chosen. */
export function defaultFaces(): Dictionary<number, number>[] {
  const faces: Dictionary<number, number>[] = [];
  const male = (faces[Const.GENDER_MALE] = new Dictionary<number, number>());
  const female = (faces[Const.GENDER_FEMAIL] = new Dictionary<number, number>());
  for (const { ID, MaleDefault, FemaleDefault } of G2DataMgr.inst().getDic('NielianType').values) {
    if (MaleDefault) male.set(ID, MaleDefault);
    if (FemaleDefault) female.set(ID, FemaleDefault);
  }
  return faces;
}
