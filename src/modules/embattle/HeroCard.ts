import { LongPress } from '#common/press.ts'
import { Component, Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { framedQuality, jobIconOf } from '#modules/hero/heroLooks.ts'
import { GameTool } from '#utils/GameTool.ts'
import { showImage } from '#utils/showImage.ts'
import { type FightsLeft, showFightsLeft } from './fightLimits.ts'
import type { PoolHero } from './heroPool.ts'

/** Width of the health bar for each ten-thousandth. */
const BAR_PER_HEALTH = 0.0108
const LEVEL_COLORS = { main: ['#FFFFFF', '#000000'], other: ['#8CF77C', '#3A4C3A'] } as const

/** What a team makes of a hero. */
export interface CardState {
  /** In the expedition only. */
  health: number | undefined
  fights: FightsLeft | undefined
  banned: boolean
  selected: boolean
  /** Where several teams are edited, the name of the one that holds him. */
  team: string | undefined
}

/** A hero in a list from which a team is picked. A tap is the subclass's business; a long press tells about the hero. */
export abstract class HeroCard<Hero extends PoolHero> extends Component {
  /** The tutorial hands this on to the copy of a cell that it highlights. */
  protected _data: Hero | undefined

  /** The hero last shown. */
  get data(): Hero | undefined {
    return this._data
  }

  protected abstract onTap(hero: Hero): void

  protected get takesTouches(): boolean {
    return true
  }

  override onLoad(): void {
    const withHero = (run: (hero: Hero) => void) => () => {
      if (this._data && this.takesTouches) run(this._data)
    }
    this.node.use(LongPress, { onPress: withHero(TipMgr.listedHeroInfoTip), onTap: withHero(hero => this.onTap(hero)) })
  }

  protected announceChange(): void {
    MsgMgr.emit('NEWMBATTLEHEROSELECT')
  }

  protected showHero(hero: Hero, role: Row<'RoleDB'>, frameAtlas: string): void {
    const frame = `${frameAtlas}#${SceneModel.heroListQuality[framedQuality(role)]}`
    this.need('dk_yxlb_yxkp1', Sprite).src = frame
    this.need('dk_yxlb_yxkp2', Sprite).src = `${frame}2`
    showImage(this.need('img', Sprite), `icon/${role.card}`)
    this.need('job', Sprite).src = jobIconOf(role)
    this.need('zi', Sprite).src = `ui/public#${SceneModel.zis[role.racialType]}`
    this.need('lab_tx', Label).text = SceneModel.battleSymbol(role.battleSymbol[0] ?? 0) ?? ''
    GameTool.heroStar(this.need('stars'), hero.starLv)
    const level = this.need('lb_lv', Label)
    const [color, outline] = LEVEL_COLORS[UserModel.instance.mainHeroList.includes(hero.roleId) ? 'main' : 'other']
    level.text = `${hero.lv}${DBMgr.getLang(1000 /* 级 */)}`
    level.node.color = color
    level.outline = outline
  }

  protected showState({ health, fights, banned, selected, team }: CardState): void {
    const onExpedition = health !== undefined
    const fallen = onExpedition && health <= 0
    const barred = !onExpedition && (fights ? fights.left <= 0 : banned)
    this.need('btn_common_jdtx1').active = onExpedition
    this.need('btn_common_jdtx1/btn_common_jdtx2').width = BAR_PER_HEALTH * Math.max(0, health ?? 0)
    this.need('bq_plxj_yizhenwang').active = fallen
    this.need('bq_plxj_zhu').active = onExpedition && !!this.data?.nodeId
    showFightsLeft(this.need('use_pro'), fights, '#c0c0c0')
    this.need('ban').active = barred
    this.need('img', Sprite).grey = fallen || barred
    this.need('job', Sprite).grey = fallen
    this.need('selected').active = selected
    this.need('team').active = !!team
    this.need('team/lb', Label).text = team ?? ''
  }
}
