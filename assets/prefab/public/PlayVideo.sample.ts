/*
 * Plays two clips by path.
 */
import type { Sample } from '#src/dev/sample.ts'

const clip = (name: string, path: string, seconds: number): Sample => ({
  name,
  event: 'PLAYVIDEO',
  payload: { path },
  // Nothing is tapped; the wait just gives the clip time to run.
  after: (_, wait) => wait(seconds),
})

export default [clip('heroes', 'others/bifangyanshi', 1), clip('fairyland', 'others/kunyulan', 0.6)] satisfies Sample[]
