import type { Node } from '#engine'

/** The rows of the first and the second team's treasure; their heroes' rows are the three before each. */
export const TREASURE_SLOTS: readonly number[] = [4, 8]

const ROW = 40
const ROW_PARTS = ['dk_common_xiaoguai', 'icon', 'hurtLab', 'injuredLab', 'cureLab']

/** Puts a row's nodes at a height; without one, it hides them. */
function placeRow(panel: Node, slot: number, y: number | undefined, prefix = ''): void {
  for (const part of ROW_PARTS) placeNode(panel.need(`${prefix}${part}${slot}`), y)
}

function placeNode(node: Node, y: number | undefined): void {
  node.active = y !== undefined
  node.y = y ?? 0
}

/** Sizes the panel of the statistics for one team or two, by whether each has a treasure. */
export function layOutPanel(panel: Node, treasures: readonly boolean[]): void {
  const twoTeams = treasures.length > 1
  const height = (twoTeams ? 440 : 202) - ROW * treasures.filter(has => !has).length
  panel.height = height
  panel.need('dk_yslx_shphdi').y = height - 9
  panel.need('lab1').y = height - 25

  let header = height - 64
  for (const [team, lastSlot] of TREASURE_SLOTS.entries()) {
    for (const name of ['lb', 'img_common_dian'])
      placeNode(panel.need(`${name}${team + 1}`), twoTeams ? header : undefined)
    const first = twoTeams ? header - 32 : height - 61
    const rows = team < treasures.length ? (treasures[team] ? 4 : 3) : 0
    for (let row = 0; row < 4; row++) {
      const slot = lastSlot - 3 + row
      const y = row < rows ? first - ROW * row : undefined
      placeRow(panel, slot, y)
      placeNode(panel.need(`dk_common_fg${slot}`), y && (twoTeams ? y : first) - ROW / 2)
    }
    header = first - ROW * (rows - 1) - 47
  }
}

/** The same for the side panel of a duel: one hero, and perhaps his treasure. */
export function layOutDuelPanel(panel: Node, treasure: boolean): void {
  const [height, button, hero, title] = treasure ? [123, 61, 70, 106] : [76, 38, 23, 54]
  panel.height = height
  panel.need('btn').y = button
  placeRow(panel, 1, hero, '2')
  placeRow(panel, 4, treasure ? hero - 47 : undefined, '2')
  panel.need('dk_common_fg4').active = treasure
  panel.need('lab1').y = title
  panel.need('dk_common_fgx3').y = title
}
