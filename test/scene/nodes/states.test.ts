/*
 * Follows single fighters through their states: deciding and walking, attacking, being thrown,
 * dying and being raised. Figures come from staged.ts, where a plain strike takes 100 health, and
 * many are locked with still so that nothing but the test's own calls makes them act. Time then
 * passes in frames, and the tests read the list of animations, the position, the health lost and
 * the messages heard. Some set SceneModel.mode to lend the scene the rules of a special fight.
 */
import { describe, expect, test, vi } from 'vitest'
import { CampEnums } from '#enums/CampEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { SkillCDMgr } from '#managers/SkillCDMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { SkillModel } from '#model/SkillModel.ts'
import { exeSkillNow } from '#scene/casting/casts.ts'
import { EffectType, SkillType } from '#scene/kinds.ts'
import { Pet } from '#scene/Pet.ts'
import { ActionType } from '#scene/skills/kinds.ts'
import { game } from '#test/game.ts'
import { end, heard, hit, hold, lost, place } from '../arena.ts'
import { animationsIn, cast, FRAME, fighter, foe, frames, play, still } from './staged.ts'

describe('deciding and walking', () => {
  test('two sides walk up to each other, meet once, keep their distance and fight to the death', () => {
    const met = heard('FACETOFACE')
    const fallen = heard('ENEMYDIE')
    const hero = fighter(0)
    const monster = foe(900, {}, { hp: 300 })
    // The gap is checked after each frame as long as the monster lives, since its front means
    // nothing for keeping distance once it has fallen. The 420 frames are seven seconds.
    frames(420, () => monster.isDie || expect(monster.front - hero.front).toBeGreaterThanOrEqual(50))
    expect([met.length, fallen.length, monster.valid]).toEqual([1, 1, false])
    expect(lost(hero)).toBeGreaterThan(0)
    expect(hero.animationName).toBe('wait')
  })

  test('between two plain attacks he stands, and does not tread on the spot', () => {
    const hero = fighter(0, { AtkDormantDuration: 2000 })
    still(foe(190))
    expect(animationsIn(2.2, hero)).toEqual(['wait', 'atk', 'wait', 'atk'])
  })

  test("a duel's introduction holds its fighters, and not the heroes who march outside it", () => {
    const [duellist, marcher] = [fighter(0), fighter(100)]
    marcher.isHangUp = true
    SceneModel.mode = { duel: { isHeld: () => true, heroes: () => [], hasFallen: () => false, lentSkills: () => [] } }
    for (const one of [duellist, marcher]) one.update(FRAME)
    // Cleared before the expectation, so that a failed check does not leave the duel in force for
    // the next test.
    SceneModel.mode = {}
    expect([duellist._updatetime, marcher._updatetime]).toEqual([0, FRAME])
  })

  test('an archer steps back from an enemy who is too near, then shoots', () => {
    const archer = fighter(0, { occupation: 4, range: 600 })
    still(foe(200))
    expect(animationsIn(1, archer)).toEqual(['wait', 'move', 'wait', 'move', 'atk'])
    // He gives way by 0.3 of his range of 600, which puts him near -180.
    expect(Math.abs(archer.x + 0.3 * 600)).toBeLessThan(10)
  })

  test('a monster rests after an attack, the shorter the faster it is', () => {
    const monster = foe(150, {}, { atkSpeed: 20_000 })
    monster.idle()
    // With AIWaiTime at [1000, 1000] and twice the usual attack speed the rest is 0.5. Coming to a
    // stand after a walk, as below, brings no rest at all.
    expect(monster.idleState.time).toBe(0.5)
    monster.move()
    monster.idle()
    expect(monster.idleState.time).toBe(0)
  })

  test('a waiting boss wakes when a hero comes within 640 pixels', () => {
    const woken = heard('BOSSPROFACE')
    const hero = still(fighter(0))
    const boss = foe(641, { objectType: CampEnums.SPBOSS })
    play(1)
    expect([boss.x, woken.length]).toEqual([641, 0])
    // One pixel makes the difference: at 641 the boss slept for a whole second, and at exactly 640
    // it wakes, so the limit itself counts as near.
    hero.x = 1
    play(1)
    expect(boss.x).toBeLessThan(641)
    expect(woken).toHaveLength(1)
  })

  test('a queued cast waits while he walks up, and while he is stunned', () => {
    const hero = fighter(0)
    hero.target = still(foe(700))
    frames(1)
    hero.list.push({ skillid: cast().skillID })
    const stun = hold(hero, EffectType.Stun)
    // The stun shows before the first frame has passed and is the only animation, so neither the
    // walk nor the queued cast gets through.
    expect(animationsIn(1, hero)).toEqual(['stun'])
    end(hero, stun)
    expect(animationsIn(2, hero).slice(-2)).toEqual(['move', 'blow'])
    expect(hero.list).toEqual([])
  })

  test('a monster casts its skills in turn, passes over one that cools down, and spends its energy', () => {
    const [first, second, third] = [cast().skillID, cast().skillID, cast().skillID]
    const monster = foe(150, { activeSkillLvGroupId: [first!, second!, third!] }, { Recharge: 10 })
    frames(70)
    // Seventy frames are about 1.17 seconds, yet the energy is 10 and not 11.7: it is filled in
    // steps, not a little each frame.
    expect(monster.energy).toBeCloseTo(10)
    // The cooldown is kept under the monster's own tempid together with the skill, so it holds
    // back the second skill for this monster.
    SkillCDMgr.setCd(SkillCDMgr.lineKey(monster.vo.tempid, second!, 0), 9)
    const casts = [0, 1, 2].map(() => {
      monster.energy = 100
      monster.atk(monster.canUseSkillid())
      return [monster.atkState.skill?.skillID, monster.energy]
    })
    expect(casts).toEqual([first, third, first].map(id => [id, 0]))
  })

  // The pet may trail the team by 200 at most. From 300 it comes up to 600 - 200 = 400, from 550
  // it falls back towards the same point, and at 450 it is 150 behind and may stay.
  test.each([
    [300, 400],
    [550, 400],
    [450, 450],
  ])('a pet at %i with its team at 600 goes to %i', (from, to) => {
    still(fighter(550))
    Object.assign(DBMgr.data.CreaturroleDB[101]!, { distance: 200 })
    const pet = place(new Pet(), { creaturNo: 101, creaturGroup: 1, star: 1, lv: 1, camp: CampEnums.SELFCAMP }, from)
    play(1)
    expect([Math.abs(pet.x - to) <= 100, pet.animationName]).toEqual([true, 'wait'])
    expect(600 - pet.x).toBeLessThanOrEqual(200)
  })
})

