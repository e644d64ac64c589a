/*
 * Lets the player pick souls from a filtered list, shows what they would yield and sends them off
 * to be broken down. Two states drive the window: the filter record decides which candidates are
 * listed, the selection decides the ticks, the right panel and the request. The selection is
 * shared through `SoulModel`, where the candidate cells read it, while taps on cells come back as
 * events. After a successful request the window resets through the same `SOULLISTUPDATE` event
 * that it hears from elsewhere.
 */
import { ItemView } from '#common/ItemView.ts'
import { Label, type Node } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Answer, Events } from '#types'
import { fillRows } from '#utils/fillRows.ts'
import { edgeShift } from '#utils/screenEdges.ts'
import { SoulChange } from './kinds.ts'
import { FilterFrame, goToSoulSource, openFilter, showFilterButton, showSortButton } from './listControls.ts'
import { newFilter, TOP_QUALITY } from './lists.ts'
import { allSouls, ownedSoul } from './owned.ts'
import { yieldOf } from './rules.ts'
import { SoulModel, SoulTransform } from './SoulModel.ts'
import { SoulScreen } from './SoulScreen.ts'

const CANDIDATE = 1

const closeTip = () => UIMgr.hide(UIEnums.SOULTIP)

/** Breaks souls that nobody wears down into materials. */
export class SoulTransmutation extends SoulScreen {
  protected readonly rules = 2012
  protected readonly currencies = [ItemEnums.SOULSPAR, ItemEnums.COIN]
  private readonly left = this.need('leftpanel')
  private readonly right = this.need('rightpanel')
  private readonly candidates = this.left.need('scrollView', UIScrollView<number>)
  private readonly transmuteButton = this.right.need('btn_fenjie')
  /**
   * The popups change this record in place and then call `redraw`. With `refine` set, souls that
   * have a pending refine are not listed.
   */
  readonly #record = newFilter({ refine: true })
  readonly #chosen = new SoulTransform()
  /**
   * The ids that pass the filter, in the order shown; `#chooseAll` works on these and not on all
   * souls.
   */
  #listed: number[] = []

