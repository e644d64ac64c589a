/*
 * Refines a soul, then opens the choice between old and new attributes and taps the new set.
 */
import { Http } from '#koru/net/Http.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'
import { leaderSoul, soulCase } from '#src/dev/souls.ts'
import { tapping } from '#src/dev/tapping.ts'

/**
 * The request goes out first and the wait follows, so the window opens after the refinement rather
 * than before it.
 */
async function refined(wait: Wait) {
  const { id } = leaderSoul(1)
  Http.send(10510, { id })
  await wait()
  return { id }
}

export default [soulCase('chosen', 'SOULREFINETIP', refined, tapping('info2'))] satisfies Sample[]