describe('attacks', () => {
  // After the parameters come the animations in order, the distance covered and the number of
  // strikes. The dash with [200, 300, 100], for example, goes 200 pixels and strikes three times.
  test.each([
    ['plain', ActionType.Plain, [], ['blow', 'wait'], 0, 1],
    ['dash', ActionType.Dash, [200, 300, 100], ['blow', 'wait'], 200, 3],
    ['jump', ActionType.Jump, ['air', 'land'], ['blow', 'air', 'land', 'wait'], 400, 3],
    ['rush', ActionType.Rush, [300, 1500, 'run', 'halt'], ['blow', 'run', 'halt', 'wait'], 300, 2],
    ['charge', ActionType.Charge, [200, 200, 600, 0.5, 'run', 'slide'], ['blow', 'run', 'slide', 'wait'], 220, 1],
    ['dash loop', ActionType.DashLoop, [300, 1500, 500, 'run', 'halt'], ['blow', 'run', 'halt', 'wait'], 300, 4],
  ])('a %s goes its way, to either side, and ends', (_, actionType, actionParam, animations, way, strikes) => {
    const skill = cast({ actionType, actionParam })
    const hero = still(fighter(0))
    const monster = still(foe(3000))
    // Each is the other's target, so the same skill runs once to the right and once to the left: a
    // way of 200 ends at 200 for the hero and at 2800 for the monster.
    hero.target = monster
    monster.target = hero
    for (const [caster, x] of [
      [hero, way],
      [monster, 3000 - way],
    ] as const) {
      // A new listener for each caster, so that the second count does not include the first one's
      // strikes.
      const struck = heard('EXESKILL')
      caster.atk(skill.skillID)
      expect(animationsIn(4, caster)).toEqual(animations)
      expect(Math.abs(caster.x - x)).toBeLessThan(10)
      expect(struck).toHaveLength(strikes)
    }
  })

  test('the strikes of one attack damage each enemy once', () => {
    const monster = still(foe(400))
    still(fighter(0)).atk(cast({ actionType: ActionType.Dash, actionParam: [100, 300, 50] }).skillID)
    play(1)
    expect(lost(monster)).toBe(100)
  })

  test('a dash that follows another skips its opening, and ends even if its loop never strikes', () => {
    const { skillID } = cast({ actionType: ActionType.DashLoop, actionParam: [300, 1500, 500, 'run', 'halt'] })
    const hero = still(fighter(0))
    hero.atk(skillID)
    hero.atk(skillID)
    frames(1)
    // The second cast shows run and not blow after one frame, and canNext is open already.
    expect([hero.animationName, hero.canNext]).toEqual(['run', true])
    play(4)
    expect(hero.isAtk).toBe(false)
  })

  test('a cast during a skill waits for its follow-up window; one during a plain attack does not wait', () => {
    const hero = still(fighter(0))
    hero.atk(hero.canUseSkillid())
    exeSkillNow(cast({ action: 'first' }), hero)
    exeSkillNow(cast({ action: 'second' }), hero)
    // The list starts with first and not with atk: the plain attack gave way at once, while second
    // had to wait for its turn.
    expect(animationsIn(3, hero)).toEqual(['first', 'second', 'wait'])
  })

  test('an instant skill acts at once and ends the plain attack that it meets', () => {
    const hero = still(fighter(0))
    const monster = still(foe(200))
    hero.atk(hero.canUseSkillid())
    hero.atk(cast({ action: '' }, { skillType: SkillType.Instant }).skillID)
    // No frame has passed, so the 100 comes from the instant skill alone. A second later it is
    // still 100, because the plain attack was ended before it could strike.
    expect([lost(monster), hero.isNormalAtk]).toEqual([100, true])
    play(1)
    expect([lost(monster), hero.isAtk]).toEqual([100, false])
  })

  test('after a piece of the story that took his attack, he fights on', () => {
    const check = vi.spyOn(PlotMgr, 'check').mockReturnValueOnce(true as never)
    const hero = still(fighter(0))
    hero.atk(hero.canUseSkillid())
    // The story takes over by answering true, and the fourth argument is what it calls when it is
    // done. Calling it here must release the hero from his attack.
    const ended: unknown = check.mock.calls[0]?.[3]
    if (typeof ended === 'function') ended()
    expect(hero.isAtk).toBe(false)
  })

  test('a skill without its row, or without its look, is passed over with a warning', () => {
    const hero = still(fighter(0))
    // The first id has no skill row. The second has one, but its action leads to no look. Each
    // must bring exactly one warning and leave him free to act.
    for (const id of [404, cast({}, { action: 404 }).skillID]) {
      hero.atk(id)
      expect([hero.isAtk, game.takeWarnings().length]).toEqual([false, 1])
    }
  })
})

