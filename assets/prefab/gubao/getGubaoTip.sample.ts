/*
 * Samples of the popup that GETGUBAOTIP opens: two entries carry expected texts through `reading`,
 * the third only shows the popup.
 */
import { reading, type Sample } from '#src/dev/sample.ts'

const obtained = (name: string, id: number): Sample => ({
  name,
  event: 'GETGUBAOTIP',
  payload: { id, isShowFight: true },
  // The pause runs after the event, giving the popup 1.5 seconds before anything later happens to
  // the sample.
  after: (_root, wait) => wait(1.5),
})

export default [
  reading({ 'atts/att1': '13', 'atts/att2': '104', pro: '生效次数：0/12 ' }, obtained('conditional', 107)),
  reading({ 'atts/att1': '18', 'atts/att2': '9' }, obtained('supreme', 202)),
  obtained('special', 301),
]
