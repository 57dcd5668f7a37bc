import { type Picture, picture } from '../draw/picture';
import { at } from '../draw/svg';
import { pieces } from '../furniture/pieces';
import { PLANT_FOOT, plants } from '../furniture/plants';
import { skins } from '../furniture/skins';

/** Pictures of furniture, one for each level: "furn/10_1.png". */
export const furniture = (): Picture[] =>
  Object.entries(pieces).flatMap(
    ([
      id,
      {
        size: [width, height],
        levels,
        draw,
      },
    ]) => Array.from({ length: levels }, (_, i) => picture(`furn/${id}_${i + 1}.png`, width, height, draw(i + 1))),
  );

/** Pictures of furniture's skins: "furn/skin_1001.png". */
export const furnitureSkins = (): Picture[] =>
  Object.entries(skins).map(([id, { size, drawing }]) => picture(`furn/skin_${id}.png`, ...size, drawing));

/** Pictures of plants, growing and ripe: "plants/1_1.png", "plants/1_2.png". */
export const plantPictures = (): Picture[] =>
  Object.entries(plants).flatMap(([id, drawings]) =>
    drawings.map((drawing, i) => picture(`plants/${id}_${i + 1}.png`, 100, 112, at(...PLANT_FOOT, drawing))),
  );
