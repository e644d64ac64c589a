/*
 * Fills a window about one boss from the record that the opening event carries. The record's shape
 * decides which table describes him, and that row then feeds the hero groups, the description, the
 * traits and the skill texts. Without such a row nothing is drawn and `showBoss` answers false.
 */
import { clone, Label, Layout, RichText, ScrollView } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Events } from '#types'
import { RoleHeadView } from '../HeroView/RoleHeadView.ts'
import { type BossInfo, BossTraits, infoOfStage } from './bossInfo.ts'
import { heroGroupsOf } from './ChaosLabyrinthRecommendTeamItem.ts'

/** All about a boss of the labyrinth or the secret realm: who he is, what he does, and whom to bring. */
export class ChaosLabyrinthBossInfoTip extends UIBase {
  private readonly tags = this.need('tags')
  private readonly traits = new BossTraits(this.tags, () => this.tags.x + this.tags.width / 2)

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('CHAOSLABYRINTHBOSSINFOTIP', this.showBoss)
    this.tap('dk_common_menhei80', this.hide)
  }

  private showBoss(boss: Events['CHAOSLABYRINTHBOSSINFOTIP'][0]): boolean {
    // Only the presence of the key `daoyun` tells the two kinds of boss apart; its value isn't
    // read.
    const info = 'daoyun' in boss ? DBMgr.row('DaoYunSecretRealmInfoDB', boss.id) : infoOfStage(boss)
    if (!info) return false
    // A boss without an entry falls back to role 0 at level 1, and the name stays empty if
    // `RoleDB` has no such row.
    const [role = 0, level = 1] = boss.bossInfo[0] ?? []
    this.need('roleHead').add(RoleHeadView.create()).show(role, level)
    this.need('nameLbl', Label).text = DBMgr.row('RoleDB', role)?.name ?? ''
    this.need('fightLbl', Label).text = boss.BattlePower
    this.need('heroScrv', UIScrollView).setDataList(heroGroupsOf(info))
    this.need('descScrv/view/content/rt', RichText).text = info.bossdec
    this.traits.show(info)
    this.showSkills(info)
    return true
  }

  private showSkills({ attackDec, skillDec, passiveDec }: BossInfo): void {
    const scroll = this.need('skillScrv', ScrollView)
    const { content } = scroll
    const pattern = content.need('rt1')
    // Sections count from 0 and their headers from 1, so the attack text goes below
    // `dk_common_tipsxbt1`.
    for (const [section, text] of [attackDec, skillDec, passiveDec].entries()) {
      const header = content.need(`dk_common_tipsxbt${section + 1}`)
      // Empty pieces are dropped: `a||b` gives two rows, and an empty text gives none.
      for (const [index, line] of text.split('|').filter(Boolean).entries()) {
        const row = content.add(clone(pattern))
        // Moves the row from the end of the content to its place below the header: with the header
        // at 4, the lines go to 5, 6 and so on.
        row.index = header.index + 1 + index
        row.need('', RichText).text = line
      }
    }
    pattern.destroy()
    // The height read next must already include the new rows, so the layout can't wait for the
    // next frame.
    content.need('', Layout).layoutNow()
    scroll.enabled = content.height >= scroll.node.height
  }
}