describe('flying and falling', () => {
  test('a launch throws him back and up; killed in the air, he lands first', () => {
    const hero = still(fighter(0))
    let peak = 0
    hero.fly(['5', '10'])
    hit(hero, hero, 99_999)
    frames(20, () => (peak = Math.max(peak, hero.y)))
    // The peak of 55 is 10 + 9 + ... + 1, a rise of 10 that loses 1 a frame. Falling takes as
    // long, so after 20 frames he is still in the air, though already killed, and frame 21 sets
    // him down and starts the death.
    expect([hero.x, peak, hero.isFly]).toEqual([-15, 55, true])
    frames(1)
    expect([hero.y, hero.animationName]).toEqual([0, 'death'])
  })

  test('a push slides out, bounces ever lower, and is not cut short by a weaker one', () => {
    const hero = still(fighter(0))
    const peaks = [0]
    hero.hurtFly(-5.5, 10)
    hero.hurtFly(1, 2)
    // The last entry grows to the height of the current bounce, and touching the ground opens a
    // new one at 0, but only if the last was above 0. The bounces of 55, 28 and 6 are the sums
    // from 1 up to 10, 7 and 3, and the final 0 is the bounce that never came.
    frames(80, () => (hero.y === 0 ? peaks.at(-1) && peaks.push(0) : peaks.push(Math.max(peaks.pop()!, hero.y))))
    expect([hero.x, peaks]).toEqual([-18, [55, 28, 6, 0]])
  })

  test('a death whose animation never ends is told once, after five seconds', () => {
    const fallen = heard('ENEMYDIE')
    const monster = foe(300)
    // A frozen skeleton never finishes its death animation, so only the time limit can end this.
    monster.skt.timeScale = 0
    hit(monster, monster, 99_999)
    play(4.9)
    expect(fallen).toHaveLength(0)
    play(7)
    expect([fallen.length, monster.valid, SceneModel.scene?.hub.children]).toEqual([1, false, []])
  })

  // The three moments lie early in the death, in its midst and after the five seconds within which
  // a death is told at the latest.
  test.each([0.1, 2.5, 6])('a hero who is raised %d seconds after his death stands in full sight', seconds => {
    const hero = fighter(0)
    hit(hero, hero, 99_999)
    play(seconds)
    hero.atk(hero.canUseSkillid())
    // Ordering an attack from a dead hero must change nothing.
    expect(hero.animationName).toBe('death')
    hero.revive = 500
    // Long enough for anything left over from the death to fade or remove him, which must not
    // happen now.
    play(6)
    expect([hero.animationName, hero.opacity, hero.vo.curHp, hero.health.bar?.valid]).toEqual(['wait', 255, 500, true])
  })
})

test('a hired hero is found by his role on his own side, where a rival of that role stands under it', () => {
  const { roleId } = fighter(0).vo
  const [hired, rival] = [fighter(0), fighter(300, {}, {})]
  hired.name = 'player100007'
  rival.name = `eplayer${roleId}`
  // The rival was made by fighter and has to be moved to the right side, under the name that his
  // role has there. The hired hero's name carries the listed id 100007 instead of his role.
  SceneModel.scene!.right.add(rival)
  SceneModel.mode = { listedId: () => 100_007 }
  const fallen = () => [CampEnums.SELFCAMP, CampEnums.ENEMYCAMP].map(camp => SkillModel.playerDie(roleId, camp))
  expect(fallen()).toEqual([false, false])
  hired.vo.curHp = 0
  expect(fallen()).toEqual([true, false])
  SceneModel.mode = {}
})
