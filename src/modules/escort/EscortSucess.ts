/*
 * Settles the player's finished voyage and shows the result. The ship's picture and name come from
 * the stored escort data at once, while the body stays hidden until the reply to 14007 lists the
 * attacks and the remaining rewards. Only after that is `ESCORTSUCESS` emitted, so for the own
 * ship its listeners run once the server has settled.
 */
import { Label, RichText, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { fillRow } from '#modules/tips/rewardList.ts'
import type { Answer } from '#types'
import { fillRows } from '#utils/fillRows.ts'
import { WHOLE } from '#utils/num.ts'
import { Escort } from './Escort.ts'
import type { VoyageAttack } from './messages.ts'

/** Without robbers the settlement begins lower, and the rewards take the place of their list. */
const QUIET_VOYAGE = { body: -64, spoils: 64 }
const REWARDS_WIDTH = 520

/**
 * Turns a share of `WHOLE` into a percentage with two decimals: 1250 ten-thousandths give "12.50".
 */
const percent = (share: number) => ((share / WHOLE) * 100).toFixed(2)

/** The player's ship has come in: who attacked it, and what is left for him. */
export class EscortSucess extends UIBase {
  protected override undisturbed = true

  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
    this.need('body').active = false
  }

  override start(): void {
    // Without a stored ship the lookup uses id 0; if no row is found, picture and name stay as the
    // layout has them.
    const ship = DBMgr.data.EscortDB[Escort.serverDataMap?.escort?.id ?? 0]
    const picture = this.need('ship', Sprite)
    if (ship) {
      picture.src = `ui/escort#${ship.image}`
      picture.node.y = ship.offset[0] ?? 0
      this.need('shipLbl', Label).text = ship.name
    }
    const settled = this.whileOpen((reply: Answer<14007>) => {
      this.showSettlement(reply)
      MsgMgr.emit('ESCORTSUCESS')
    })
    Http.insist(14007, {}, settled)
  }

  private showSettlement({ recordList, residueRewardMap }: Answer<14007>): void {
    const attacks = recordList ?? []
    // A true `robRes` means that the robber got away with goods; the other attacks were repelled.
    const lost = attacks.filter(({ robRes }) => robRes)
    const body = this.need('body')
    body.active = true
    body.y = attacks.length ? 0 : QUIET_VOYAGE.body
    body.need('spoils').y = attacks.length ? 0 : QUIET_VOYAGE.spoils
    fillRow(body.need('spoils/rewards'), residueRewardMap, REWARDS_WIDTH)
    // Shares are added up, not compounded: losses of 500 and 1250 make 1750, shown as "17.50".
    const share = lost.reduce((sum, { robPro }) => sum + robPro, 0)
    // The text takes the attacks, those repelled and the share lost: three attacks with two
    // successful ones give 3 and 1.
    body.need('summary', Label).text = attacks.length
      ? DBMgr.getLang(1954 /* 本次护送遭遇劫船…次，… */, attacks.length, attacks.length - lost.length, percent(share))
      : DBMgr.getLang(1955 /* 一路顺风，货物完好无损 */)
    fillRows(body.need('scrollView/view/content'), attacks, (line, attack) => {
      line.need('', RichText).text = attackText(attack)
    })
  }
}

function attackText({ name, robRes, robPro }: VoyageAttack): string {
  // The line is rich text, so a player's name is escaped to appear literally instead of being
  // parsed as markup.
  const robber = RichText.escape(name)
  if (!robRes) return DBMgr.getLang(1953 /* …前来劫船，被你击退了 */, robber)
  return DBMgr.getLang(1952 /* …劫走了…%的货物 */, robber, percent(robPro))
}
