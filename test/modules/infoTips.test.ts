/*
 * Opens the information windows of the client on a fresh login before each test and checks them
 * from outside: texts, colours, sizes, events and the user model. A test opens a window with
 * `client.open`, which resolves to its root node, or through TipMgr, after which it waits with
 * `client.loaded()` and fetches the window by id. Nodes are then found by path, read and tapped.
 * What goes to the server needs `game.settle()` before the model shows the answer. Some tests
 * write into the table rows or the model first, because a window takes its contents from there
 * when it opens.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { Label, Node, RichText, Sprite, stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { OrnamentRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { game } from '#test/game.ts'
import type { Events } from '#types'
import { client } from '../client.ts'

/**
 * Copied at each login, so locking the player's ornament does not lock this one for the next test.
 */
const ornament: OrnamentRecord = { id: 7, configId: 501, useHeroId: 0, skillList: '13,22', isLock: false }

/** Kuafu (1004) is a strong man; of his two skills the player has one, and one of the mages. */
beforeEach(() =>
  game.login(undefined, {
    // Skill 12 is the one that Kuafu can wear, at level 2. Skill 51 must stay out of his list,
    // which the two exact entries in the fitting test show.
    edit({ info }) {
      info.ornamentsMap[7] = { ...ornament }
      info.occupSkillMap = { 12: { id: 12, lv: 2 }, 51: { id: 51, lv: 1 } }
      info.heroMap[1004]!.lv = 20
    },
  }),
)

/**
 * An empty path stands for the node itself, which is how the entries of a list are read below.
 */
const texts = (window: Node, path: string) => client.texts(window.need(path))

test('a piece of equipment tells which bonuses the worn suits give, and hands on what is to be done with it', async () => {
  const piece = (type: number, itemId: number) => ({ heroId: 1004, type, itemId })
  const data = piece(1, 11104)
  // Four pieces of unequal rank are worn, so the lines differ: the bonus for two names an orange
  // suit and those for three and four a purple one. The first two are green; the last keeps the
  // plain colour.
  UserModel.instance.heroEquipMap[1004] = { 1: data, 2: piece(2, 11205), 3: piece(3, 11305), 4: piece(4, 11402) }
  const heard = vi.fn()
  MsgMgr.on('EQUIPTIPFUN', heard)
  for (const [k, button] of ['change', 'takeOff'].entries()) {
    // The tap closes the window, so it is opened anew for the second button. The event carries
    // this payload and the button's place counted from one: 1 for `change`, 2 for `takeOff`.
    const payload = { id: 11104, data, type: 2 }
    const window = await client.open(UIEnums.EQUIPTIP, 'EQUIPTIP', payload)
    const lines = [2, 3, 4].map(count => window.need(`tip/suit/count${count}`))
    // the second-best suit gives the bonus for two, and the weakest that for three
    expect(lines.map(line => [client.read(line), line.color])).toEqual([
      ['生命加成：6%(橙色1星2件)', '#8FFF3C'],
      ['攻击加成：3%(紫色1星3件)', '#8FFF3C'],
      ['防御加成：4%(紫色1星4件)', '#E2E0D6'],
    ])
    client.tap(window.need(`tip/buttons/${button}`))
    expect([heard.mock.lastCall, UIMgr.isShow(UIEnums.EQUIPTIP)]).toEqual([[payload, k + 1], false])
  }
  // Opened by id without the data of a worn piece, the card ends with its description: no suit
  // lines follow, although the hero still wears his four pieces.
  const plain = await client.open(UIEnums.EQUIPTIP, 'EQUIPTIP', { id: 11102, type: 0 })
  expect(texts(plain, 'tip').slice(1)).toEqual([
    '类型：',
    '兵刃',
    '评分：',
    '201',
    '基础属性',
    '攻击：14',
    '寻常匠人所铸。',
  ])
})

test('a long text takes a wider card before its letters shrink, and stays on the screen', async () => {
  const item = DBMgr.row('itemsDB', 11105)!
  const looks = []
  for (const times of [1, 40, 200]) {
    // The phrase has five characters, so the card gets 5, 200 and 1000 of them. It must be set
    // before the window opens, and `clearAll` below closes the card, so that the next round builds
    // one from the new text.
    item.desc = '其状如牛，'.repeat(times)
    const card = (await client.open(UIEnums.EQUIPTIP, 'EQUIPTIP', { id: item.id, type: 0 })).need('tip')
    looks.push({ wide: card.width > 340, small: card.need('desc', Label).size < 20, fits: card.height < 720 })
    UIMgr.clearAll()
  }
  expect(looks).toEqual([
    { wide: false, small: false, fits: true },
    { wide: true, small: false, fits: true },
    { wide: true, small: true, fits: true },
  ])
})

