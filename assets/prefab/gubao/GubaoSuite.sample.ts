/*
 * Shows the suites page for a grown player, tapping the activate button, and for a new one with a
 * single treasure.
 */
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

/**
 * Zero-based content/0 to content/2 pick suites, while item1 and attrLbl1 inside them count from
 * one.
 */
export default [
  { name: 'grown', player: { grown: true }, after: tapping('scrollView/view/content/item/btnActive') },
  {
    name: 'new',
    player: { checkpoint: 305, items: { 1000101: 1 } },
    reads: {
      'scrollView/view/content/0/suiteGroup/item1/fragment/proLbl': '0/10',
      'scrollView/view/content/0/attrGroup/attrLbl1': '全部达到1星：生命加成+2%',
      'scrollView/view/content/0/attrGroup/attrLbl2': '全部达到3星：攻击加成+3%',
      'scrollView/view/content/1/attrGroup/attrLbl1': '全部达到1星：生命+100',
      'scrollView/view/content/2/attrGroup/attrLbl2': '全部达到3星：命中+1.5%',
    },
  },
] satisfies Sample[]
