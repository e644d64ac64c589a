import { Entrance } from '#koru/ui/window.ts'
import { Dialog } from './Dialog.ts'

declare module '#types' {
  interface Events {
    /** More heroes are needed; `cb` leads to them. */
    COMMONMAINHEROTIP: [hint: { txt: string; cb?: () => void }]
  }
}

/** Tells that the next chapter needs more heroes, and leads to them. */
export class CommonMainHeroTIp extends Dialog {
  override init(): void {
    this.popup = Entrance.POP
    this.hear('COMMONMAINHEROTIP', this.ask, true)
    this.tap('cancel', this.hide)
  }

  private ask({ txt, cb }: { txt: string; cb?: () => void }): void {
    this.tap('ok', () => {
      cb?.()
      this.hide()
    })
    this.write('richtext1', txt)
    this.show()
  }
}