test('an ornament counts its skills, and is locked and unlocked by the server', async () => {
  const closed = vi.fn()
  const data = UserModel.instance.ornamentMap[7]!
  const window = await client.open(UIEnums.ORNAMENTTIP, 'ORNAMENTTIP', { data, type: 2, callBack: closed })
  expect([client.read(window.need('info/quality/score')), texts(window, 'info/skills')]).toEqual([
    '650 ',
    ['饰品技能', '灵犀', '暴击率提高12%。', '避尘', '受到的伤害减少6%。'],
  ])
  const lock = window.need('info/quality/lock')
  // The ornament starts unlocked, so the first tap locks it and the second unlocks it. Settling
  // lets the server's answer reach the model; the icon ends in 1 when locked and in 2 when not.
  for (const isLock of [true, false]) {
    client.tap(lock)
    await game.settle()
    expect(UserModel.instance.ornamentMap[7]?.isLock).toBe(isLock)
    expect(lock.need('', Sprite).src).toBe(`ui/public#icon_common_xiaosuo${isLock ? 1 : 2}`)
  }
  client.tap(window.need('info/skills/skill2/img'))
  await client.loaded()
  client.step(0.5)
  expect(texts(client.window(UIEnums.ORNAMENTSKILLTIP), 'info')).toContain('等级：2')
  UIMgr.hide(UIEnums.ORNAMENTTIP)
  // Counted over the whole test: neither the lock nor the window of the skill may have called back
  // before the ornament's own window was hidden.
  expect(closed).toHaveBeenCalledOnce()
})

test.each([
  [12_301, 1, ['饰品技能', '附带技能：随机一项（蓝色）']],
  [501, 2, ['饰品技能', '附带技能：随机一项（橙色及以下）', '附带技能：随机一项（橙色及以下）']],
  [301, 0, []],
])('a kind of ornaments tells which skills it may have: %s', async (id, skillQuantity, hints) => {
  // An id above 12000 leads to the row of its remainder: 12301 % 12000 = 301, while 501 and 301
  // stay as they are. Two cases therefore share row 301, and each sets its own quantity; with 0
  // even the heading is gone.
  Object.assign(DBMgr.data.ornamentsDB[id % 12_000]!, { skillQuantity })
  TipMgr.ornamentPreviewTip(id)
  await client.loaded()
  expect(texts(client.window(UIEnums.ORNAMENTPREVIEWTIP), 'info/skills')).toEqual(hints)
})

const GREY = '#979485'
test.each([
  ['none', 0, [GREY, GREY, GREY]],
  ['the first', 1, ['#E2E0D6', GREY, GREY]],
  ['the second', 2, ['#E2E0D6', '#E2E0D6', GREY]],
])('an occupation skill is grey above the level that is reached: %s', async (_, spSkillLv, colors) => {
  const asked = { heroId: 1004, spSkillId: 12, spSkillLv, isActiveBth: false }
  const window = await client.open(UIEnums.OCCUPATIONTIP, 'OCCUPATIONSKILLTIP', asked)
  const lines = [window.need('info/text'), ...window.need('info/levels/rows').children]
  // The colour is taken from the tag that opens the rich text. Level 1 lights the main text, level
  // 2 also the first row, and a line is grey exactly when it ends in the note that it is locked.
  expect(lines.map(line => /^<color=(.*?)>/.exec(line.need('', RichText).text)?.[1])).toEqual(colors)
  expect(lines.map(line => client.read(line).endsWith('(未解锁)'))).toEqual(colors.map(color => color === GREY))
})

test('a hero takes a skill that his owner has, and grows stronger by it', async () => {
  const toast = vi.spyOn(TipMgr, 'showTip').mockReturnValue()
  const rise = vi.spyOn(TipMgr, 'fightUp').mockReturnValue()
  const changed = vi.fn()
  MsgMgr.on('OCCUPATIONSKILLCHANGE', changed)
  const hero = () => UserModel.instance.info.heroMap[1004]!
  // Without a skill fitted beforehand, the rise in strength is the full battlePower of the new
  // one.
  hero().spSkillId = 0
  const own = { heroId: 1004, spSkillId: 12, spSkillLv: 2, isActiveBth: true }
  const tip = await client.open(UIEnums.OCCUPATIONTIP, 'OCCUPATIONSKILLTIP', own)
  client.tap(tip.need('info/change'))
  await client.loaded()
  client.step(0.5)
  const list = client.window(UIEnums.OCCUPATIONSKILLFITOUTTIP).need('scrollview/view/content')
  const [locked, owned] = list.children
  client.tap(locked!.need('locked'))
  expect([toast.mock.calls, list.children.map(entry => texts(entry, ''))]).toEqual([
    [['专属英雄：夸父']],
    [
      ['破阵', '等级：1', '未解锁'],
      ['斗志', '等级：2', '装配'],
    ],
  ])
  // Taken before the skill is fitted, since `fightUp` is expected to get the old strength and the
  // gain, not the new total.
  const before = AttMgr.myHeroFight(1004)
  client.tap(owned!.need('equip'))
  await game.settle()
  expect(changed).toHaveBeenCalledWith(hero())
  const gain = DBMgr.data.SkillDB[50122]!.battlePower
  expect([hero().spSkillId, UIMgr.isShow(UIEnums.OCCUPATIONSKILLFITOUTTIP)]).toEqual([12, false])
  expect(rise.mock.calls).toEqual([[before, gain]])
})

