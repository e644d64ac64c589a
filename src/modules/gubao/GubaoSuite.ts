/*
 * Fills the suites page with one list row per suite; moving between pages is left to TreasurePage.
 */
import { Feature } from '#enums/Feature.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { Page, TreasurePage } from './TreasurePage.ts'

/** All suites, with their members and what they give. */
export class GubaoSuite extends TreasurePage {
  protected _pageIndex: Page = Page.SUITES
  protected override readonly features = {
    [Page.TREASURES]: Feature.TREASURES,
    [Page.DRAW]: Feature.TREASURE_DRAW,
    [Page.SUITES]: Feature.TREASURE_DRAW,
  }
  private readonly list = this.need('scrollView', UIScrollView<Row<'GubaoSuiteDB'>>)

  override init(): void {
    // An activated suite changes its button and its lit bonuses, so the rows have to be drawn
    // again from the player's data.
    this.hear('ACTIVEGUBAOSUITE', () => this.list.flush())
  }

  override start(): void {
    super.start()
    this.list.setDataList(DBMgr.gubaoSuiteArr)
  }

  protected override leaveFor(page: Page): void {
    this.openPage(page, this.whileOpen(this.hide))
  }
}
