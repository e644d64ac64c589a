import type { Sample } from '#src/dev/sample.ts'

const obtained = (name: string, id: number): Sample => ({
  name,
  event: 'GETGUBAOTIP',
  payload: { id, isShowFight: true },
  after: (_root, wait) => wait(1.5),
})

export default [obtained('conditional', 107), obtained('supreme', 202), obtained('special', 301)]
