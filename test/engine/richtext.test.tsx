/*
 * Checks how marked-up text is split into spans, broken into lines, shrunk, filled with pictures
 * and made to answer taps. Spans carry text, style and place, and the tests read them directly
 * instead of looking at drawn pixels. Chinese letters are as wide as the font size, which makes
 * each line break easy to work out.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { clone, RichText, sources } from '#engine'
import { show, tap } from './hands.ts'

afterEach(() => {
  sources.standIn = undefined
})

const read = (markup: string) => {
  const text = show(<rich text={markup} size={20} color="#000000" />).need('', RichText)
  return text.spans.map(s => {
    // Marks that are not set drop out, so a plain run reads as text, colour and size.
    const marks = [s.color.slice(1), s.size, s.bold && 'b', s.underline && 'u', s.outline?.color, s.outline?.width]
    return [s.text, ...marks.filter(Boolean)].join(' ')
  })
}

// A closing tag ends its own kind, even across another open one: the colour ends while the size
// goes on. What is not understood stays as text, and an unclosed tag lasts to the end.
test.each([
  ['金<color=#ff0000>木</color>水', ['金 000000 20', '木 ff0000 20', '水 000000 20']],
  ['<color = #E2E0D6>金<size=30>木 </c>水</size>', ['金 E2E0D6 20', '木  E2E0D6 30', '水 000000 30']],
  [
    '<u>金<b>木</b></u><outline color=#112233 width=3>火</outline>',
    ['金 000000 20 u', '木 000000 20 b u', '火 000000 20 #112233 3'],
  ],
  ['a < b </c> <color=red>c</color> <x>', ['a < b </c> <color=red>c</color> <x> 000000 20']],
  [`<b>${RichText.escape('<color=#ff0000>&lt;')}`, ['<color=#ff0000>&lt; 000000 20 b']],
])('%s', (markup, runs) => {
  expect(read(markup)).toEqual(runs)
})

test('markup can be taken off', () => {
  expect(RichText.plain("<color=#ff0000>金</c><img src='icon_bq3' /><br/>1 < 2 &amp; 3")).toBe('金\n1 < 2 & 3')
})

// Twelve letters of 20 need three lines, 90 high. At 16 six fit in a line, and two lines of 24
// make 48. Forty letters stop shrinking at 12 and overrun the limit with five lines of 18.
test.each([
  ['that fits keeps its size', 10, 20, 60],
  ['that is too tall gets smaller until it fits', 12, 16, 48],
  ['that can never fit stays readable', 40, 12, 90],
])('a text %s', (_, letters, size, height) => {
  const node = show(<rich w={100} maxHeight={60} size={20} lineHeight={30} text={'字'.repeat(letters)} />)
  expect(node.height).toBeCloseTo(height)
  expect(node.need('', RichText).spans[0]?.size).toBeCloseTo(size)
})

test('lines break across styles, at the width and where the text says', () => {
  const text = show(<rich w={100} size={20} lineHeight={30} align="right" text="一二三<b>四五六</b>七<br/>八" />)
  const spans = text.need('', RichText).spans.map(s => [s.text, s.x, s.y])
  expect([text.width, text.height]).toEqual([100, 90])
  // x is a span's left edge. The second line is 40 wide, so aligned right it begins at 50 - 40 =
  // 10.
  expect(spans).toEqual([
    ['一二三', -50, 30],
    ['四五', 10, 30],
    ['六', 10, 0],
    ['七', 30, 0],
    ['八', 30, -30],
  ])
  text.width = 200
  expect(text.height).toBe(60)
  const twin = clone(text)
  // Zero means no limit, so the width follows the longest line, 7 * 20 = 140.
  twin.need('', RichText).maxWidth = 0
  expect([twin.width, twin.height]).toEqual([140, 60])
})

// Four letters take 80 of 100, so the bracket alone would still find room at the end of the line.
test.each(['（+5）', '[灼烧]'])('the opening bracket of %s moves to the next line with what follows it', bracketed => {
  const { spans } = show(<rich w={100} size={20} text={`一二三四${bracketed}`} />).need('', RichText)
  expect(spans.map(({ text }) => text)).toEqual(['一二三四', bracketed])
})

test('pictures come from the atlas of the text only', () => {
  sources.standIn = (path, name) =>
    path === 'ui/faces' && name.startsWith('icon_bq') ? { width: 50, height: 40, look: { kind: 'icon' } } : undefined
  const node = show(<rich atlas="ui/faces" size={20} text="好<img src='icon_bq3' />" />)
  const text = node.need('', RichText)
  // The line is 20 + 50 = 70 wide, so the picture begins at -35 + 20 = -15.
  expect(text.spans[1]).toMatchObject({ image: { src: 'ui/faces#icon_bq3' }, x: -15, width: 50, size: 40 })
  expect([node.width, node.height]).toEqual([70, 40])
  text.text = "<img src='icon/1001' />"
  expect(text.spans).toEqual([])
})

test('a tap on a link calls what the owner allows, and nothing else', () => {
  const handler = vi.fn()
  // The name before the first colon picks the handler and the rest is passed to it. Every object
  // inherits toString, so the second link shows that inherited names are not called.
  const row = show(
    <node w={400} h={100}>
      <rich name="text" size={20} text="见<link=handler:5:1>[减速]</link><link=toString:1>恶意</link>" />
    </node>,
  )
  const rowTapped = vi.fn()
  row.on('touchend', rowTapped)
  const text = row.need('text', RichText)
  const [, first, second] = text.spans
  const touch = (span = first) => tap(text, span!.x + span!.width / 2, span!.y)
  touch()
  // With no handlers the link lets the tap through to the row.
  expect(rowTapped).toHaveBeenCalledTimes(1)
  text.handlers = { handler }
  touch()
  expect(handler).toHaveBeenCalledExactlyOnceWith(expect.anything(), '5:1')
  touch(second)
  tap(text, -60)
  // The row heard the first tap, the one on the second link and the one beside the links, but not
  // the one that was handled.
  expect(rowTapped).toHaveBeenCalledTimes(3)
  expect(handler).toHaveBeenCalledOnce()
})
