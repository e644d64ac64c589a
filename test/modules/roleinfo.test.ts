/*
 * Opens the cards of heroes and monsters with data of the shapes that various features hand over,
 * and reads what they show. The client, the tables and the player are set up once for the file and
 * shared by the tests; all windows are closed before each one. Taps on skills lead either to the
 * real skill window or to a spied TipMgr, where only the arguments matter.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { type Node, RichText, stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Events } from '#types'
import { client } from '../client.ts'
import { usePlayer } from '../player.ts'
import { useTables } from '../tables.ts'

client.begin()
useTables()
const player = usePlayer()
const { uId } = UserModel.instance

beforeEach(() => UIMgr.clearAll())

const meet = (hero: Events['HEROINFOTIP'][0]) => client.open(UIEnums.HEROINFOTIP, 'HEROINFOTIP', hero)
const values = (window: Node) =>
  ['life', 'att', 'pDef', 'mDef'].map(value => Number(client.read(window.need(`info/lb_${value}`))))

/**
 * Together with a life of 1, four different numbers, so that a mix-up of two labels would show.
 */
const panel = { atk: 2, physicsDef: 3, magicDef: 4 }
// The first three rows bring finished attributes, each under its own names; on the expedition
// initHp counts and not the hp of 9. The last two are worked out from the tables by level and
// star, and the given hp of 5 is not used: life is 2262.
test.each([
  ['the expedition', { nodeId: 5, heroId: 1001, initHp: 1, hp: 9, ...panel }, [1, 2, 3, 4]],
  ['an escort', { escort: true, roleId: 1001, hp: 1, ...panel }, [1, 2, 3, 4]],
  ['the server', { roleId: 1001, uId: 7, heroBaseAttr: { hp: 1, ...panel } }, [1, 2, 3, 4]],
  ['his head alone', { id: 1001, lv: 0, starLv: 0 }, [1188, 188, 38, 38]],
  ['a made-up team', { roleId: 1001, lv: 11, starLv: 3, atts: { hp: 5 } }, [2262, 357, 72, 72]],
])('a hero has the attributes that he gets from %s', async (_, hero, expected) => {
  expect(values(await meet(hero))).toEqual(expected)
})

test('one’s own hero has all that his owner gave him, and his skills open with his level', async () => {
  const hero = { ...player.heroMap[1004]!, uId }
  const before = values(await meet(hero))
  // The open card keeps the old numbers, so it is closed, the equipment is put on in the player's
  // data, and the card is opened again. The difference of 49 in attack is then due to the
  // equipment alone.
  UIMgr.clearAll()
  player.heroEquipMap[1004] = { 1: { heroId: 1004, type: 1, itemId: 11104 } }
  const window = await meet(hero)
  expect(values(window)[1]! - before[1]!).toBe(49)
  expect(client.read(window.need('info/skill1/skill2/lock'))).toBe('10级')
  expect(client.read(window.need('info/skill1/skill3/lock'))).toBe('20级')
})

test('the skill of an occupation is offered, then shown as soon as it is there', async () => {
  const fitOut = vi.spyOn(TipMgr, 'occupationFitoutTip').mockReturnValue()
  const owned = player.heroMap[1004]!
  // Level 20 is what the lock of the third skill asks for, so the slot is open but still empty.
  owned.lv = 20
  player.occupSkillMap[11] = { id: 11, lv: 2 }
  owned.spSkillId = 0
  // The window gets a copy in which spSkillId is 0. The skill put on afterwards therefore has to
  // reach it through the event, which carries the owned hero.
  const window = await meet({ ...owned, uId })
  const slot = window.need('info/skill1/skill3')
  client.tap(slot)
  expect([fitOut.mock.calls, slot.need('dk_yxxq_jia').active]).toEqual([[[1004]], true])
  owned.spSkillId = 11
  MsgMgr.emit('OCCUPATIONSKILLCHANGE', owned)
  expect([client.texts(slot), slot.need('dk_yxxq_jia').active]).toEqual([['2', '破阵'], false])
})

test('an artifact shows which skills its star has opened, and each skill tells what it does', async () => {
  const weapon = { heroId: 1001, lv: 1, starLv: 0, realmLv: 0 }
  const window = await meet({ roleId: 1001, lv: 60, starLv: 12, weapon })
  const [slot] = window.need('info/shenbin/skill2').children
  // The mask lies over a skill that is not opened yet; a weapon without stars still has it on this
  // one.
  expect(slot?.need('mask/dk_common_tipsnk1').active).toBe(true)
  client.tap(window.need('info/skill1/skill1'))
  // The tap only starts the loading of the skill window: it has to be awaited, and then given time
  // to appear, before its label can be read.
  await client.loaded()
  client.step(0.5)
  expect(client.read(`${UIEnums.SKILLTIP}:info/lv`)).toBe('等级：3')
})

