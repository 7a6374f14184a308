/*
 * Checks the plain cover that stands in for a missing blur.
 */
import { startHost } from '@test/startHost'
import { render, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { BlurLayer } from '@/components/image/BlurLayer'

test('a host that cannot blur covers the content, whatever the style says', () => {
  // Comes before the render, since the layer looks for `BlurView` while it renders.
  startHost({ without: ['BlurView'] })
  render(
    <BlurLayer
      testID="layer"
      reducedTransparencyFallbackColor="rgb(1, 2, 3)"
      style={{ top: -2, backgroundColor: 'transparent' }}
    />,
  )
  const { backgroundColor, position, top, bottom } = getComputedStyle(screen.getByTestId('layer'))
  // The caller's `top` holds, but its transparent ground loses to the cover colour.
  expect([backgroundColor, position, top, bottom]).toEqual(['rgba(1, 2, 3, 1.00)', 'absolute', '-2px', '0px'])
})
