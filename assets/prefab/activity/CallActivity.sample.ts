/*
 * Checks the summoning event for a new player, whose targets stand at zero; a quoted path segment
 * picks a row by its caption.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'grown', player: { grown: true } },
  {
    name: 'new',
    player: { checkpoint: 210, level: 12 },
    reads: {
      'bigReward/0/num': '4',
      'bigReward/1/num': '100',
      countLbl: '1/3',
      proLbl: '0/40',
      'scrollView/view/content/"累计求仙5次"/descLbl': '累计求仙5次',
      'scrollView/view/content/"累计求仙30次"/progressLbl': '0/30',
      'scrollView/view/content/"累计求仙30次"/rewards/ItemView/num': '3',
      timeLbl: '剩余时间:06天16小时',
    },
  },
] satisfies Sample[]
