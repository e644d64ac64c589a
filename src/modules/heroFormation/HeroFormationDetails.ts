/*
 * Shows one formation at a time, the one at `index` in `DBMgr.formationsArr`, and requests its
 * next stage. The opening event and the arrows go through `turnTo`, which sets `index` and draws.
 * `draw` takes the formation and its present stage from `shown` and passes them on to the heads,
 * the bonuses and the requirement. After a raise, the answer's callback emits `FORMATIOLVUPSUCESS`
 * for the list, updates the fight value and ends in `celebrate`, which draws again.
 */
import { Label, type Node, RichText, Skeleton, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { showPictures } from '#modules/hero/heroLooks.ts'
import { Global } from '#src/Global.ts'
import { fillRows } from '#utils/fillRows.ts'
import { GameTool } from '#utils/GameTool.ts'
import { num } from '#utils/num.ts'
import { placeTitle } from '#utils/screenEdges.ts'
import { type Formation, HeroFormationModel, type Stage } from './HeroFormationModel.ts'

/** How far the two halves move apart on long screens; the right one by the screen's margin too. */
const LONG_SHIFT = { left: -40, right: 20 }

/**
 * 1250 gives `12.5%`.
 */
const percent = (hundredths: number) => `${hundredths / 100}%`

/** One formation: its heroes, its bonuses, and what the next stage takes. */
export class HeroFormationDetails extends UIBase {
  private readonly left = this.need('left')
  private readonly right = this.need('right')
  private index = 0

  override init(): void {
    placeTitle(this.need('title'))
    if (Global.isLong) {
      // The shifts are added to the present positions, so they belong in `init` and would pile up
      // if applied at each drawing.
      this.left.x += LONG_SHIFT.left
      this.right.x += Global.longdis + LONG_SHIFT.right
    }
    // The event brings the index of the formation to show, so opening takes the same path as the
    // arrows.
    this.openOn('FORMATIONDETAILS', this.turnTo)
    this.tap('title/btn_common_back', this.backToList)
    this.tap('left/btnLeft', () => this.turnTo(this.index - 1))
    this.tap('left/btnRight', () => this.turnTo(this.index + 1))
    // Both buttons send the same request. `showRequirement` decides which one is visible, by
    // whether the stage is still 0.
    this.tapRequest('right/btnActive', this.raise)
    this.tapRequest('right/btnUpStage', this.raise)
  }

  /**
   * Looked up anew at each read, so it follows both `index` and the progress of the formation. It
   * is undefined if there is no formation at `index` or no stage for it, and its users then do
   * nothing.
   */
  private get shown(): { formation: Formation; stage: Stage } | undefined {
    const formation = DBMgr.formationsArr[this.index]
    const stage = formation && HeroFormationModel.stageOf(formation)
    return stage && { formation, stage }
  }

  private backToList(): void {
    this.hide()
    UIMgr.show(UIEnums.FORMATION)
  }

  private turnTo(index: number): void {
    const { length } = DBMgr.formationsArr
    // Adding `length` keeps the remainder from going negative: with 5 formations, going back from
    // 0 gives (-1 + 5) % 5 = 4, and going on from 4 gives 0.
    this.index = (index + length) % length
    this.draw()
  }

  override flushData(): void {
    this.draw()
  }

  private draw(): void {
    if (!this.shown) return
    const { formation, stage } = this.shown
    this.left.need('icon', Sprite).src = `ui/heroFormation#${formation.icon}`
    this.right.need('nameLbl', Label).text = stage.name
    this.right.need('desLbl', Label).text = formation.explan
    fillRows(this.left.need('heads'), formation.hero, (head, _, index) => showHead(head, formation, index, stage))
    this.showBonuses(stage)
    this.showRequirement(formation, stage)
  }

  private showBonuses({ id, attribute }: Stage): void {
    const next = DBMgr.data.FormationsStageDB[id + 1]
    for (const [index, [, value]] of attribute.entries()) {
      // Attributes are matched by position, so two successive stages must list them in the same
      // order. With 1000 now and 1500 next, the line shows `10%` and `(+5%)`; a next value of 0
      // leaves the rise empty.
      const raised = num(next?.attribute[index]?.[1])
      const rise = raised ? `(+${percent(raised - num(value))})` : ''
      // `find` and the check below let a stage have more attributes than the window has labels;
      // the surplus ones are passed over.
      const line = this.right.find(`attLbl${index + 1}`, RichText)
      if (line) line.text = DBMgr.getLang(1934 /* … … */, percent(num(value)), rise)
    }
  }

  private showRequirement(formation: Formation, stage: Stage): void {
    const { right } = this
    const stages = HeroFormationModel.stagesOf(formation)
    // Compares objects, not numbers, so it relies on `stageOf` returning one of the very rows that
    // `stagesOf` lists.
    const isFull = stage === stages.at(-1)
    const isNew = stage.stage === 0
    const can = HeroFormationModel.isCanUpStage(formation.id, stage)
    // A stage's `hero_star` is what its heroes need for the next one. The last stage leads
    // nowhere, so the stars of the stage before it are shown, or 0 if there is none.
    const stars = (isFull ? stages.at(-2) : stage)?.hero_star ?? 0
    right.need('full').active = isFull
    right.need('btnActive').active = can && isNew
    right.need('btnUpStage').active = can && !isNew
    // Stands in for the two active buttons while the requirement is unmet, with the label of the
    // action it holds back.
    right.need('btnGray').active = !can && !isFull
    right.need('btnGray/lb', Label).text = isNew ? DBMgr.getLang(1185 /* 激活 */) : DBMgr.getLang(1929 /* 升阶 */)
    right.need('needLbl', Label).text =
      can && isNew
        ? DBMgr.getLang(1930 /* 阵位英雄已集齐，可以… */)
        : DBMgr.getLang(1931 /* 全部阵位英雄达到…星 */, stars)
  }

  private raise(): void {
    if (!this.shown) return
    const { formation, stage } = this.shown
    // Wrapped before the request goes out and not when the answer arrives, so that the effect is
    // tied to the window as it was at the tap.
    const celebrate = this.whileOpen(this.celebrate)
    Http.send(14052, { formationId: formation.id }, () => {
      MsgMgr.emit('FORMATIOLVUPSUCESS')
      AttMgr.updateFight()
      // `stage` is still the one read before the request, so 0 means that the formation has just
      // been activated; any other stage gets the effect for a raise.
      celebrate(stage.stage === 0 ? 'uiEft_zhenfa_jh' : 'uiEft_zhenfa_sj')
    })
  }

  /**
   * The redraw stands outside the loading callback, so the new stage does not have to wait for the
   * effect. The `false` makes the animation play once instead of looping.
   */
  private celebrate(effect: string): void {
    ResMgr.loadSpine(`effect/${effect}`, this.left.need('upSkt', Skeleton), light =>
      light.setAnimation(0, effect, false),
    )
    this.draw()
  }
}

/**
 * Draws the hero at `index` of the formation, whether or not the player owns him. Without an owned
 * hero the lock replaces the stars.
 */
function showHead(head: Node, { hero: heroes, heroPos, icon }: Formation, index: number, stage: Stage): void {
  const role = DBMgr.row('RoleDB', heroes[index] ?? 0)
  if (!role) return
  const hero = UserModel.instance.heroMap[role.id]
  const isReady = HeroFormationModel.isHeroReady(hero, stage)
  // `heroPos` runs parallel to the list of heroes; a hero without an entry is placed at 0, 0.
  head.place(...(heroPos[index] ?? [0, 0]))
  // The frame follows the last character of the formation's icon: an icon ending in 3 takes
  // `dk_zhenfa_touxiang3`, so a new icon's name must end in a character that has such a picture.
  showPictures(head, {
    quality: `ui/public#${SceneModel.itemIconQuality2[role.quality]}`,
    'mask/icon': `icon/${role.icon}`,
    frame: `ui/heroFormation#dk_zhenfa_touxiang${icon.at(-1)}`,
  })
  head.need('nameLbl', Label).text = role.alias
  head.need('lock').active = !hero
  head.need('stars').active = !!hero
  GameTool.heroStar(head.need('stars'), hero?.starLv ?? 0)
  // `tag1` and `tag2` are opposites, and both are set so that a head can be drawn again for
  // another formation.
  head.need('tag1').active = !isReady
  head.need('tag2').active = isReady
}
