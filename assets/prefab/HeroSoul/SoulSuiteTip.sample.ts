/*
 * Opens the suite tip for id 2 at quality 6, with a position.
 */
import type { Sample } from '#src/dev/sample.ts'
import { soulCase } from '#src/dev/souls.ts'

export default [
  soulCase('skill', 'SOULSUITETIP', () => ({ id: 2, quality: 6, wpos: { x: 936, y: 200 } })),
] satisfies Sample[]
