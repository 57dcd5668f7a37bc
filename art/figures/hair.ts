import { line, mix } from '../draw/svg';
import type { Gender } from './body';
import { darker, limb } from './limb';

export const hairColours = ['#332821', '#5a3822', '#94492a', '#b98f52', '#b6ad9a'];

/** One outline for all that grows in front of the head; `behind` hangs at the back. Drawn on the head as `onHead` says. */
export interface HairStyle {
  behind?: string;
  front: string;
  /** Where strands part. */
  strands: string;
  shine: string;
}

export const hairStyles: Record<Gender, HairStyle[]> = {
  male: [
    {
      front:
        'M203,99Q194,72 200,52Q208,32 234,29Q246,24 262,33Q278,40 279,62Q280,78 275,90L270,76Q266,66 256,63Q238,66 225,57Q222,70 214,78L211,99Z',
      strands: 'M225,57Q230,42 250,35M214,76Q212,56 224,42M258,62Q268,52 262,40',
      shine: 'M232,37Q248,31 262,40',
    },
    {
      front: 'M204,92Q199,46 238,42Q277,44 275,86L268,74Q260,61 238,61Q217,62 212,76L210,94Z',
      strands: 'M219,62l2,-6M230,59l1,-6M242,59v-6M254,61l-1,-6M264,67l-2,-6M212,72l4,-4',
      shine: 'M226,49Q240,45 256,50',
    },
    {
      front:
        'M203,99L197,82L203,72L194,58L206,51L203,36L220,40L228,23L239,34L254,21L259,34L276,32L271,46L285,55L277,64L281,78L275,91L269,72L262,80L254,65L245,77L237,66L228,79L221,69L214,83L211,99Z',
      strands: 'M228,79Q222,60 230,44M245,77Q242,58 248,42M262,79Q266,62 260,48M214,82Q208,66 214,54',
      shine: 'M224,36L230,30M249,32L255,27M268,42L274,37',
    },
    {
      behind: 'M200,80Q184,124 190,168Q212,186 236,170L240,110Z',
      front:
        'M205,150Q190,132 195,100Q186,40 236,29Q290,32 280,100L276,104L274,82Q258,66 244,52Q232,70 216,80Q210,100 213,124Q213,142 205,150Z',
      strands: 'M244,52Q220,56 206,82M244,52Q264,54 277,78M204,96Q200,120 206,138',
      shine: 'M212,52Q222,39 238,37',
    },
  ],
  female: [
    {
      behind: 'M206,60Q164,70 168,130Q172,158 188,166Q186,124 212,98Z',
      front: 'M203,101Q191,38 238,30Q286,32 277,86L271,75Q262,57 251,52Q224,60 215,79L212,102Z',
      strands: 'M251,52Q224,42 203,62M240,55Q216,56 202,80M262,57Q262,44 250,36',
      shine: 'M218,44Q232,35 252,38',
    },
    {
      behind: 'M200,78Q172,130 180,206Q214,222 240,196L264,204Q296,186 288,120L276,80Z',
      front:
        'M190,186Q182,140 195,104Q184,32 238,29Q294,32 283,104Q290,130 284,160Q276,150 277,120L275,84Q262,70 252,50Q238,70 217,80Q209,108 211,140Q206,170 190,186Z',
      strands: 'M252,50Q222,52 205,84M252,50Q272,58 279,84M200,104Q194,136 197,164M204,110Q204,140 200,156',
      shine: 'M210,54Q220,39 240,37',
    },
    {
      behind: 'M200,78Q184,116 194,142Q214,156 240,142L268,144Q288,130 280,90Z',
      front:
        'M212,134Q196,142 191,124Q180,34 236,29Q296,30 288,116Q284,128 274,122Q278,100 273,82Q250,80 226,68Q220,76 215,84Q209,106 212,134Z',
      strands: 'M226,68Q232,48 254,42M226,68Q208,84 202,118M250,75Q266,64 270,50M281,88Q284,104 280,116',
      shine: 'M206,60Q214,42 234,37',
    },
    {
      front:
        'M203,101Q190,54 216,38Q208,14 236,11Q264,12 260,37Q286,48 277,88L271,76Q262,58 246,54Q224,62 215,80L212,102Z',
      strands: 'M214,38Q238,46 262,37M246,54Q224,48 206,68M246,54Q266,52 274,70M224,22Q238,16 250,24',
      shine: 'M222,46Q236,43 250,45',
    },
  ],
};

export const behindHead = (style: HairStyle, colour: string): string =>
  style.behind ? limb(style.behind, darker(colour, 0.2), { side: -20 }) : '';

export const hair = ({ front, strands, shine }: HairStyle, colour: string): string =>
  limb(front, colour, {
    contour: 5,
    inside:
      line(strands, darker(colour, 0.45), 2.6, 'stroke-linecap="round"') +
      line(shine, mix(colour, '#ffe0b0', 0.42), 4, 'stroke-linecap="round" opacity=".8"'),
  });

/** What a hat leaves to be seen. */
export const underHat = (style: HairStyle, colour: string): string =>
  `<clipPath id="hat"><rect x="150" y="70" width="180" height="160"/></clipPath><g clip-path="url(#hat)">${hair(style, colour)}</g>`;
