/*
 * Plays one line of a side story with a hand-made record and an empty node, then waits for two.
 */
import { Node } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

/**
 * An empty nextID leaves no line to follow this one.
 */
const data = {
  ID: 1,
  Types: 1,
  time: 1,
  parameters: 101,
  nextID: [],
  Name: '夸父',
  Content: ['日头跑得再快，也总有落山的时候。'],
  verticalDrawing2: 'Hero_kuafu',
  Position2: [360, 60],
  dustLaying1: 1,
}

export default [
  { name: 'line', event: 'SUBPLOT', payload: { data, node: new Node() }, after: (_, wait) => wait(2) },
] satisfies Sample[]
