/*
 * Walks the ornaments window through its states by tapping node paths in order. The path lists
 * build on each other: wearing an ornament comes before recasting it, and recasting before the
 * choice of a result. The reads then check counters and the amount of item 79 that is left.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

/**
 * Taps needed to bring the counter from 0/5 to 5/5, the state in which the choice case taps btn2.
 */
const RECASTS_FOR_CHOICE = 5

function open(): void {
  // The hero id must be set before show. Without a main hero it becomes 0.
  SceneModel.panelheroid = UserModel.instance.mainHeroList[0] ?? 0
  UIMgr.show(UIEnums.HEROORNAMENTS)
}

/**
 * Two taps: the empty slot opens the list, then btn1 of the item there puts it on. The order
 * matters, since the second path lies in the list.
 */
const wear = (slot: number) => [`slot${slot}/empty`, 'list/scrollview/view/content/item/btn1']
const recast = [...wear(5), 'slot5/worn/btnRecast']
/**
 * Array(n) alone holds no values, so fill gives each place the path before it is spread.
 */
const manyRecasts = [...recast, ...Array<string>(RECASTS_FOR_CHOICE).fill('recast/btn_xilian')]
/**
 * Item 79 pays for recasts: one at 30 leaves 970 of the 1000, five leave 850.
 */
const rich = { open, player: { items: { 12301: 2, 12401: 2, 12501: 1, 79: 1000 } } }

export default [
  { name: 'new', open },
  { name: 'no ornaments', open, after: tapping('slot5/empty') },
  { name: 'worn', ...rich, after: tapping(...wear(5), ...wear(6)), reads: { 'slot6/worn/score': '评分：460' } },
  { name: 'list', ...rich, after: tapping(...wear(5), 'slot5/worn/btnChange') },
  {
    name: 'recast',
    open,
    player: { items: { 12301: 1 } },
    after: tapping(...recast),
    reads: { 'recast/item/item1/itemnum': '10', 'recast/pro': '0/5 ' },
  },
  {
    name: 'result',
    ...rich,
    after: tapping(...recast, 'recast/btn_xilian'),
    reads: { 'recast/item/item1/itemnum': '30', 'recast/pro': '1/5 ', 'recast/huobi/huobiItem/lb': '970' },
  },
  { name: 'catalogue', ...rich, after: tapping(...recast, 'recast/btn1') },
  {
    name: 'choice',
    ...rich,
    after: tapping(...manyRecasts, 'recast/btn2'),
    reads: { 'recast/pro': '5/5 ', 'recast/huobi/huobiItem/lb': '850' },
  },
  {
    name: 'confirmation',
    ...rich,
    after: tapping(...manyRecasts, 'recast/btn2', 'recast/replace/skill1/pulic_btn_yellow'),
  },
] satisfies Sample[]