/** Puts a finger on the first link of a text. */
function tapLink(text: Node): void {
  // Fails at once if the text has no link, so a changed text cannot pass unnoticed.
  const link = text.need('', RichText).spans.find(span => span.link)!
  // Spans are measured within the text, while touches come in world coordinates. Half the width
  // puts the finger in the middle of the word.
  const { x, y } = text.toWorld(link.x + link.width / 2, link.y)
  stage.touches.press(1, x, y)
  stage.touches.lift(1, x, y)
  client.step(0.1)
}

test('a skill tells what its levels add and explains its terms', async () => {
  const skill = { skillid: 1001032, lv: 2, extra: '' }
  const window = await client.open(UIEnums.SKILLTIP, 'SKILLTIP', skill)
  const lines = window.need('info/rts').children.map(line => line.need('', RichText).text)
  // The lines are for the levels after the first. At level 2 the first line is reached and stands
  // in the light colour, the second is grey and ends with the stars it still needs.
  expect(lines).toHaveLength(2)
  expect(lines[0]).toMatch(/^<color=#e2e0d6>.*<link=affix:burn>.*\[灼烧\].*<\/color>$/)
  expect(lines[1]).toMatch(/^<color=#6c6c6c>.*<link=affix:burn>.*<color=#FF0E0E>\(\d星\)<\/color>$/)

  const card = window.need('buffTip')
  // The first tap opens the card, a second on the same link closes it, and a link in another text
  // opens it again. A hidden card yields false instead of its texts.
  const seen = ['info/richtext1', 'info/richtext1', 'info/rts/rich'].map(text => {
    tapLink(window.need(text))
    return card.active && client.texts(card)
  })
  const burn = ['灼烧', expect.stringContaining('法术伤害，共5次')]
  expect(seen).toEqual([burn, false, burn])
})

test('the next levels of a hero’s skill name his own stars', async () => {
  const window = await meet({ roleId: 1001, uId: 7, lv: 60, starLv: 3 })
  client.tap(window.need('info/skill1/skill1'))
  await client.loaded()
  client.step(0.5)
  const levels = client.node(`${UIEnums.SKILLTIP}:info/rts`).children
  // With 3 stars both levels are still ahead, at 7 and 10 stars. Hence the hero with 12 stars
  // above has his first skill at level 3.
  expect(levels.map(line => /(\d+)星/.exec(line.need('', RichText).text)?.[1])).toEqual(['7', '10'])
})

test('a monster shows its skills beside its card, listed once however often it is asked', async () => {
  const window = await client.open(UIEnums.MONSTERINFOTIP, 'MONSTERINFOTIP', { id: 3001, lv: 9 })
  const button = window.need('left/btn_common_xiao')
  // Three taps open, close and open the list again, with time for the movement after each. The
  // third reading must equal the first, which it would not if the skills were added a second time.
  const panels = [1, 2, 3].map(() => {
    client.tap(button)
    client.step(0.4)
    return client.texts(window.need('right'))
  })
  expect(panels[0]).toEqual([
    '技能信息',
    '普通攻击',
    expect.stringContaining('100%'),
    '主动技能',
    expect.stringContaining('使其眩晕1.5秒'),
  ])
  expect(panels.slice(1)).toEqual([[], panels[0]])
})

test('an artifact has the skills that its form lists, in whichever place; taps on skills of others open level 1', async () => {
  const showSkill = vi.spyOn(TipMgr, 'showSkillTip').mockReturnValue()
  const showOccupation = vi.spyOn(TipMgr, 'occupationTip').mockReturnValue()
  const { RoleDB, WeaponDB } = DBMgr.data
  const [first, last] = [0, -1].map(at => WeaponDB[RoleDB[1001]!.weaponID.at(at)!]!)
  const second = last!.SkillID[1]!
  // Makes the first form list only the skill that stands second in the last form. The second slot
  // must then be open although the skill is at place 0 of the list, and the first slot masked;
  // comparing by position would get both wrong.
  vi.spyOn(first!, 'SkillID', 'get').mockReturnValue([second])
  const window = await meet({ roleId: 1001, uId: 7, lv: 60, starLv: 12, spSkillId: 11, spSkillLv: 3 })
  const slots = window.need('info/shenbin/skill2').children.slice(0, 2)
  expect(slots.map(slot => slot.need('mask/dk_common_tipsnk1').active)).toEqual([true, false])
  client.tap(slots[1]!)
  client.tap(window.need('info/skill1/skill3'))
  // The hero belongs to another player and has his occupation skill at level 3, yet 1 is passed
  // on; the artifact's skill goes without any level.
  expect([showSkill.mock.calls, showOccupation.mock.calls]).toEqual([[[second]], [[1001, 11, 1]]])
})
