/*
 * Shows one kind of creature at a time on the altar and spends chosen materials to raise its star.
 * `start` finds the kind's current star row, empties the shared choice in `CreaturModel` and
 * redraws the page. The selection window then fills `CreaturModel.costIdList`, and its events
 * bring control back to `showMaterials`. `askForStar` checks the choice before `starUp` sends it.
 * Because the choice lives in the model and not in this page, each successful pass through `start`
 * throws it away.
 */
import { Label, RichText, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { showImage } from '#utils/showImage.ts'
import { heroStar } from '#utils/stars.ts'
import { CreaturModel } from '../CreaturModel.ts'
import { CreaturSkillItem, SkillState } from '../CreaturSkillItem.ts'
import { eachAttribute } from '../cards.ts'
import { starRow } from '../rules.ts'
import { AltarPage } from './AltarPage.ts'
import { LARGE_STARS, materialQuality, raisesActiveSkill, type Star, showPositions, VALUE_LABELS } from './starUp.ts'

const COUNT_COLORS = { enough: '#7a7056', short: '#d95557' }

const user = () => UserModel.instance

/** Raises the stars of the kinds, one kind at a time. */
export class CreaturStarUp extends AltarPage {
  private readonly kinds = Object.values(DBMgr.data.CreaturroleDB)
  private readonly upGroup = this.need('upGroup')
  private readonly slots = this.need('upGroup/wupin')
  private index = 0
  /**
   * The star row that `start` showed last. It stays undefined until a kind with a row has been
   * shown, and `open` does nothing until then.
   */
  private star: Star | undefined

  override init(): void {
    this.hear('CREATURSTARUPSELECTCOMPLETE', this.showMaterials)
    // A choice that was not confirmed is consumed all the same, so the slots have to show it.
    this.hear('HIDE', id => id === UIEnums.CREATURSTARUPSELECT && this.showMaterials())
    this.tap('btnLeft', () => this.turn(-1))
    this.tap('btnRight', () => this.turn(1))
    for (const path of ['btnPreview', 'upGroup/consume']) this.tap(path, () => this.open('CREATURSTARUPPREVIEW'))
    for (const slot of this.slots.children) this.tap(slot, () => this.open('CREATURSTARUPSELECT'))
    this.tap('upGroup/btnUpStar', this.askForStar)
  }

  private kindAt(offset: number) {
    // The remainder may be negative, which `at` reads from the end: with 5 kinds, index 0 and
    // offset -1 give -1, the last kind. An empty list gives undefined.
    return this.kinds.at((this.index + offset) % this.kinds.length)
  }

  private turn(offset: number): void {
    // The index may stay negative after a turn to the left. With 5 kinds it moves between -4 and
    // 4, and `kindAt` reads either sign, so nothing has to wrap it back.
    this.index = (this.index + offset) % this.kinds.length
    this.start()
  }

  private open(window: 'CREATURSTARUPPREVIEW' | 'CREATURSTARUPSELECT'): void {
    if (this.star) UIMgr.dispatch(UIEnums[window], window, this.star)
  }

  /** The materials that the player has chosen stay chosen, unless they were for the star before. */
  override flushData(): void {
    const { star } = this
    // This has to be read before `start`, which puts a new empty list into the model.
    const chosen = CreaturModel.costIdList
    this.start()
    // The rows are compared by identity: the choice survives only if `starRow` hands out the same
    // object again. Creatures that have left `creaturMap` since are dropped from it, while the
    // item's id is kept although it is no creature.
    if (this.star === star)
      CreaturModel.costIdList = chosen.filter(id => id === CreaturModel.starItemId || user().creaturMap[id])
    this.showMaterials()
  }

  override start(): void {
    const kind = this.kindAt(0)
    const star = kind && starRow(kind.group, user().getCreaturStarLv(kind.id))
    // Without a kind or a star row the page, the star and the choice all stay as they were.
    if (!kind || !star) return
    this.star = star
    // The two `starItem` fields differ: the kind's is the id of its item, the star row's is the
    // number of positions to fill.
    Object.assign(CreaturModel, { starItemId: kind.starItem, posCount: star.starItem, costIdList: [] })

    showImage(this.need('drawing', Sprite), `roleBig/${kind.drawing}`)
    for (const [index, label] of this.need('nameGroup').children.entries()) {
      // The name is spread over the labels, one character each. A name of 2 leaves the first two
      // labels visible and hides the rest.
      label.active = index < kind.name.length
      label.need('', Label).text = kind.name[index] ?? ''
    }
    const record = user().creaturStarMap[kind.id]
    const isLocked = !CreaturModel.hasCreaturByGroup(kind.group)
    // A kind without a record in `creaturStarMap` never counts as full, whatever its star row
    // says.
    const isFull = !!record && star.star >= CreaturModel.getCreaturMaxStarLevel(kind.group)
    this.need('imgLock').active = isLocked
    this.need('imgFull').active = isFull
    this.upGroup.active = !isLocked && !isFull
    this.showAttributes(star, isFull)
    if (this.upGroup.active) this.showNextStar(star, kind.name, record)
    this.need('btnLeft/red').active = CreaturModel.isCanStarUpCreatur(this.kindAt(-1)?.id ?? 0)
    this.need('btnRight/red').active = CreaturModel.isCanStarUpCreatur(this.kindAt(1)?.id ?? 0)
  }

  private showAttributes({ type: group, star }: Star, isFull: boolean): void {
    heroStar(this.need('starRow/now'), star, LARGE_STARS)
    heroStar(this.need('starRow/next'), star + 1, LARGE_STARS)
    for (const path of ['starRow/arrow', 'starRow/next']) this.need(path).active = !isFull
    eachAttribute(this.need('attributes'), (row, attribute) => {
      const value = CreaturModel.upStarBaseAtt(attribute, group, star)
      // The label shows the growth, not the next value: 100 now and 130 at the next star give a
      // rise of 30, shown as +(30). At full stars the rise is left out.
      const rise = CreaturModel.upStarBaseAtt(attribute, group, star + 1) - value
      row.need(VALUE_LABELS[attribute], RichText).text = isFull
        ? `${value}`
        : DBMgr.getLang(2373 /* …… */, value, `+(${rise})`)
    })
  }

  private showNextStar(star: Star, name: string, record: { star: number } | undefined): void {
    const { upGroup } = this
    upGroup.need('descLbl', Label).text = DBMgr.getLang(2366 /* 消耗……或专属材料 */, materialQuality(), name)
    heroStar(upGroup.need('starGroup'), star.star, LARGE_STARS)
    const hasLevel = user().creaturLv >= star.limit
    upGroup.need('btnUpStar').active = hasLevel
    upGroup.need('btnGray').active = !hasLevel
    upGroup.need('btnGray/lb', Label).text = DBMgr.getLang(2371 /* 灵兽…级可升星 */, star.limit)

    // If there is no next row, the current one stands in for it. Both skill cells then show the
    // same row, and the state comes out as passive.
    const next = starRow(star.type, star.star + 1) ?? star
    const state = raisesActiveSkill(star, next) ? SkillState.ACTIVE : SkillState.PASSIVE
    // The keys are the names of the child nodes, so they must match the page's layout.
    for (const [cell, curCreaturStarupTb] of Object.entries({ skill1: star, skill2: next })) {
      upGroup.need(cell, CreaturSkillItem).showHandler({ curCreaturStarupTb, state, creaturData: record })
    }
    this.showMaterials()
  }

  private showMaterials(): void {
    showPositions(this.slots)
    const chosen = this.upGroup.need('consume/curLbl', Label)
    chosen.text = CreaturModel.costIdList.length
    chosen.node.color = CreaturModel.isFullPos() ? COUNT_COLORS.enough : COUNT_COLORS.short
    this.upGroup.need('consume/targetLbl', Label).text = `/${CreaturModel.posCount}`
  }

  private askForStar(): void {
    const { costIdList, starItemId } = CreaturModel
    // An empty choice leads to the selection window instead of a message; a choice that is merely
    // too small gets the message.
    if (!costIdList.length) return void this.open('CREATURSTARUPSELECT')
    if (!CreaturModel.isFullPos()) return void TipMgr.langTip(2365 /* 升星材料不足 */)
    // Item ids are taken out here, so the request lists creatures only. With item 900, a choice of
    // [7, 900, 900] becomes [7].
    const creatures = costIdList.filter(id => id !== starItemId)
    // One creature has to remain. A player with 3 creatures may give up 2 of them, and positions
    // filled with the item do not count towards this.
    if (creatures.length >= Object.keys(user().creaturMap).length) {
      return void TipMgr.langTip(2047 /* 至少要留下一只灵兽 */)
    }
    const send = () => this.lockDuring('upGroup/btnUpStar', () => this.starUp(creatures))
    // An id that is no longer in `creaturMap` is skipped before the team is asked about it.
    if (creatures.some(id => user().creaturMap[id] && CreaturModel.isCreaturOnTeam(id))) {
      TipMgr.commonTxtDetermineTip(2416 /* 所选灵兽正在队伍中 */, send)
    } else send()
  }

  private starUp(costIdList: number[]): void {
    // The player may turn to another kind before the reply.
    const before = this.star
    const showResult = this.whileOpen(() => {
      // The result window gets the old row and finds the new one itself as star + 1, so it must
      // not be given `this.star`, which `start` replaces.
      UIMgr.dispatch(UIEnums.CREATURSTARUPTIP, 'CREATURSTARUPTIP', before)
      this.start()
    })
    Http.send(13458, { creaturNo: this.kindAt(0)?.id ?? 0, costIdList }, () => {
      showResult()
      // This stands outside `showResult`, so the red mark is brought up to date whatever
      // `whileOpen` does with its callback.
      RedMgr.updateRed(RedMgr.CREATURSTARUP)
    })
  }
}
