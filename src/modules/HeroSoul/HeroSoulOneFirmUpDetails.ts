/*
 * Sets each soul's copy from before the enhance against its present record, with a row for the
 * levels, the main value, the sub attributes and the cost. A tap on the background passes the same
 * data on to the summary and then hides this window.
 */
import { Label, type Node } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { SoulRecord } from '#model/LoginSnapshot.ts'
import { fillRows } from '#utils/fillRows.ts'
import { showChange, showSpent, showSubChanges } from './changes.ts'
import type { OneFirmUpData } from './events.ts'
import { mainValueText } from './looks.ts'
import { ownedSoul } from './owned.ts'
import { SoulModel } from './SoulModel.ts'

const UNCHANGED_MAIN_COLOR = '#F7CA69'

/** What a one-key enhance has done to each soul. The summary follows it. */
export class HeroSoulOneFirmUpDetails extends UIBase {
  protected override layer = Layer.MAIN

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('HEROSOULONEFIRMUPDETAILS', this.listSouls)
  }

  private listSouls(data: OneFirmUpData): void {
    // Follows the order of idList and skips an id that has no earlier copy.
    const souls = data.idList.flatMap(id => data.soulMap[id] ?? [])
    fillRows(this.need('rows'), souls, (row, before) => {
      showSoul(row, before, ownedSoul(before.id))
      // showSpent takes a list of cost maps, so the one of this soul is wrapped. A soul without
      // one gets an empty map.
      showSpent(row.need('spent'), [data.expendMap[before.id] ?? {}])
    })
    this.tap('dk_common_menhei80', () => {
      UIMgr.dispatch(UIEnums.HEROSOULONEFIRMUPRES, 'HEROSOULONEFIRMUPRES', data)
      this.hide()
    })
  }
}

function showSoul(row: Node, before: SoulRecord, now: SoulRecord): void {
  // Going from 3 to 6 shows +3, the arrow and +6, with both main values. Staying at 3 shows +3
  // alone and a single main value in its own colour.
  const hasRisen = now.lv > before.lv
  const [main, name] = [row.need('main'), DBMgr.getLang(now.attr)]
  SoulModel.refreshSoul(row.need('soul'), now.id)
  row.need('level/before', Label).text = `+${before.lv}`
  row.need('level/after', Label).text = `+${now.lv}`
  for (const part of ['level/arrow', 'level/after']) row.need(part).active = hasRisen
  if (hasRisen) showChange(main, name, mainValueText(before), mainValueText(now))
  else showChange(main, name, mainValueText(before), undefined, UNCHANGED_MAIN_COLOR)
  showSubChanges(row.need('subs'), before, now, 'icon_shenhun_qh')
}