  override init(): void {
    super.init()
    const { left } = this
    this.popup = Entrance.POP
    left.x -= edgeShift()
    // Has to be set before the first `#showCandidates`, because the candidate cells look here for
    // their ticks. It is taken back when the window ends, and cells then count as not chosen.
    SoulModel.soulTransform = this.#chosen
    this.atEnd(() => Object.assign(SoulModel, { soulTransform: null }))
    // any tap in the window closes a soul's popup first
    this.node.on('touchend', closeTip, this, { capture: true })

    // The popups hold this callback, so it is bound to the time the window is open.
    const redraw = this.whileOpen(this.#showCandidates)
    const [sort, filter] = [left.need('btn_sort'), left.need('btn_filter')]
    // With no candidates there is nothing to sort and the popup stays shut. The filter button has
    // no such check, since a filter may be what emptied the list.
    this.tap(sort, () => this.#listed.length && openFilter('HEROSOULSORT', sort, this.#record, redraw))
    this.tap(filter, () => openFilter('SOULFILTER', filter, this.#record, redraw))
    this.tap(left.need('empty/btn_go'), goToSoulSource)
    this.tap(left.need('btn_all'), this.#chooseAll)
    this.tap(this.right.need('btn_clear'), this.#clear)
    this.tap(this.transmuteButton, this.#transmute)
    this.hear('SOULTRANSMUTATIONCHOOSE', this.#tapSoul)
    this.hear('SOULLISTUPDATE', this.#soulsChanged)
    this.#showCandidates()
    this.#showChosen()
  }

  protected override closeHandler(): void {
    UIMgr.show(UIEnums.HEROSOUL)
    this.hide()
  }

  /**
   * The soul's popup is a window of its own and would otherwise outlive this one.
   */
  override hide(): void {
    closeTip()
    super.hide()
  }

  #showCandidates(): void {
    const { left, candidates } = this
    const { suite, soulType, initAttrNum, mainAttr, fQuality, sort, reverse } = this.#record
    // The exclusion of pending refines is not counted, as it holds from the start. A top quality
    // of 5 hides quality 6 and so lights the button.
    const isNarrowed = suite.length || soulType.length || initAttrNum.length || mainAttr || fQuality < TOP_QUALITY
    showSortButton(left.need('btn_sort'), this.#record)
    showFilterButton(left.need('btn_filter'), isNarrowed ? FilterFrame.CHOSEN : FilterFrame.SMALL)
    this.#listed = SoulModel.filter(this.#record)
    SoulModel.sort(this.#listed, sort, reverse)
    showList(candidates, this.#listed, left.need('empty'))
    candidates.moveTo(0)
    // Counts all souls in the bag, not just those that pass the filter.
    left.need('count', Label).text = `${allSouls().length}/${DBMgr.soulBagMax}`
  }

  #showChosen(): void {
    const { right } = this
    const ids = this.#chosen.soulList
    right.need('count', Label).text = DBMgr.getLang(1962 /* 已选择…个神魂 */, ids.length)
    showList(right.need('scrollView', UIScrollView<number>), ids, right.need('not_choose'))
    right.need('yield').active = ids.length > 0
    // The yield is worked out anew from the whole selection, so nothing has to be subtracted when
    // a soul leaves it.
    fillRows(right.need('yield/items'), yieldOf(ids.map(ownedSoul)), (cell, [id, num]) => {
      Object.assign(ItemView.in(cell), { id, num })
    })
  }

  /**
   * The candidates are still the same ones, so their cells are just flushed for the ticks.
   * `#showCandidates` would also scroll back to the top.
   */
  #selectionChanged(): void {
    this.candidates.flush()
    this.#showChosen()
  }

  /**
   * The first tap on an unlocked candidate shows its popup and chooses it, the second takes it out
   * without a popup. A locked candidate, or a soul in the right panel, shows its popup and leaves
   * the selection alone.
   */
  #tapSoul({ style, id }: Events['SOULTRANSMUTATIONCHOOSE'][0]): void {
    const isCandidate = style === CANDIDATE
    closeTip()
    if (isCandidate && this.#chosen.includes(id)) this.#chosen.remove(id)
    else {
      TipMgr.soulTIp(id, false)
      if (isCandidate && !ownedSoul(id).lock) this.#chosen.push(id)
    }
    this.#selectionChanged()
  }

  #chooseAll(): void {
    // Locked souls are skipped here as in `#tapSoul`, so neither way puts one into the selection.
    this.#chosen.push(...this.#listed.filter(id => !ownedSoul(id).lock))
    this.#selectionChanged()
  }

  #clear(): void {
    this.#chosen.clear()
    this.#selectionChanged()
  }

  #soulsChanged({ type, soulId = 0 }: Events['SOULLISTUPDATE'][0]): void {
    if (type === SoulChange.LOCK) {
      // The soul's present lock is not looked at: the change alone takes it out of the selection.
      this.#chosen.remove(soulId)
      this.#selectionChanged()
    } else if (type === SoulChange.REMOVED) {
      // also where a window that has closed since sent the request
      closeTip()
      // Chosen ids may belong to souls that are gone, and `#showChosen` looks each of them up, so
      // the selection is emptied before anything is drawn.
      this.#chosen.clear()
      this.#showCandidates()
      this.#showChosen()
      this.showCounts()
    }
  }

  /**
   * Sends the selection, after a question if it holds an advanced soul. The steps are nested:
   * `send` locks the button around `post`, and `post` runs after the confirmation, so an open
   * question does not lock the button.
   */
  #transmute(): void {
    const idList = this.#chosen.soulList
    if (!idList.length) return
    const showYield = this.whileOpen(({ addItemNumMap, shareResult }: Answer<10513>) =>
      TipMgr.modifyRewardDataTip(addItemNumMap, shareResult),
    )
    const post = () =>
      Http.post(10513, { idList }, reply => {
        // Goes out whether or not this window is still open, since other listeners need it too.
        // The reward popup comes after the reset and is tied to the open window.
        MsgMgr.emit('SOULLISTUPDATE', { type: SoulChange.REMOVED })
        showYield(reply)
      })
    const send = () => this.lockDuring(this.transmuteButton, post)
    if (this.#chosen.hasAdvancedSoul()) TipMgr.confirmTip(2011, send, false)
    else send()
  }
}

/**
 * Shows either the list or its empty face. The data is set for an empty list too, so that no
 * former ids stay in it.
 */
function showList(list: UIScrollView<number>, ids: readonly number[], emptyFace: Node): void {
  emptyFace.active = !ids.length
  list.node.active = ids.length > 0
  list.setDataList(ids)
}
