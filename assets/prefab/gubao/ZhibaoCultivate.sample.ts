import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'preview', event: 'ZHIBAOCULTIVATE', payload: { id: 202, tag: 0 } },
  { name: 'infusion', player: { grown: true }, event: 'ZHIBAOCULTIVATE', payload: { id: 201, tag: 1 } },
  { name: 'refining', player: { grown: true }, event: 'ZHIBAOCULTIVATE', payload: { id: 201, tag: 2 } },
] satisfies Sample[]
