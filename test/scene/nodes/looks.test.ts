/*
 * Checks what is drawn on and above fighters: effects of buffs, health bars, names of skills and
 * the banner for kills. Rows made by `look` or `cast` are given to a fighter, time is moved on
 * with `play` or `frames`, and the nodes are then read for place, scale, animation and visibility.
 * Effects hang on the fighter or on the scene's hub, so tests look in the place that the row
 * chooses. `SceneModel` is shared by all tests, which is why a changed mode is put back.
 */
import { describe, expect, test } from 'vitest'
import { KillNum } from '#common/KillNum.ts'
import { SktBase } from '#common/SktBase.ts'
import { type Node, Sprite, stage } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { BuffLook } from '#scene/fighter/BuffVisuals.ts'
import { EffectType } from '#scene/kinds.ts'
import { end, heard, hit, hold } from '../arena.ts'
import { effect } from '../rows.ts'
import { cast, fighter, foe, frames, play, still } from './staged.ts'

/**
 * `effect` stores a row and gives its id, which is then used to fetch that row. Columns passed in
 * come last and so replace the looping default.
 */
const look = (columns: Partial<Row<'SkillEffectDB'>>) =>
  DBMgr.data.SkillEffectDB[
    effect(EffectType.Marker, [], { vfxBuff: 'jueseqiu', vfxBuffType: BuffLook.Looping, ...columns })
  ]!
const effectsOn = (node: Node) => node.children.filter(child => child instanceof SktBase)

describe('effects on a fighter', () => {
  // A pair without a kind in front is a range, and the effect lies in its middle: -20 and 40 give
  // 10. In the fourth row the height is divided by the fighter's scale, 40 / 0.8 = 50, while the
  // 30 is kept.
  test.each([
    ['1', 1, [0, 150]],
    ['2', 1, [0, 75]],
    ['3', 1, [0, 0]],
    ['5|30|40|1', 0.8, [30, 50]],
    ['-20|40', 1, [10, 0]],
  ])('"%s" on a fighter of scale %d lies at %j', (vfxBuffPos, scale, at) => {
    const hero = fighter()
    hero.scale = scale
    hero.buffEffect(look({ vfxBuffPos, vfxBufffixed: 1 }), true)
    expect(effectsOn(hero).map(({ x, y }) => [x, y])).toEqual([at])
  })

  test('more stacks change its animation, but neither its number nor its size', () => {
    const hero = still(fighter())
    hero.scale = 2
    const row = look({ vfxparam: ['one', 'two'], vfxBufffixed: 1 })
    for (const stacks of [1, 2, 3]) hero.buffEffect(row, true, stacks)
    play(10)
    // Three stacks leave one node. With two animations listed, the third stack stays on 'two', and
    // the scale 0.5 cancels the fighter's 2.
    expect(effectsOn(hero).map(node => [node.skt.animation, node.scale])).toEqual([['two', 0.5]])
    hero.buffEffect(row, false)
    expect(effectsOn(hero)).toEqual([])
  })

  test('one opens and then loops, one goes by itself, and a mark stays until his death', () => {
    const hero = still(fighter())
    hero.buffEffect(look({ vfxBuffType: BuffLook.OpensThenLoops }), true)
    hero.buffEffect(look({ vfxBuffType: BuffLook.Once }), true)
    hero.buffEffect(look({ vfxBuff: '', vfxCommonBuff: 'jueseqiu' }), true)
    play(10)
    const marks = hero.need('buffs')
    // Of the first two effects one is left after ten seconds, in its loop. The mark lies in the
    // node 'buffs' and is counted there.
    expect([effectsOn(hero).map(node => node.skt.animation), marks.children.length]).toEqual([['xunhuan'], 1])
    hero.die()
    expect(marks.children).toEqual([])
  })

  test('each bearer takes back his own effect from the stage, also when he is destroyed', () => {
    const [first, second] = [foe(100), foe(400)]
    const row = look({ vfxBuffPos: '5|30|40|0' })
    first.buffEffect(row, true)
    second.buffEffect(row, true)
    second.buffEffect(row, false)
    // This effect lies on the stage and not on its bearer, so its place is 100 + 30 = 130. Taking
    // back the second bearer's must not remove the first one's.
    expect(effectsOn(SceneModel.scene!.hub).map(node => node.x)).toEqual([130])
    first.destroy()
    expect(effectsOn(SceneModel.scene!.hub)).toEqual([])
  })

  test('an orbit has a node for each stack, which passes behind him at the top', () => {
    const hero = still(fighter())
    const row = look({ vfxBuffType: BuffLook.Orbit })
    hero.buffEffect(row, true, 2)
    frames(25)
    // The two nodes lie opposite each other around a centre at 75, one 100 below and one 100
    // above. The upper one has the negative z that puts it behind him.
    expect(effectsOn(hero).map(({ y, z }) => [Math.round(y), z])).toEqual([
      [-25, 999],
      [175, -999],
    ])
    hero.buffEffect(row, false)
    expect(effectsOn(hero)).toEqual([])
  })

  test('the stars of a stun show for as long as it lasts', () => {
    const hero = fighter()
    const stun = hold(hero, EffectType.Stun)
    // Counts active nodes, so stars that are merely hidden after the stun are counted as gone.
    const shown = () => effectsOn(hero).filter(node => node.active).length
    expect(shown()).toBe(1)
    end(hero, stun)
    frames(1)
    expect(shown()).toBe(0)
  })

  test('one who dies under a shock is seen to fall', () => {
    const fallen = heard('ENEMYDIE')
    const monster = foe(300)
    monster.vo.isVertigo1 = true
    monster.idle()
    // Under the shock his own figure is invisible and an effect stands in for it; death has to
    // bring the figure back, or nobody would see him fall.
    expect(monster.skt.node.opacity).toBe(0)
    hit(monster, monster, 99_999)
    play(2)
    expect([monster.skt.node.opacity, effectsOn(monster), fallen.length]).toEqual([255, [], 1])
  })

  test('icons are announced for the own side, not for common monsters', () => {
    const icons = heard('HPBARBUFF')
    const row = look({ vfxBuffIcon: ['buff_any'] })
    const hero = fighter()
    for (const bearer of [hero, foe(300)]) bearer.buffEffect(row, true, 2)
    expect(icons).toEqual([[row, true, hero, 2]])
  })
})

