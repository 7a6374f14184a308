/*
 * Tests that the guest content plays to its end one time and stays away afterwards. The renders
 * share one storage key, so their order matters.
 */
import { render } from '@testing-library/react'
import { Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import { OnceAnimation } from '@/components/motion/OnceAnimation'

test('plays once, however often it is shown', async () => {
  const end = vi.fn()
  const show = (shouldAnimate: boolean) =>
    render(
      <OnceAnimation
        storageKey="tip"
        shouldAnimate={shouldAnimate}
        onAnimationEnd={end}
        animatedChildren={<Text>新</Text>}
      >
        <Text>影响力</Text>
      </OnceAnimation>,
    )

  // Without `shouldAnimate` nothing plays and nothing is stored, which leaves the next render free
  // to play.
  expect(show(false).container.textContent).toBe('影响力')
  show(true)
  await expect.poll(() => end.mock.calls.length).toBe(1)
  const { container } = show(true)
  // Gives a guest that wrongly came back time to appear in the text.
  await new Promise(resolve => setTimeout(resolve, 50))
  expect(container.textContent).toBe('影响力')
  expect(end).toHaveBeenCalledOnce()
})
