import { expect, test, vi } from 'vitest'
import { casesOf, playCase } from '#src/dev/cases.ts'
import { logout } from '#src/dev/login.ts'
import { game } from './game.ts'

/** Each case of these prefabs opens and closes without a warning, and the server refuses none of its requests. */
export async function testWindows(ids: readonly string[]): Promise<void> {
  const cases = await Promise.all(ids.map(async id => (await casesOf(id)).map(sample => ({ id, sample }))))
  for (const { id, sample } of cases.flat()) {
    test(`${id}: ${sample.name}`, async () => {
      // as where their pictures are taken, cases may send a game master's commands
      vi.stubEnv('GM_LOGIN', '1')
      await game.login(sample.player, { main: sample.main })
      await playCase(id, sample, game.pass)
      logout()
      expect(game.server.refusals, 'refused requests').toEqual([])
    })
  }
}
