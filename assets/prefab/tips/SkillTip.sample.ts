/*
 * Four cases for SKILLTIP, from a first level to overlong words. The second one goes on to tap a
 * link inside the text once the tip is open.
 */
import { type Node, RichText, stage } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

const skill = (skillid: number, lv: number) => ({ event: 'SKILLTIP', payload: { skillid, lv, extra: '' } }) as const

/** Puts a finger on the first link of a text. */
function tapLink(text: Node): void {
  // A text without links is left alone.
  const link = text.need('', RichText).spans.find(span => span.link)
  if (!link) return
  // Aims at the link's middle: one that starts at 40 and is 60 wide is touched at 70, then turned
  // into world coordinates.
  const { x, y } = text.toWorld(link.x + link.width / 2, link.y)
  // Press and lift share the touch number 1 and the point, which makes them one tap.
  stage.touches.press(1, x, y)
  stage.touches.lift(1, x, y)
}

const story = '其状如牛，苍身而无角，一足，出入水则必{shield}，其光如日月，其声如雷，听见的人会{stun}三秒。'

export default [
  { name: 'first level', ...skill(1001031, 1), reads: { 'info/lv': '等级：1' } },
  { name: 'second level', ...skill(1001032, 2), after: root => tapLink(root.need('info/richtext1')) },
  { name: 'short', ...skill(1001001, 1) },
  {
    name: 'long',
    event: 'SKILLTIP',
    get payload() {
      const { SkillDB } = DBMgr.data
      const row = SkillDB[1001031]
      const long = {
        skillName: '东海流波山七千里外之夔牛鼓',
        skillDes: story.repeat(3),
        skillDes2: Array(9).fill(story),
      }
      // Copied to the id 1, so the case first level still reads the real words.
      if (row) SkillDB[1] = { ...row, ...long }
      return { skillid: 1, lv: 4, extra: '' }
    },
  },
] satisfies Sample[]
