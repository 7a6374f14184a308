import { hostRests } from '@test/hostRests'
import { openPage } from '@test/openPage'
import { fireEvent, screen } from '@testing-library/react'
import { Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import { SchemaLink } from '@/components/touch/SchemaLink'

const schema = 'vornkelto://rct?component=FeedDetailPage&id=7'
const onPress = vi.fn()

test.each([
  ['opens its schema', { schema }, 2, 0],
  ['calls its handler instead', { schema, onPress }, 1, 1],
  ['does nothing without either', {}, 1, 0],
])('a tap %s', async (_name, props, pages, calls) => {
  onPress.mockClear()
  const { host } = await openPage(
    <SchemaLink {...props}>
      <Text>查看</Text>
    </SchemaLink>,
  )
  fireEvent.click(screen.getByText('查看'))
  await hostRests()
  expect([host.pages.pages.length, onPress.mock.calls.length]).toEqual([pages, calls])
})
