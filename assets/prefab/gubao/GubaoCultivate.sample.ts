import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'extra', player: { grown: true }, event: 'GUBAOCULTIVATE', payload: { id: 105, page: 2 } },
  {
    name: 'short',
    player: { checkpoint: 305, items: { 1000101: 1 } },
    event: 'GUBAOCULTIVATE',
    payload: { id: 101, page: 1 },
  },
  { name: 'full', player: { grown: true }, event: 'GUBAOCULTIVATE', payload: { id: 109, page: 2 } },
] satisfies Sample[]
