/*
 * Fills the middle panel with a title's name, text, tags and bonuses, and with a picture of its
 * main reward. The first reward's item decides the picture: a hero is shown as an animated figure,
 * a treasure as an icon, and anything else leaves both hidden.
 */
import { Label, type Node, Skeleton, Sprite } from '#engine'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Title } from './TianDaoTaskModel.ts'

const TAG = { width: 115, characters: 4 }
const FIRST_TAG = { frame: 'bq_tdzl_lan', color: '#d1eaff' }
const OTHER_TAG = { frame: 'bq_tdzl_lv', color: '#efffc0' }

/** Fills the middle of the titles' window with what a title brings. */
export function showLegacy(
  panel: Node,
  { titleName, titleQuality, text, reward, rewardTag, titleMarkup }: Title,
): void {
  const prize = DBMgr.data.itemsDB[reward[0]?.[0] ?? '']
  panel.active = true
  panel.need('name', Label).text = titleName
  panel.need('name').color = SceneModel.headTitleTxtQlty[titleQuality] ?? '#ffffff'
  panel.need('desc', Label).text = text
  panel.need('reward/name', Label).text = prize?.name ?? ''
  panel.need('reward/name').color = SceneModel.qualityColorHeidi3[prize?.quality ?? 1] ?? '#ffffff'
  // The layout sets how many tags can appear; those without words are hidden, and words beyond the
  // last tag are not shown.
  for (const [index, tag] of panel.need('tags').children.entries()) showTag(tag, rewardTag[index], index === 0)
  for (const [index, [attribute, bonus]] of titleMarkup.entries()) {
    // A bonus for which the layout has no line is passed over.
    const line = panel.find(`item${index + 1}`)?.get(Label)
    if (line) line.text = `${DBMgr.getLang(attribute)}： +${bonus}`
  }
  showPrize(panel, prize)
}

function showTag(tag: Node, words: string | undefined, isFirst: boolean): void {
  tag.active = words !== undefined
  if (words === undefined) return
  const { frame, color } = isFirst ? FIRST_TAG : OTHER_TAG
  const label = tag.need('lb', Label)
  tag.need('', Sprite).src = `ui/tianDaoTask#${frame}`
  // Up to four characters fit the base width, and each further one adds the font size. Six
  // characters at size 20 give 115 + 2 * 20 = 155.
  tag.width = TAG.width + Math.max(0, words.length - TAG.characters) * label.size
  label.text = words
  label.node.color = color
}

function showPrize(panel: Node, prize: Row<'itemsDB'> | undefined): void {
  // The item's type decides in which table its first parameter is looked up; an unknown id leaves
  // the result undefined and the picture hidden.
  const [type, id = ''] = [prize?.type, prize?.param[0]]
  const { RoleDB, GubaoDB, ActiveGubaoDB } = DBMgr.data
  const hero = type === ItemTypeEnums.ROLE ? RoleDB[id] : undefined
  const treasure =
    type === ItemTypeEnums.GUBAO ? GubaoDB[id] : type === ItemTypeEnums.ACTIVE_TREASURE ? ActiveGubaoDB[id] : undefined
  panel.need('hero').active = hero !== undefined
  panel.need('gubao').active = treasure !== undefined
  if (treasure) panel.need('gubao/img', Sprite).src = `icon/${treasure.img}`
  if (!hero) return
  const figure = panel.need('hero/spine', Skeleton)
  // The animation can only start once the figure's data is loaded, hence the callback.
  ResMgr.loadSpine(`roleBig/${hero.actorIDBig}`, figure, () => figure.setAnimation(0, 'animation', true))
}
