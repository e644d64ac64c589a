/*
 * Covers the hooks through which models take part in server patches and in the return to the
 * login. The first test compares the server's sources with the ids that are taken, and the others
 * register callbacks and drive them through GameTool.
 */
import { expect, test } from 'vitest'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { offerForPatches, onReturnToLogin } from '#model/featureState.ts'
import { isPatchTaken, sourcesIn } from '#test/patchIds.ts'
import { usePlayer } from '#test/player.ts'
import { GameTool } from '#utils/GameTool.ts'

test('every reply that the server patches is offered by a model, or read by its caller', () => {
  // The closing brace must have the same indentation as the interface, so braces of nested types
  // do not end the match early.
  const ids = sourcesIn('server')
    .flatMap(source => [...source.matchAll(/^( *)(?:export )?interface Replies \{$(.*?)^\1\}/gms)])
    .flatMap(([, , members = '']) => members.match(/(?<=^ +)\d{5,}(?=\??:)/gm) ?? [])
  // An empty list would pass the next check, so one known id proves that the search finds
  // something.
  expect(ids).toContain('12307')
  expect(ids.filter(id => !isPatchTaken(id))).toEqual([])
})

test('a model that loads late gets the patches from then on, once it has its reply', () => {
  usePlayer()
  const patch = { 19999: { count: { '@incr': 1 } } }
  let reply: { count: number } | undefined
  const counts: unknown[] = []
  GameTool.optData(patch)
  offerForPatches(
    19999,
    () => reply,
    () => counts.push(reply?.count),
  )
  GameTool.optData(patch)
  // The two patches before this had no reply to work on and are not made up for later: 5 + 1 gives
  // 6, and one call in all.
  reply = { count: 5 }
  GameTool.optData(patch)
  expect(counts).toEqual([6])
})

test('resets run on their side of the event, also where that empties the event bus', () => {
  const order: string[] = []
  onReturnToLogin(full => order.push(`after ${full}`))
  onReturnToLogin(() => order.push('before'), 'before')
  MsgMgr.on('CHANGESERVERS', () => {
    order.push('event')
    MsgMgr.clearAll()
  })
  GameTool.changeServer(true)
  GameTool.changeServer()
  expect(order).toEqual(['before', 'event', 'after true', 'before', 'after false'])
})