describe('bars and banners', () => {
  test('a bar shows from the first hit on; those of a crowd stack, and sink again when it parts', () => {
    const [first, second] = [still(foe(0)), still(foe(0))]
    expect(first.health.bar?.active).toBe(false)
    hit(second, first, 5000)
    play(1)
    // Two foes on one spot: the second bar is lifted by 15, from 150 to 165, so that both can be
    // read.
    expect([first.health.bar?.need('fill').width, first.health.bar?.y, second.health.bar?.y]).toEqual([44, 150, 165])
    // The second foe goes 600 pixels away, then both come 120 closer. They end 360 apart, where
    // neither bar needs to make room.
    frames(120, () => (second.x += 5))
    frames(120, () => (first.x += 1))
    frames(120, () => (second.x -= 1))
    play(1)
    expect([first.health.bar?.y, second.health.bar?.y]).toEqual([150, 150])
  })

  test('names of skills stack upwards, read from left to right on an enemy, and go after a second', () => {
    const monster = still(foe(300))
    const banners = () => monster.children.filter(node => node.name === 'SkillShow').map(({ y, scaleX }) => [y, scaleX])
    const skill = cast()
    monster.skillShow(skill)
    monster.skillShow(cast(), '#ff0000')
    // a skill with several targets asks for each of them
    monster.skillShow(skill)
    // The older name moved up by 52, from 240 to 292. The negative scale makes up for the mirrored
    // figure of an enemy, and the third call adds no banner because that skill is already shown.
    expect(banners()).toEqual([
      [292, -1.25],
      [240, -1.25],
    ])
    play(1.1)
    expect(banners()).toEqual([])
  })

  test('a new name lifts those of the fighters beside him, and no others', () => {
    const near = [300, 360, 420].map(x => still(foe(x)))
    const far = still(foe(900))
    for (const one of [far, ...near]) one.skillShow(cast())
    // At 300 the name is lifted twice, 240 + 2 * 52 = 344, and at 360 once. The foe at 900 spoke
    // first but is too far away to be moved.
    expect([far, ...near].map(one => one.need('SkillShow').y)).toEqual([240, 344, 292, 240])
  })

  test('the world boss has them on his figure, which stands ahead of his place', () => {
    SceneModel.mode = { hugeEnemies: true }
    const boss = still(foe(300))
    boss.skillShow(cast())
    const { x, y } = boss.need('SkillShow')
    expect([x, y]).toEqual([350, 300])
    // Puts the shared mode back, since later fighters would otherwise be treated as huge as well.
    SceneModel.mode = {}
  })

  test('kills that come at once are counted one after another, then the banner leaves', () => {
    const banner = stage.canvas.add(new KillNum())
    const shown = new Set<string>()
    // Gives the name of the picture without its first 11 characters, or an empty string for a
    // hidden piece.
    const read = (piece: string) => (banner.need(piece).active ? banner.need(piece, Sprite).frame?.name.slice(11) : '')
    for (const count of [2, 3, 12]) banner.show(count)
    frames(30, () => shown.add(`${read('tens')} ${read('units')}`))
    // A set keeps the order of first appearance and drops repeated frames, so this is the sequence
    // of the counts. Below ten the tens are hidden, which leaves the blank in front.
    expect([...shown]).toEqual([' zi2', ' cheng3', 'hong1 hong2'])
    play(1.5)
    expect(banner.active).toBe(false)
    banner.destroy()
  })
})
