/*
 * Asks whether a line-up should replace the edited team, and carries it out. The opening event
 * brings the line-up; once the server accepts it, the combat power is updated and an event passes
 * the line-up on, which also closes the list window.
 */
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { Dialog } from '#modules/tips/Dialog.ts'
import type { OneKeyRecord } from './events.ts'

const TEAM_SIZE = 3

/** Asks before a recommended line-up replaces the team that is being edited. */
export class RecommendTeamTip extends Dialog {
  protected override layer = Layer.POP

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('RECOMMENDTEAMTIP', lineUp => {
      this.write('content', questionFor(lineUp))
      // Bound at the opening because the handler needs the line-up that came with it.
      this.tapRequest('pulic_btn_yellow', () => this.confirm(lineUp))
    })
    for (const name of ['btn_common_zi', 'dk_common_menhei80']) this.tap(name, this.hide)
  }

  private confirm(lineUp: OneKeyRecord): void {
    const close = this.whileOpen(this.hide)
    Http.send(14072, { recommendId: lineUp.recommendTeamTb.id }, () => {
      AttMgr.updateFight(false)
      MsgMgr.emit('RECOMMENDTEAMSETONEKEY', lineUp)
      close()
    })
  }
}

function questionFor({ heroList, skillList }: OneKeyRecord): string {
  // Missing heroes go before missing skills: two heroes and one skill give this text alone, three
  // heroes and two skills the question with a second line.
  if (heroList.length < TEAM_SIZE) return DBMgr.getLang(1941 /* 这套阵容的英雄尚未集… */, '\n')
  const question = DBMgr.getLang(1940 /* 是否用这套阵容替换当… */)
  return skillList.length < TEAM_SIZE ? `${question}\n${DBMgr.getLang(1942 /* 尚未习得的秘技不会装… */)}` : question
}
