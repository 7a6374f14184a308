import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { tapAt } from '@test/tapAt'
import { fireEvent } from '@testing-library/react'
import { useState } from 'react'
import { Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import { KTFlatList } from '@/components/list/KTFlatList'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { Settling } from '@/components/touch/Settling'

test('what has come by itself takes no tap until the finger has paused, but keyboards and screen readers press it', async () => {
  const agree = vi.fn()
  const page = await openPage(
    <Settling>
      <KTTouchableOpacity onPress={agree}>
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

function Blocked() {
  const [people, setPeople] = useState(['林晚', '周舟', '许宁'])
  return (
    <KTFlatList
      data={people}
      keyExtractor={name => name}
      renderItem={({ item }) => (
        <KTTouchableOpacity onPress={() => setPeople(people.filter(name => name !== item))}>
          <Text>{item}</Text>
        </KTTouchableOpacity>
      )}
    />
  )
}

test('the second half of a double tap does not reach the row that has moved up; a tap elsewhere does', async () => {
  const page = await openPage(<Blocked />)
  tapAt(page.getByText('林晚'))
  expect(page.queryByText('林晚')).toBeNull()
  tapAt(page.getByText('周舟'))
  page.getByText('周舟')
  tapAt(page.getByText('许宁'), 200)
  expect(page.queryByText('许宁')).toBeNull()
  passTime(600)
  tapAt(page.getByText('周舟'), 200)
  expect(page.queryByText('周舟')).toBeNull()
})
