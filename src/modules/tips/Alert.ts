import { type Answer, YesNo } from './YesNo.ts'

export class Alert extends YesNo {
  override init(): void {
    this.listen('dk_common_menhei80')
    this.hear('TIPALERT', this.alert)
  }

  /** The main screen sends nothing, so that the window is there when the first question comes. */
  private alert(question?: { str: string; cb?: Answer }): void {
    if (question) this.ask(question.str, question.cb)
  }
}
