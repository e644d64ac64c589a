/*
 * Checks the views that show a hero, a player or a choice of teams: a head, an avatar, a name tag
 * and two kinds of tabs. Client, tables and player are set up once for all tests; each test then
 * puts its view on the shared canvas, feeds it records and reads back texts, pictures and active
 * parts. Tips are replaced by spies, so a tap is judged by the call it causes. The canvas is
 * emptied after each test, since a view left there could still take touches.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { PlayerAvatar } from '#common/PlayerAvatar.ts'
import { TeamTab } from '#common/TeamTab.ts'
import { TeamTab2 } from '#common/TeamTab2.ts'
import { TouXian } from '#common/TouXian.ts'
import { Label, make, type Node, Skeleton, Sprite, sendTouch, stage } from '#engine'
import { Avatar, NameTag } from '#kit'
import { TipMgr } from '#managers/TipMgr.ts'
import { RoleHeadView } from '#modules/HeroView/RoleHeadView.ts'
import { client } from '../client.ts'
import { usePlayer } from '../player.ts'
import { useTables } from '../tables.ts'

client.begin()
useTables()
usePlayer()

afterEach(() => stage.canvas.clear())

const show = <T extends Node>(node: T): T => stage.canvas.add(node)
/** Names of all pictures that show, from back to front. */
const pictures = (node: Node): string[] => {
  // A switched-off node gives neither its own picture nor those below it, so leftovers of an
  // earlier record count only if they would be seen.
  const name = node.activeInTree ? node.get(Sprite)?.frame?.name : undefined
  return [...(name ? [name] : []), ...(node.activeInTree ? node.drawOrder.flatMap(pictures) : [])]
}

test('a head that is used again shows nothing of the one before', () => {
  const head = show(RoleHeadView.create())
  head.show(3001, 120, 0)
  const boss = pictures(head)
  head.show(1001, 60, 9)
  const hero = pictures(head)
  // Level and stars are 0 this time, yet the pictures must equal those of the first call, when the
  // level was 120.
  head.show(3001, 0, 0)
  expect(pictures(head)).toEqual(boss)
  expect(boss).toEqual(['quality06', 'Monster_yayu', 'dk_common_soulinguai2', 'dk_common_zhongzu6'])
  expect(hero).toContain('icon_common_lieshou')
  // Nine stars are drawn as three pictures of this kind, not as nine.
  expect(hero.filter(name => name === 'img_common_starxiao2')).toHaveLength(3)
  expect(client.texts(head)).toEqual([])
})

test('a head tells of whom it shows when it is asked to, with what its holder knows', () => {
  const hero = vi.spyOn(TipMgr, 'heroInfoTip').mockReturnValue()
  const monster = vi.spyOn(TipMgr, 'MonsterInfoTip').mockReturnValue()
  const head = show(RoleHeadView.create())
  head.show(1001, '12', 3)
  expect(() => client.tap(head)).toThrow('does not hear touches')
  head.showTip = true
  client.tap(head)
  head.data = { roleId: 1001, uId: -3 }
  client.tap(head)
  head.data = undefined
  head.show(2001, 5)
  client.tap(head)
  // The level '12' arrives as a number and missing stars as 0. While data is set, it is handed on
  // in place of the record built by show.
  expect(hero.mock.calls).toEqual([[{ id: 1001, lv: 12, starLv: 3 }], [{ roleId: 1001, uId: -3 }]])
  expect(monster.mock.calls).toEqual([[{ id: 2001, lv: 5, starLv: 0 }]])
})

test('an avatar shows what a record has and forgets it with the next one', () => {
  const node = show(make(<Avatar />))
  const avatar = node.need('', PlayerAvatar)
  avatar.updateView(7, 3, 12, '2', 1, true, '12')
  expect(client.texts(node)).toEqual(['00012', '12'])
  expect(node.need('headFrame', Skeleton).src).toBe('headFrames/frame_cloud')
  expect(node.need('head/icon', Sprite).src).toBe('icon/Hero_jingwei')
  // An id of 999 falls back to the traveller's picture, and null, 0 or an empty text switches its
  // part off instead of keeping the old value.
  avatar.updateView(7, 999, null, 0, null, true, '')
  expect(client.texts(node)).toEqual([])
  expect(['headFrame', 'headTitle', 'lvNode'].filter(part => node.need(part).active)).toEqual([])
  expect(node.need('head/icon', Sprite).src).toBe('icon/Head_traveller')
})

