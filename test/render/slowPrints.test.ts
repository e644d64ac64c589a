import { expect, test } from 'vitest'
import { printInTurn } from '#src/render/slowPrints.ts'

test('pictures that take long are painted one by one with room for frames between them, and only if still wanted', async () => {
  const done: string[] = []
  const painting = (name: string) => () => {
    done.push(name)
    // what frames and touches do in the meantime
    setImmediate(() => done.push('frame'))
    return { end: () => done.push(`${name} ends`) }
  }
  const [houyi, nezha, kuafu] = ['houyi', 'nezha', 'kuafu'].map(name => printInTurn(painting(name)))
  nezha?.end()
  expect(done).toEqual([])

  await kuafu?.painting
  expect(done).toEqual(['houyi', 'frame', 'kuafu'])
  expect(nezha?.print).toBeUndefined()
  houyi?.end()
  expect(done).toContain('houyi ends')
})
