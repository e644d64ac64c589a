import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'daily' },
  { name: 'heroes', event: 'prefab/Shop/ShopJUMP', payload: 7, player: { grown: true } },
  { name: 'weapons', event: 'prefab/Shop/ShopJUMP', payload: 8, player: { grown: true } },
  { name: 'guild', event: 'prefab/Shop/ShopJUMP', payload: 4 },
] satisfies Sample[]
