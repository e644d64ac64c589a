/*
 * Follows a trial's boss through the events of the fight and shows the damage done, the energy and
 * the effects. The damage is measured against the trial's targets, and two strips take turns in
 * filling as one target after another is reached. The boss himself is known only from the first
 * damage event, which also switches the bar on.
 */
import { Label, Sprite, stage, stopTweens, tween } from '#engine'
import { CampEnums } from '#enums/CampEnums.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { showBuffsOf } from '#scene/hud/buffLookup.ts'
import type { RoleBase } from '#scene/RoleBase.ts'
import { Global } from '#src/Global.ts'
import type { Events } from '#types'
import { GameTool } from '#utils/GameTool.ts'
import { DamageBars } from './damageBars.ts'

const RIGHT_MARGIN = 180
const ENERGY = { length: 289, full: 100, seconds: 0.2 }

/** The trial's boss in a fight: the damage done to him against the targets, his energy and his effects. */
export class NewHeroActyBar extends UIBase {
  private readonly bossHp = this.need('bossHp')
  private readonly bars = new DamageBars(SceneModel.trial?.target ?? [])
  private boss: RoleBase | undefined

  override init(): void {
    // Without a trial or a formation the id falls back to 0; if no role is found, name and picture
    // stay empty.
    const [[id] = [0]] = SceneModel.trial?.MonsterinFormation ?? []
    const role = DBMgr.data.RoleDB[id]
    // Measured from the middle of the stage: a width of 1280 gives 640 - 180 = 460, and a long
    // screen moves the bar further in by `longdis`.
    this.bossHp.x = stage.width / 2 - RIGHT_MARGIN - (Global.isLong ? Global.longdis : 0)
    this.bossHp.need('nameLab', Label).text = role?.name ?? ''
    this.bossHp.need('icon/img', Sprite).src = role ? `icon/${role.icon}` : ''
    this.fill(1).fill = 0
    this.hear('UPDATEBOSSHP', this.showDamage)
    this.hear('UPDATEBOSSENERGY', this.showEnergy)
    this.hear('HPBARBUFF', this.showBuff)
    // The boss is read at the tap, because he is not yet known when the handler is set.
    this.tap(this.bossHp, () => showBuffsOf(this.boss, 'name', this.bossHp, -60, -50))
  }

  private fill(bar: 1 | 2): Sprite {
    return this.bossHp.need(`hp/progress${bar}`, Sprite)
  }

  private showDamage(boss: RoleBase): void {
    const { hp, curHp } = boss.vo
    // Health below 0 counts as 0, so a last blow cannot push the damage past the full health: 1000
    // with -50 left gives 1000, not 1050.
    const damage = hp - Math.max(0, curHp)
    const { filling, share, color, target } = this.bars.at(damage)
    const [front, back] = [this.fill(filling), this.fill(filling === 1 ? 2 : 1)]
    this.boss = boss
    this.bossHp.active = true
    front.fill = share
    // The strip behind is empty while there is a target to reach, and full once none is left, when
    // the number reads ∞.
    back.fill = target === undefined ? 1 : 0
    front.node.z = 1
    back.node.z = 0
    if (color) front.src = `ui/game#dk_zhandou_bossxt${color}`
    this.bossHp.need('num', Label).text = `${damage}/${target ?? '∞'}`
  }

  private showEnergy({ energy }: RoleBase): void {
    const strip = this.bossHp.need('progress3')
    // An energy of 50 gives a width of 144.5; anything above 100 stays at 289.
    const width = ENERGY.length * Math.min(1, energy / ENERGY.full)
    // Otherwise an earlier tween could still be pulling the width towards an old value.
    stopTweens(strip)
    tween(strip).to(ENERGY.seconds, { width }).start()
  }

  /** Those of the player's own heroes are heard too. */
  private showBuff(...[effect, isShown, bearer, stacks]: Events['HPBARBUFF']): void {
    if (bearer.isOwn || bearer.vo.baseData.objectType !== CampEnums.BOSS) return
    for (const icons of ['vfxBuffIcon', 'vfxBigBuffIcon'] as const) {
      GameTool.addHpbuff(isShown, this.bossHp.need('buff'), effect, `buff${effect.id}`, stacks, icons)
    }
  }
}
