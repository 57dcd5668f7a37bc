import { type Picture, picture } from '../draw/picture';
import { HEIGHT, WIDTH } from '../figures/parts';
import { crow, goose, owl } from './birds';
import { cat } from './cat';
import { dog, shepherd } from './dogs';
import { boar, donkey, goat } from './hoofed';
import { bear, fox, raccoon } from './wild';

/** Looks of a pet: as found, with first gear, in armour. */
const LOOKS = [0, 1, 2];

/** Pets in the figures' box, with their heads in three quarters. */
const pets = { dog, shepherd, cat, fox, raccoon, crow, owl, goose, goat, boar, donkey, bear };

/** "pet/dog_1.png" */
export const petPictures = (): Picture[] =>
  Object.entries(pets).flatMap(([name, draw]) =>
    LOOKS.map(look => picture(`pet/${name}_${look + 1}.png`, WIDTH, HEIGHT, draw(look))),
  );
