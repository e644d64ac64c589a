/*
 * Lets the player tick up to three affixes for a stage and sends the choice to the server. The
 * ticks live in a static list: the window fills it from the model, the cells replace it on a tap,
 * and saving reads it. A cell announces its change by an event, on which the window redraws the
 * count and the bonus. The model takes the new list only when the server has answered, and
 * listeners are then told which slots differ.
 */
import { Component, Label, Skeleton, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { int } from '#utils/num.ts'
import { HunDunModel as Model } from './HunDunModel.ts'
import { MAX_AFFIXES } from './rules.ts'

type Affix = Row<'SecretareaGlossaryDB'>

/**
 * Compares character by character and not by value, so 10 comes before 9.
 */
const asTexts = (one: number, other: number) => (String(one) < String(other) ? -1 : 1)

/** The slots, from 1 to 3, whose affix has changed. Those in use are compared in the order of their texts. */
export function changedSlots(before: readonly number[], after: readonly number[]): number[] {
  const padded = (ids: readonly number[]) => Array.from({ length: MAX_AFFIXES }, (_, slot) => ids[slot] ?? 0)
  // Only the new list is sorted here. With [10, 9] before and [9, 10, 2] after, [10, 9, 0] is held
  // against [10, 2, 9], so slots 2 and 3 have changed.
  const [old, chosen] = [padded(before), padded([...after].sort(asTexts))]
  return old.flatMap((id, slot) => (id === chosen[slot] ? [] : slot + 1))
}

/** Lets the player make a stage harder, with up to three affixes. */
export class HunDunCiTiao extends UIBase {
  /** The affixes that are ticked now. */
  static tempBuffList: number[] = []
  /** Whose affixes these are. */
  static stageId = 0
  private readonly list = this.need('panel/scrollView', UIScrollView<Affix>)

  override init(): void {
    this.popup = Entrance.POP
    // A copy, so that ticks leave the model alone until they are saved. It has to be there before
    // the list is filled, because the cells read their ticks from it.
    HunDunCiTiao.tempBuffList = [...Model.ciTiaoList]
    this.tap('dk_common_menhei80', this.hide)
    this.tap('panel/btnOk', this.save)
    this.hear('HUNDUNCITIAOITEM', this.showChoice)
    this.list.setDataList(Model.getCiTiaoTable())
    this.showChoice()
  }

  private showChoice(change?: 'add' | 'del'): void {
    const { length } = HunDunCiTiao.tempBuffList
    const bonus = length * int(DBMgr.setting('HUNDUN_CITIAOJIACHENG'))
    this.need('panel/bonus', Label).text = `${DBMgr.getLang(1573 /* 奖励加成： */)}+${bonus}%`
    this.need('panel/count', Label).text = DBMgr.getLang(1574 /* 已选词缀：… */, `${length}/${MAX_AFFIXES}`)
    const light = this.need('panel/uiEft_tcmj_sg1')
    light.active = change === 'add'
    if (light.active) light.need('', Skeleton).setAnimation(0, 'uiEft_tcmj_sg1', false)
  }

  private save(): void {
    const chosen = [...HunDunCiTiao.tempBuffList]
    this.need('panel').active = false
    const end = this.whileOpen(this.hide)
    Http.send(
      12305,
      { id: HunDunCiTiao.stageId, buffIdList: chosen },
      () => {
        // Needs the old list, so it goes before the model takes the new one.
        const slots = changedSlots(Model.ciTiaoList, chosen)
        Model.ciTiaoList = chosen.sort(asTexts)
        MsgMgr.emit('UPDATEHUNDUNCITIAO', slots)
        end()
      },
      0,
      end,
    )
  }
}

export class HunDunCiTiaoItem extends Component implements ListCell<Affix> {
  private affix = 0

  override onLoad(): void {
    this.node.on('touchend', () => this.toggle())
  }

  showItem({ ID, name, desc, icon }: Affix): void {
    this.affix = ID
    this.need('name', Label).text = name
    this.need('desc', Label).text = desc
    this.need('icon', Sprite).src = `icon/${icon}`
    this.need('tick').active = HunDunCiTiao.tempBuffList.includes(ID)
  }

  private toggle(): void {
    const ticked = HunDunCiTiao.tempBuffList
    const isTicked = ticked.includes(this.affix)
    // With three ticked a fourth is refused, but unticking still works.
    if (!isTicked && ticked.length >= MAX_AFFIXES) return void TipMgr.langTip(1589 /* 最多选择三条词缀 */)
    // Replaced before the event goes out, as the window counts this list when it hears it.
    HunDunCiTiao.tempBuffList = isTicked ? ticked.filter(id => id !== this.affix) : [...ticked, this.affix]
    this.need('tick').active = !isTicked
    MsgMgr.emit('HUNDUNCITIAOITEM', isTicked ? 'del' : 'add')
  }
}
