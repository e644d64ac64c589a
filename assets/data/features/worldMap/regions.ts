import type { WorldRegionRow } from '#db/WorldRegionDB.ts'
import type { WorldTeamRow } from '#db/WorldTeamDB.ts'
import { HOUR } from '#koru/utils/time.ts'

// Where everything is on the world map. Its middle is 0, 0; x runs to the east and y to the north.

export const MAP_SIZE = { width: 3400, height: 1900 } as const

type Place = [x: number, y: number]

interface Region {
  name: string
  /** Where its stronghold stands. */
  at: Place
  /** The ground of its fights, under "prefab/bgs/". */
  ground: string
}

/** In the order in which they are taken. */
export const regions: readonly Region[] = [
  { name: '汤谷', at: [1230, -130], ground: 'tanggu' },
  { name: '青丘', at: [880, -520], ground: 'qingqiu' },
  { name: '招摇山', at: [340, -610], ground: 'nanshan' },
  { name: '云梦泽', at: [-270, -560], ground: 'haibin' },
  { name: '都广之野', at: [60, -150], ground: 'sanglin' },
  { name: '涿鹿原', at: [640, 60], ground: 'jiaotu' },
  { name: '度朔山', at: [960, 480], ground: 'huangquan' },
  { name: '钟山', at: [310, 560], ground: 'zhongshan' },
  { name: '昆仑墟', at: [-360, 380], ground: 'xueling' },
  { name: '流沙河', at: [-880, -140], ground: 'xishan' },
  { name: '不周山', at: [-1210, 400], ground: 'buzhou' },
]

/** Around a stronghold, clear of its marker. */
const PATHS: readonly Place[] = [
  [-210, -60],
  [-120, -170],
  [70, -190],
  [210, -90],
  [230, 60],
  [-220, 80],
]

export const regionRows: WorldRegionRow[] = regions.map(({ at: [x, y] }, index) => ({
  id: index + 1,
  coordinates: PATHS.map(([dx, dy]): Place => [x + dx, y + dy]),
}))

const team = (
  id: number,
  name: string,
  parameter: number,
  Ceiling: number,
  hours: number,
  area: number[],
): WorldTeamRow => ({
  id,
  name,
  picture: `img_tansuo_duiwu${id}`,
  unlock: 1,
  parameter,
  Ceiling,
  time: hours * HOUR,
  area,
})

export const teamRows = [
  team(1, '青龙队', 0, 4, 8, [1, 2, 6]),
  team(2, '朱雀队', 1, 7, 10, [2, 3, 4]),
  team(3, '勾陈队', 3, 10, 12, [4, 5, 6]),
  team(4, '玄武队', 5, 13, 16, [6, 7, 8]),
  team(5, '白虎队', 8, 16, 24, [9, 10, 11]),
]
