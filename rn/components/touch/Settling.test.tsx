import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { tapAt } from '@test/tapAt'
import { fireEvent } from '@testing-library/react'
import { type ReactElement, useState } from 'react'
import { Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import { KTFlatList } from '@/components/list/KTFlatList'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { Removable } from '@/components/touch/Removable'
import { Settling } from '@/components/touch/Settling'

test('what has come by itself takes no tap until the finger has paused, but keyboards and screen readers press it', async () => {
  const agree = vi.fn()
  const page = await openPage(
    <Settling>
      <KTTouchableOpacity pressThrottle={250} onPress={agree}>
        <Text>同意</Text>
      </KTTouchableOpacity>
    </Settling>,
  )
  const button = page.getByText('同意')
  tapAt(button)
  passTime(400)
  tapAt(button)
  passTime(200)
  tapAt(button)
  expect(agree).not.toHaveBeenCalled()
  fireEvent.click(button)
  expect(agree).toHaveBeenCalledTimes(1)
  passTime(300)
  tapAt(button)
  expect(agree).toHaveBeenCalledTimes(2)
})

interface NamesProps {
  names: string[]
  renderName: (name: string) => ReactElement
}

const InList = ({ names, renderName }: NamesProps) => (
  <KTFlatList data={names} keyExtractor={name => name} renderItem={({ item }) => renderName(item)} />
)
const Chosen = ({ names, renderName }: NamesProps) => <Removable items={names}>{names.map(renderName)}</Removable>

function People({ as: Names }: { as: typeof InList }) {
  const [people, setPeople] = useState(['林晚', '周舟', '许宁'])
  const renderName = (gone: string) => (
    <KTTouchableOpacity key={gone} onPress={() => setPeople(people.filter(name => name !== gone))}>
      <Text>{gone}</Text>
    </KTTouchableOpacity>
  )
  return <Names names={people} renderName={renderName} />
}

test.each([
  ['row', InList],
  ['choice', Chosen],
])(
  'the second half of a double tap does not reach the %s that has moved up; a tap elsewhere does',
  async (_what, as) => {
    const page = await openPage(<People as={as} />)
    tapAt(page.getByText('林晚'))
    expect(page.queryByText('林晚')).toBeNull()
    tapAt(page.getByText('周舟'))
    page.getByText('周舟')
    tapAt(page.getByText('许宁'), 200)
    expect(page.queryByText('许宁')).toBeNull()
    passTime(600)
    tapAt(page.getByText('周舟'), 200)
    expect(page.queryByText('周舟')).toBeNull()
  },
)
