import type { Sample } from '#src/dev/sample.ts'

const offer = { event: 'WORLDMAPBUYTIMENUMBER', payload: { id: 4, price: 50, cb: () => {} } } as const

export default [
  { name: 'rich', player: { items: { 4: 5000 } }, ...offer },
  { name: 'poor', player: { items: { 4: 20 } }, ...offer },
] satisfies Sample[]