test('a tap on an avatar opens the other player, once, and never oneself', () => {
  const friend = vi.spyOn(TipMgr, 'friendTip').mockReturnValue()
  const rival = vi.spyOn(TipMgr, 'multiInfo').mockReturnValue()
  const node = show(make(<Avatar />))
  const avatar = node.need('', PlayerAvatar)
  // The same avatar is filled again and again, so a listener added by each updateView would show
  // up as extra calls. The id is passed on as it came, 7 or '7'.
  for (const player of [7, '7', 10001]) {
    avatar.updateView(player, 3, null, 0)
    sendTouch(node)
  }
  // The last argument, false, turns the tap off, so 8 is missing from the calls.
  avatar.updateView(8, 3, null, 0, null, false)
  sendTouch(node)
  avatar.isMultiPvp = true
  avatar.updateView(9, 3, null, 0)
  sendTouch(node)
  expect([friend.mock.calls, rival.mock.calls]).toEqual([[[7], ['7']], [[9]]])
})

test('a name tag shows title, name or both, and grey titles in grey', () => {
  const node = show(make(<NameTag />))
  const tag = node.need('', TouXian)
  const read = (...[title, name, grey]: Parameters<TouXian['updateView']>) => {
    tag.updateView(title, name, grey)
    return [...client.texts(node), ...pictures(node)]
  }
  expect(read(0, '云中君')).toEqual(['云中君'])
  // The name is left out here, which must hide the one set by the call before.
  expect(read(5)).toEqual(['通玄真人', 'dk_common_chenghao5'])
  expect(read(5, '云中君', true)).toEqual(['通玄真人', '云中君', 'dk_common_chenghao0'])
  expect(node.need('tag/name', Label).outline).toBe('#6e6e6e')
})

test('team tabs report each choice once', () => {
  const chosen: string[] = []
  const strip = (...parts: ('img' | 'bg' | 'lb1')[]) =>
    show(
      make(
        <node>
          {[1, 2, 3].map(k => (
            <node name={`tab${k}`} w={50} h={50} x={60 * k}>
              {parts.map(name => (name === 'lb1' ? <label name={name} text={`${k}`} /> : <sprite name={name} />))}
            </node>
          ))}
          {parts.includes('img') &&
            [1, 2, 3].map(k => <label name={`lb${k}`} text={`${k}`} outline="#000000" y={60} />)}
        </node>,
      ),
    )
  // Here the labels lb1 to lb3 stand beside the tabs, while the second strip has a label inside
  // each tab.
  const report = strip('img')
  // The constructor reports tab 1 by itself; the second tap on tab2 adds nothing.
  new TeamTab(report, k => chosen.push(`report ${k}`))
  for (const tab of ['tab2', 'tab2', 'tab1']) client.tap(report.need(tab))
  expect(report.need('lb1', Label).outline && !report.need('lb2', Label).outline).toBe(true)
  report.destroy()

  const lineup = strip('bg', 'lb1')
  const tabs = new TeamTab2(lineup)
  tabs.init(k => chosen.push(`line-up ${k}`), 1, 2)
  expect(lineup.need('tab3').active).toBe(false)
  for (const tab of ['tab1', 'tab2', 'tab2']) client.tap(lineup.need(tab))
  // Setting the index from code changes the picture but reports nothing, and neither did init, so
  // the line-up adds a single entry.
  tabs.index = 1
  expect(lineup.need('tab1/bg', Sprite).src).toBe('ui/embattle1#dk_buzhen_cebian1')
  expect(chosen).toEqual(['report 1', 'report 2', 'report 1', 'line-up 2'])
})
