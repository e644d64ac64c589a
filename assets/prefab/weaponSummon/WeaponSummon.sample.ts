/*
 * Shows the weapon summon page for a fresh and for a grown player. The fresh one checks the three
 * wish slots, locked for 5, 20 and 50 more draws, and the costs of both draw buttons.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'new',
    reads: {
      'info/wish/slots/0/lock/lb': '再抽5次解锁',
      'info/wish/slots/1/lock/lb': '再抽20次解锁',
      'info/wish/slots/2/lock/lb': '再抽50次解锁',
      'info/guarantee/num': '20次',
      'info/btnOne/cost/num': '1',
      'info/btnFive/cost/num': '5',
      'info/menuScrv/view/content/item2/timeGroup/timeLbl': '通关5-2后开启',
      'info/menuScrv/view/content/item3/timeGroup/timeLbl': '通关3-2后开启',
    },
  },
  { name: 'grown', player: { grown: true } },
] satisfies Sample[]
