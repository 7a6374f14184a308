/*
 * Taps links on a page with a simulated host, and checks what opens and who hears the tap. The
 * host's list of pages starts with the page under test, so a count of 2 means that the link opened
 * one.
 */
import { hostRests } from '@test/hostRests'
import { openPage } from '@test/openPage'
import { fireEvent, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { HrefLink } from '@/components/touch/HrefLink'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { Text } from '@/core/theme/Text'

const href = 'vornkelto://rct?component=FeedDetailPage&id=7'
const word = <Text>查看</Text>
/**
 * Shared by several tests, so each of them clears it before it counts calls.
 */
const onPress = vi.fn()

test.each([
  ['opens its target', { href }, 2],
  ['is taken by the run itself', { href, wrap: false }, 2],
  ['opens nothing without a target', {}, 1],
])('a tap %s, and its handler hears', async (_, props, pages) => {
  onPress.mockClear()
  const { host } = await openPage(
    <HrefLink {...props} onPress={onPress}>
      {word}
    </HrefLink>,
  )
  fireEvent.click(screen.getByRole('link', { name: '查看' }))
  await expect.poll(() => host.pages.pages.length).toBe(pages)
  expect(onPress.mock.calls).toEqual([[expect.objectContaining({ type: 'click' })]])
})

test('its handler can keep it shut', async () => {
  const { host } = await openPage(
    <HrefLink href={href} onPress={event => event.preventDefault()}>
      {word}
    </HrefLink>,
  )
  fireEvent.click(screen.getByRole('link'))
  // Nothing is meant to open, so there is no change to poll for. The count is read once the host
  // has come to rest.
  await hostRests()
  expect(host.pages.pages).toHaveLength(1)
})

// HrefLink returns its child untouched here, so the click travels up to the touchable around it.
test('without a target or a handler, the tap is for what lies around', async () => {
  onPress.mockClear()
  await openPage(
    <KTTouchableOpacity onPress={onPress}>
      <HrefLink href="">{word}</HrefLink>
    </KTTouchableOpacity>,
  )
  fireEvent.click(screen.getByText('查看'))
  expect(onPress).toHaveBeenCalledOnce()
})

// The handler opens its page 20 ms after the tap. If the link itself had called the throttled
// opener with its empty address, that later opening would count as the second tap.
test('what a handler opens in its own time is no second tap', async () => {
  const { host } = await openPage(
    <HrefLink onPress={() => setTimeout(() => openSchemaThrottle('', href), 20)}>{word}</HrefLink>,
  )
  fireEvent.click(screen.getByText('查看'))
  await expect.poll(() => host.pages.pages.length).toBe(2)
})
