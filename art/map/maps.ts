/*
 * Turns the tables into one picture for each world and each region. The entry point first drops
 * rows that point nowhere, and the lookups further down rely on that when they take a find for
 * granted. Regions use their nodes and paths directly; a world shows regions as places and joins
 * two of them if a path links their nodes. Both hand a Land to the painter and wrap the result as
 * SVG.
 */
import { caculateIntersectionPoint } from '../../src/g/common/geometry';
import { svg } from '../draw/picture';
import { group, type Point } from '../draw/svg';
import { seenTables } from '../tables';
import { drawLand, type Road } from './land';
import { regions, worlds } from './paintings';

/** The maps of the world and its regions: roads and places from the client's table, the country round them by hand. */

interface Grid {
  ID: number;
  GridW: number;
  GridH: number;
  CellW: number;
  CellH: number;
  BgPath: string;
}
interface Region extends Grid {
  WorldId: number;
  X: number;
  Y: number;
}
interface Tables {
  World: Grid[];
  Region: Region[];
  Node: { ID: number; Region: number; X: number; Y: number }[];
  Path: { Node1: number; Node2: number }[];
}

/** A picture that is cut into tiles. */
export interface TiledMap {
  grid: Grid;
  drawing: string;
}

const sizeOf = ({ GridW, CellW, GridH, CellH }: Grid): Point => [GridW * CellW, GridH * CellH];

/** Roads of a region; those to another region leave it on the way there. */
function roadsOf(region: Region, { Region, Node, Path }: Tables): { roads: Road[]; gaps: Point[] } {
  const gaps: Point[] = [];
  const roads = Path.flatMap(({ Node1, Node2 }): Road[] => {
    const ends = [Node1, Node2].map(id => Node.find(node => node.ID === id)!);
    // Puts the end that lies in this region first. If neither does, the swapped pair still fails
    // the next test and the path is left out.
    const [inside, other] = ends[0].Region === region.ID ? ends : [ends[1], ends[0]];
    if (inside.Region !== region.ID) return [];
    if (other.Region === region.ID)
      return [
        [
          [inside.X, inside.Y],
          [other.X, other.Y],
        ],
      ];
    const next = Region.find(({ ID }) => ID === other.Region)!;
    // The direction comes from where the two regions lie on the world map, not from the other
    // node, whose coordinates belong to a different picture.
    const way = { x: next.X - region.X, y: next.Y - region.Y };
    const exit = caculateIntersectionPoint({ x: inside.X, y: inside.Y }, way, ...sizeOf(region));
    // The same point ends the road and opens the fog there.
    gaps.push([exit.x, exit.y]);
    return [
      [
        [inside.X, inside.Y],
        [exit.x, exit.y],
      ],
    ];
  });
  return { roads, gaps };
}

function drawRegion(region: Region, tables: Tables): TiledMap {
  const [w, h] = sizeOf(region);
  const places = tables.Node.filter(node => node.Region === region.ID).map(({ X, Y }): Point => [X, Y]);
  // The painting is spread last, so a field it shares with the table's data wins. A region without
  // one adds nothing and still gets its ground, roads and places.
  const land = drawLand({ w, h, seed: region.ID * 31, places, ...roadsOf(region, tables), ...regions[region.ID] });
  return { grid: region, drawing: svg(w, h, land) };
}

/** Everything on a world's map is smaller than on those of its regions. */
const WORLD_SCALE = 0.625;

function drawWorld(world: Grid, { Region, Node, Path }: Tables): TiledMap {
  const [w, h] = sizeOf(world);
  const centre = (id: number): Point => {
    // Enlarged here because the finished drawing is shrunk: 500 becomes 800 and lands on 500
    // again.
    const { X, Y } = Region.find(({ ID }) => ID === id)!;
    return [X / WORLD_SCALE, Y / WORLD_SCALE];
  };
  // Sorting makes both directions alike, so a path from 3 to 1 and one from 1 to 3 both become
  // "1,3". They are joined to text because a Set would keep two equal arrays apart. Paths within
  // one region are dropped.
  const ways = new Set(
    Path.map(path => [path.Node1, path.Node2].map(id => Node.find(({ ID }) => ID === id)!.Region).sort())
      .filter(([a, b]) => a !== b)
      .map(pair => pair.join()),
  );
  const roads = [...ways].map((pair): Road => {
    const [from, to] = pair.split(',').map(Number);
    return [centre(from), centre(to)];
  });
  const places = Region.filter(region => region.WorldId === world.ID).map(({ ID }) => centre(ID));
  const size = { w: w / WORLD_SCALE, h: h / WORLD_SCALE };
  // No gaps, so the fog closes the whole rim.
  const land = drawLand({ ...size, seed: world.ID * 17, places, roads, gaps: [], ...worlds[world.ID] });
  return { grid: world, drawing: svg(w, h, group(`scale(${WORLD_SCALE})`, land)) };
}

export function maps(root: string): TiledMap[] {
  const tables = seenTables<Tables>(root);
  // A slip in the table costs a road, not the map.
  const has = (rows: { ID: number }[], id: number) => rows.some(({ ID }) => ID === id);
  // Nodes must be filtered before paths: a node dropped here then takes its paths with it.
  tables.Node = tables.Node.filter(({ Region }) => has(tables.Region, Region));
  tables.Path = tables.Path.filter(({ Node1, Node2 }) => has(tables.Node, Node1) && has(tables.Node, Node2));
  return [
    ...tables.World.map(world => drawWorld(world, tables)),
    ...tables.Region.map(region => drawRegion(region, tables)),
  ];
}
