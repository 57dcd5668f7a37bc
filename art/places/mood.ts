/** The air of a place: neighbours on the map never share one. A mood changes colours only. */
interface Mood {
  /** Colours from the top to the horizon. */
  sky: string[];
  /** Layers from the horizon to before one's feet. */
  depth: string[];
  /**
   * Veils between layers take this colour unless haze is given another one.
   */
  haze: string;
  /** The colour of edges towards the sun. */
  rim: string;
  /**
   * Fills the disc of the sun and the heart of its glow.
   */
  sun: string;
  /** The ground before one's feet. */
  near: string;
}

/**
 * A sky needs five colours: nature pairs them by index with its five gradient stops and takes
 * numbers 3 and 4 for the glow. The depth lists hold six, but nature reads their length, so
 * another count from two up would work. Evening keeps the sky, rim and sun of dusk and differs in
 * its layers, haze and foreground. The satisfies clause checks the entries against Mood yet keeps
 * their keys, which MoodName is made from.
 */
const moods = {
  dusk: {
    sky: ['#1b2a2d', '#36494a', '#7b7a5f', '#cf9a5a', '#f0c583'],
    depth: ['#c79a5f', '#96805a', '#665f48', '#3f443a', '#262d2b', '#141918'],
    haze: '#e0ae6c',
    rim: '#e3b073',
    sun: '#ffeec4',
    near: '#191c1a',
  },
  /** The lamps are lit, the sky is still bright. */
  evening: {
    sky: ['#1b2a2d', '#36494a', '#7b7a5f', '#cf9a5a', '#f0c583'],
    depth: ['#6d8280', '#3f5c5d', '#284145', '#1b2f34', '#122125', '#0a1215'],
    haze: '#cf9f66',
    rim: '#e3b073',
    sun: '#ffeec4',
    near: '#0c1518',
  },
  rain: {
    sky: ['#17221f', '#2b3f3c', '#556a60', '#8b9a80', '#b9ba94'],
    depth: ['#94a085', '#71806d', '#4f6156', '#34443f', '#222d2a', '#111716'],
    haze: '#b0b894',
    rim: '#c5c9a4',
    sun: '#e9e6c2',
    near: '#131b19',
  },
  green: {
    sky: ['#243a29', '#41603a', '#80944f', '#c3c473', '#f0e6a6'],
    depth: ['#b1b878', '#7f915b', '#566c46', '#394c35', '#233026', '#111913'],
    haze: '#d8d894',
    rim: '#dfe09a',
    sun: '#fbf5c8',
    near: '#131c15',
  },
  underground: {
    sky: ['#0e1615', '#152221', '#20312f', '#2e4441', '#3d5752'],
    depth: ['#7d978c', '#587069', '#3b504c', '#283a38', '#1a2726', '#0d1413'],
    haze: '#6f8f84',
    rim: '#9fb8a4',
    sun: '#ffe7b0',
    near: '#0f1615',
  },
  rose: {
    sky: ['#2b2b38', '#4f4654', '#93696a', '#de9a7a', '#f8d3a4'],
    depth: ['#d39f84', '#a57e72', '#745d5d', '#4c4349', '#302d34', '#17181c'],
    haze: '#eeb48e',
    rim: '#f3bd93',
    sun: '#fff0d0',
    near: '#1b1a1e',
  },
  night: {
    sky: ['#0c171c', '#12262c', '#1d3a40', '#33565a', '#55797a'],
    depth: ['#4d6f70', '#385658', '#284145', '#1b2f34', '#122125', '#0a1215'],
    haze: '#4f7474',
    rim: '#8fb3a8',
    sun: '#e8f0da',
    near: '#0c1518',
  },
  dawn: {
    sky: ['#2b4349', '#54757a', '#a3b09a', '#efcb92', '#fde8bd'],
    depth: ['#dcc69a', '#aaa98f', '#78877f', '#506466', '#34454a', '#182326'],
    haze: '#f7ddaa',
    rim: '#ffe0a6',
    sun: '#fff6da',
    near: '#1a2524',
  },
  river: {
    sky: ['#241f24', '#4d3a38', '#9c5f42', '#e38d48', '#fbc86f'],
    depth: ['#dc9655', '#a56d47', '#70503e', '#473a34', '#2b2828', '#141517'],
    haze: '#f0a75c',
    rim: '#ffbf73',
    sun: '#fff0bd',
    near: '#181617',
  },
  snow: {
    sky: ['#3d525a', '#667d81', '#9eaba3', '#d5c8a8', '#f3dfba'],
    depth: ['#d3d5c8', '#a6b3b1', '#788b90', '#51666d', '#34464d', '#18242a'],
    haze: '#efe5cb',
    rim: '#fff2d6',
    sun: '#fffbe8',
    near: '#24343a',
  },
  gold: {
    sky: ['#2f4038', '#64744f', '#b5a35c', '#ecbd62', '#ffe398'],
    depth: ['#e0b866', '#a9944f', '#74743f', '#4a5534', '#2d3827', '#151c14'],
    haze: '#f4cd78',
    rim: '#ffdf8f',
    sun: '#fff8d4',
    near: '#18200f',
  },
  rock: {
    sky: ['#2c2b2a', '#5e5044', '#a67650', '#e0a463', '#f7cf95'],
    depth: ['#dba670', '#b27c54', '#855a40', '#593f31', '#38291f', '#1a1512'],
    haze: '#eeb478',
    rim: '#ffcf96',
    sun: '#fff1cb',
    near: '#1d1610',
  },
  stars: {
    sky: ['#0a1216', '#10222a', '#1b3b44', '#3f6061', '#8d8f74'],
    depth: ['#6f806f', '#48605c', '#304a4c', '#1f3439', '#132328', '#0a1215'],
    haze: '#8a9478',
    rim: '#a9bda0',
    sun: '#f2f2d8',
    near: '#0b1416',
  },
} satisfies Record<string, Mood>;

/** The colours of the picture that is being drawn. */
export let mood: Mood = moods.dusk;

/**
 * A new entry in moods is a legal name at once, and a misspelt name fails to compile.
 */
export type MoodName = keyof typeof moods;
/**
 * Takes the width and height of a picture and returns its markup.
 */
export type Scene = (w: number, h: number) => string;
/**
 * Wraps a scene so that its colours hold just while it runs. Importers see mood as a live binding:
 * they read its present value but cannot assign it. A constant filled from mood.rim at load time
 * would keep the dusk colour in whichever picture used it.
 */
export const inMood =
  (name: MoodName, scene: Scene): Scene =>
  (w, h) => {
    mood = moods[name];
    // The scene has to finish its string here; a callback that ran later would find dusk.
    const drawing = scene(w, h);
    // Goes back to the default, not to the mood before. A wrapped scene called from inside another
    // would leave the outer one in dusk for its remaining layers.
    mood = moods.dusk;
    return drawing;
  };
