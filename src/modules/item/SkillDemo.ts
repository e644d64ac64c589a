/*
 * Runs an endless show in which one hero at a time appears, waits, casts and makes way for the
 * next. Control passes from showHero to castSkill and back by timers and animation callbacks, with
 * turn as the only state between them. Heroes and skills are paired by their order among the
 * children, so both lists must be built in the same order.
 */
import { Component, type Node, Skeleton } from '#engine'
import { playOnce, playThenLoop } from '#utils/playOnce.ts'

const PAUSE_SECONDS = 0.8

const skeletonsOf = (holder: Node) => holder.children.map(child => child.need('', Skeleton))

/** Heroes show their great skills in turn. Its prefab is a `<SkillStage>`. */
export class SkillDemo extends Component {
  /**
   * Collected once at construction; children added later take no part.
   */
  private readonly heroes = skeletonsOf(this.need('heroes'))
  private readonly skills = skeletonsOf(this.need('skills'))
  private readonly enemies = skeletonsOf(this.need('enemies'))
  private turn = 0

  override start(): void {
    this.showHero()
  }

  private showHero(): void {
    for (const [index, { node }] of this.heroes.entries()) node.active = index === this.turn
    this.scheduleOnce(() => this.castSkill(), PAUSE_SECONDS)
  }

  private castSkill(): void {
    const [hero, skill] = [this.heroes[this.turn], this.skills[this.turn]]
    // A hero without a skill at the same index, or an empty stage, ends the show here, as nothing
    // further is scheduled.
    if (!hero || !skill) return
    // Set before the animation starts, so the blow lands at the moment marked in the animation
    // itself.
    hero.setEventListener((_, { data }) => {
      if (data.name === 'chuangjian') this.strikeEnemies(skill)
    })
    playThenLoop(hero, 'skill3', 'wait', () => {
      // Wraps round: with three heroes, turn 2 is followed by 0.
      this.turn = (this.turn + 1) % this.heroes.length
      this.scheduleOnce(() => this.showHero(), PAUSE_SECONDS)
    })
  }

  private strikeEnemies(skill: Skeleton): void {
    playOnce(skill, '', () => {
      skill.node.active = false
    })
    for (const enemy of this.enemies) playThenLoop(enemy, 'stun', 'wait')
  }
}
