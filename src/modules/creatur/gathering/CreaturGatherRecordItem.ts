/*
 * Fills one row of the gathering log: the face, the time since the gathering finished, and a
 * sentence that textOf picks by the record's type.
 */
import { Component, Label, RichText } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { itemNameOf, oreOf, showFace } from './looks.ts'
import type { GatherLogRecord } from './messages.ts'
import { LogType } from './rules.ts'

export class CreaturGatherRecordItem extends Component implements ListCell<GatherLogRecord> {
  showItem(record: GatherLogRecord): void {
    showFace(this.node, record)
    this.need('timeLbl', Label).text = DateUtil.getTimeDiffDisplayText(record.finishTime)
    this.need('text', RichText).text = textOf(record)
  }
}

function textOf({ type, oreId, collectName }: GatherLogRecord): string {
  const ore = oreOf(oreId)
  // An ore without a row in the table leaves the sentence blank, as does an unknown type below.
  if (!ore) return ''
  // The name is escaped because the sentence goes into a RichText, where its characters could
  // otherwise be read as markup.
  const [name, level, item] = [RichText.escape(collectName ?? ''), ore.level, itemNameOf(ore)]
  if (type === LogType.GATHERED) return DBMgr.getLang(1705 /* 你的灵兽采到了…级… */, level, item)
  if (type === LogType.TAKEN_BY_VISITOR) return DBMgr.getLang(1704 /* …采走了你仙圃里的… */, name, level, item)
  if (type === LogType.ROBBED) return DBMgr.getLang(1706 /* …赶走了你的灵兽，抢… */, name, level, item)
  // Here the name comes last, after level and item, unlike in the two sentences above that also
  // name a player.
  return type === LogType.ROBBED_OTHER ? DBMgr.getLang(1707 /* 你的灵兽在…级…旁赶… */, level, item, name) : ''
}
