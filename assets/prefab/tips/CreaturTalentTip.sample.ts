/*
 * Three cases for the CREATURTALENTTIP event, each pairing a talent id with a freshly made node as
 * touch target. The two short cases place their node when the module loads, the long one when its
 * payload is read.
 */
import { Node, stage } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

/** The icon that was touched. */
const icon = (x: number, y: number) => {
  const node = stage.canvas.add(new Node('talent'))
  node.place(x, y)
  return node
}

const story = '其状如牛，苍身而无角，一足，出入水则必风雨，其光如日月，其声如雷，听见的人会眩晕三秒。'

export default [
  { name: 'short', event: 'CREATURTALENTTIP', payload: { touchTarget: icon(300, -100), talentId: 5 } },
  { name: 'at the edge', event: 'CREATURTALENTTIP', payload: { touchTarget: icon(-580, 300), talentId: 3 } },
  {
    name: 'long',
    event: 'CREATURTALENTTIP',
    // Object.assign changes the shared row 1 in place, so the long words stay there afterwards. If
    // there is no row 1, they land in a throwaway object and nothing fails.
    get payload() {
      const long = { talentName: '东海流波山七千里外之祥瑞', talentDesc: story.repeat(8) }
      Object.assign(DBMgr.data.CreatursTalentDB[1] ?? {}, long)
      return { touchTarget: icon(300, -100), talentId: 1 }
    },
  },
] satisfies Sample[]
