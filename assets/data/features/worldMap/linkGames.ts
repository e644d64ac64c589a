import type { WorldGameLayoutRow } from '#db/WorldGameLayoutDB.ts'

/** One character for each cell; "#" is a tile. The outer ring stays free, as lines run through it. */
function board(id: number, background: string, time: number, ...lines: string[]): WorldGameLayoutRow {
  return { id, background, time, parameters: lines.map(line => [...line].map(sign => Number(sign === '#'))) }
}

export const layoutRows = [
  board(
    1,
    'linkgame_furnace',
    60,
    '............',
    '..########..',
    '.##########.',
    '.###.##.###.',
    '.###.##.###.',
    '.##########.',
    '..########..',
    '............',
  ),
  board(
    2,
    'linkgame_forge',
    60,
    '............',
    '.####..####.',
    '.##########.',
    '..########..',
    '..########..',
    '.##########.',
    '.####..####.',
    '............',
  ),
]