test('the tutorial takes the skill that it points at; one that the server refuses leaves the list open', async () => {
  const toast = vi.spyOn(TipMgr, 'showTip').mockReturnValue()
  // Written into the client's model alone, so the list offers skill 11 while the server does not
  // know it. Its refusal must show a toast and keep the list open.
  UserModel.instance.occupSkillMap[11] = { id: 11, lv: 1 }
  const heroId = { heroId: 1004 }
  const window = await client.open(UIEnums.OCCUPATIONSKILLFITOUTTIP, 'OCCUPATIONSKILLFITOUTTIP', heroId)
  MsgMgr.emit('OCCUPATIONSKILLFITOUTTIPGUIDE', window.need('scrollview/view/content').children[0]!.need('equip'))
  await game.settle()
  expect(toast).toHaveBeenCalledWith('尚未拥有')
  expect(UIMgr.isShow(UIEnums.OCCUPATIONSKILLFITOUTTIP)).toBe(true)
})

const creature = { id: 1, creaturNo: 101, creaturGroup: 1, quality: 4 }
test.each([
  [1, 103, ['通晓万物', '类型：技能', 'Lv.2', '为全体同伴恢复生命上限12%的生命，并使其伤害减免提高21%，持续6秒。']],
  [2, 103, ['灵光', '类型：技能', 'Lv.4', expect.stringContaining('属性分给每名英雄')]],
  [3, 101, ['辟邪', '类型：技能', expect.stringContaining('2星解锁')]],
])('a creature’s skill %s tells its level and what it does', async (state, star, expected) => {
  const curCreaturStarupTb = DBMgr.data.CreaturStarupDB[star]!
  const creaturData = creature as Events['CREATURSKILLTIP'][0]['creaturData']
  const skill = { curCreaturStarupTb, state, creaturData }
  expect(texts(await client.open(UIEnums.CREATURSKILLTIP, 'CREATURSKILLTIP', skill), 'info')).toEqual(expected)
})

test('a talent is told beside its icon, but never off the screen', async () => {
  const touchTarget = stage.canvas.add(new Node('talent'))
  // The canvas has its origin in the middle, whereas world bounds run from 0 to 1280 and 720. A
  // talent at (-630, 350) is thus ten units from two edges, and its window has to move inwards.
  for (const [x, y] of [
    [300, -100],
    [-630, 350],
    [630, -350],
  ] as const) {
    touchTarget.place(x, y)
    const talent = { touchTarget, talentId: 5 }
    const window = await client.open(UIEnums.CREATURTALENTTIP, 'CREATURTALENTTIP', talent)
    const box = window.need('info').worldBounds
    expect([box.x >= 0, box.y >= 0, box.x + box.width <= 1280, box.y + box.height <= 720]).toEqual(Array(4).fill(true))
    UIMgr.clearAll()
  }
})

test('a herb lists the elements that it has, and can be chosen where that is offered', async () => {
  const chosen = vi.fn()
  MsgMgr.on('MEADICINALMATERIALTIPSELECT', chosen)
  TipMgr.itemTip(25001)
  await client.loaded()
  client.step(0.5)
  const read = () => client.window(UIEnums.MEADICINALMATERIALTIP)
  expect(texts(read(), 'info').slice(4)).toEqual(['药材属性', '木：1', '火：3'])
  UIMgr.hide(UIEnums.MEADICINALMATERIALTIP)
  await client.open(UIEnums.MEADICINALMATERIALTIP, 'MEADICINALMATERIALTIP', { id: 25001, showBtn: true })
  client.tap(read().need('info/select'))
  expect([chosen.mock.calls.length, UIMgr.isShow(UIEnums.MEADICINALMATERIALTIP)]).toEqual([1, false])
})

test('a window answers the first question that it can, and no other before it closes', async () => {
  const told = () => client.read(`${UIEnums.EQUIPTIP}:tip/quality/name`)
  // Asked in one go, before the window has loaded. Item 1 gives no equipment card, so 11102 is the
  // first that can be answered, and 11105 is dropped because the window is then taken.
  for (const id of [1, 11102, 11105]) TipMgr.equipTip(id)
  await client.loaded()
  expect(told()).toBe('青铜剑')
  UIMgr.hide(UIEnums.EQUIPTIP)
  TipMgr.equipTip(1)
  await client.loaded()
  expect(UIMgr.isShow(UIEnums.EQUIPTIP)).toBe(false)
  // Read without waiting, as the window has been loaded once; that nothing came of item 1 must not
  // block this request.
  TipMgr.equipTip(11105)
  expect(told()).toBe('玄天剑')
})
