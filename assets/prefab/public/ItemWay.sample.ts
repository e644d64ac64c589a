import type { Node } from '#engine'
import { ItemOffer } from '#modules/item/ItemOffer.ts'
import type { Sample } from '#src/dev/sample.ts'

const offer = (goodieBagType: number) => (root: Node) =>
  root.need('group/actys', ItemOffer).show({ goodieBagType, goodieBagID: 1 })

export default [
  { name: 'ticket', event: 'ITEMWAY', payload: 5, player: { checkpoint: 105 } },
  { name: 'none', event: 'ITEMWAY', payload: 1 },
  { name: 'gift', event: 'ITEMWAY', payload: 20500, after: offer(1) },
  { name: 'month card', event: 'ITEMWAY', payload: 4, player: { items: { 216: 1 } }, after: offer(3) },
] satisfies Sample[]
