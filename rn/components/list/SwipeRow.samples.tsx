/*
 * Shows swipeable rows that can really be removed, once in a list that closes the open row on
 * scrolling and once in one that leaves it open. The people are held in state, so each stage loses
 * its rows independently of the other.
 */
import { useState } from 'react'
import { PersonRow, type RowPerson } from '@/components/layout/PersonRow'
import { SwipeRow } from '@/components/list/SwipeRow'
import { SwipeRowList } from '@/components/list/SwipeRowList'
import { onStage } from '@/components/sample/onStage'
import { people } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'
import { toast } from '@/core/message/toast'

/**
 * Company and position repeat every three people: index 4 gives 4 % 3 = 1, the second of each.
 */
const known: RowPerson[] = Object.values(people).map((person, index) => ({
  ...person,
  company: ['星河科技', '云帆资本', '青禾教育'][index % 3],
  position: ['产品经理', '投资总监', '课程设计师'][index % 3],
}))

function PeopleToKnow({ keepsOpen }: { keepsOpen?: boolean }) {
  const [rows, setRows] = useState(known)
  return (
    <SwipeRowList
      data={rows}
      keyExtractor={({ name }) => String(name)}
      keepsOpen={keepsOpen}
      nestedScrollEnabled
      renderItem={({ item }) => (
        <SwipeRow label="不认识" onAction={() => setRows(rows => rows.filter(row => row !== item))}>
          <PersonRow person={item} onPress={() => toast(`打开${item.name}的主页`)} />
        </SwipeRow>
      )}
    />
  )
}

const samples: Samples = {
  name: 'SwipeRow',
  alsoCalled: ['SwipeRowList'],
  states: { 滚动时合上: onStage(<PeopleToKnow />, 300), 滚动时不动: onStage(<PeopleToKnow keepsOpen />, 300) },
}
export default samples
