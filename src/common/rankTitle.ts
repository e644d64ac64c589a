import { Label, type Node, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Num } from '#types'

/** Writes a rank title on its tag, in the colours of its quality. */
export function showRank(tag: Node, name: Node, title: Num, grey: boolean): void {
  const row = DBMgr.row('TiandaoTaskDB', title)
  const quality = grey ? 0 : (row?.titleQuality ?? 0)
  const label = name.need('', Label)
  tag.need('', Sprite).src = `ui/public2#${SceneModel.headTitleBgQlty[quality]}`
  name.color = SceneModel.headTitleTxtQlty[quality] ?? '#ffffff'
  label.outline = SceneModel.headTitleTxtOlQlty[quality]
  label.text = row?.titleName ?? ''
}
