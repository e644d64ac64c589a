import { expect, test } from 'vitest'
import { designWidthFor } from '#engine'

test.each([
  [1024, 768, 1280],
  [1920, 1080, 1280],
  [1920, 1040, 1330],
  // desktop browsers: longer than 17 to 9, but too narrow for the shifts of long screens
  [1920, 1010, 1360],
  [1920, 969, 1360],
  [2340, 1080, 1560],
  [3440, 1440, 1620],
])('a window of %i x %i gets a design %i wide', (width, height, design) => {
  expect(designWidthFor(width, height)).toBe(design)
})
