import { ItemView } from '#common/ItemView.ts'
import { Label, type Node, RichText, Sprite } from '#engine'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { SoulRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { SoulSlots } from './events.ts'
import { showMainAttribute, showSubAttributes, suiteEffectText, writeColored } from './looks.ts'
import { ownedSoul } from './owned.ts'
import { requestLockToggle } from './requests.ts'
import { qualityOf, soulItem, suiteOf } from './rules.ts'

/** The name has the colour of the strip that it stands on, so that is dimmed. */
const HEAD_SHADE = '#8c8c8c'
const ACTIVE_SUITE = { hint: '#63dc4f', effect: '#cdcdcd' }
const INACTIVE_SUITE = { hint: '#cdcdcd', effect: '#7e7777' }

/** Fills a `<SoulCard>`, once, and lets its lock work. `wornIn` are the slots of the hero who wears the soul. */
export function showSoulCard(card: Node, soul: SoulRecord, wornIn?: SoulSlots): void {
  const item = soulItem(soul)
  const view = ItemView.in(card.need('quality/item'))
  view.showtip = false
  view.id = item.id
  view.lv = soul.lv
  view.soulInitAttrNum = soul.initAttrNum
  card.need('quality', Sprite).src = `ui/public#${SceneModel.itemquality[item.quality]}`
  card.need('quality').color = HEAD_SHADE
  writeColored(card.need('quality/name', Label), item.name, SceneModel.qualityColorHeidi[item.quality])
  showMainAttribute(card.need('main'), soul)
  for (const name of ['divider', 'subs']) card.need(name).active = soul.subAttrList.length > 0
  showSubAttributes(card.need('subs'), soul)
  showSuite(card, soul, wornIn)

  const lock = card.need('quality/suo')
  showLock(lock, soul)
  onRequestTap(lock, () => requestLockToggle(soul.id, () => lock.valid && showLock(lock, ownedSoul(soul.id))))
}

export function showCardLock(card: Node, soul: SoulRecord): void {
  showLock(card.need('quality/suo'), soul)
}

function showLock(button: Node, { lock }: SoulRecord): void {
  button.need('', Sprite).src = `ui/public2#${lock ? 'dk_common_xiaoanniu' : 'dk_common_xiaoanniu2'}`
  button.need('icon', Sprite).src = `ui/public2#${lock ? 'dk_common_suo1' : 'dk_common_suo2'}`
}

/** The card tells the suite's effect at the soul's own quality: a suite of a lower one doesn't count as active. */
function showSuite(card: Node, soul: SoulRecord, wornIn: SoulSlots | undefined): void {
  const suite = DBMgr.row('SoulSuiteDB', suiteOf(soul))
  if (!suite) return
  const quality = qualityOf(soul)
  const worn = SceneModel.suiteSuiteInfo(wornIn, UserModel.instance.soulMap, suite.type)
  const isActive = worn.suiteId > 0 && worn.quality === quality
  const colors = isActive ? ACTIVE_SUITE : INACTIVE_SUITE
  const hint = isActive
    ? DBMgr.getLang(2309 /* 套装已激活 */)
    : DBMgr.getLang(2308 /* …件套（未激活） */, suite.number.length)
  writeColored(card.need('suite/name', Label), suite.suitename, SceneModel.qualityColorHeidi[quality])
  writeColored(card.need('suite/hint', Label), hint, colors.hint)
  card.need('effect', RichText).text = suiteEffectText(suite.id, quality)
  card.need('effect').color = colors.effect
}
