/*
 * Draws the orders of a circle as a row of radio choices and passes a press on to the store. It
 * holds no state: the bold name follows `activeSort`, so it moves only when the store changes that
 * field.
 */
import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { sorts, sorts2 } from '@/page/content/anonymous/list/sorts'

interface Props {
  /** Of a company's circle. */
  rootStore: {
    activeSort: string
    isCombinationCircle?: boolean | number
    changeSort: (sort: string) => unknown
  }
}

const { Row, Choice, Name } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', gap: 16, height: 32, paddingHorizontal: 16 }),
  Choice: touchable({ justifyContent: 'center' }),
  Name: text(
    { fontSize: 12, color: tokens['common-secondary'] },
    { active: { fontWeight: 'bold', color: tokens['common-primary'] } },
  ),
}))

/** All orders side by side. */
export const SortOptions = observer(function SortOptions({ rootStore }: Props) {
  // Read inside the observer, so a change of either field draws the row again.
  const { activeSort, isCombinationCircle } = rootStore
  return (
    <Row>
      {(isCombinationCircle ? sorts2 : sorts).map(({ id, name }) => {
        // Pressing the order that is already active does nothing, which spares the store a
        // needless changeSort.
        const active = id === activeSort
        return (
          <Choice
            key={id}
            accessibilityRole="radio"
            accessibilityState={{ checked: active }}
            onPress={() => !active && rootStore.changeSort(id)}
          >
            <Name active={active}>{name}</Name>
          </Choice>
        )
      })}
    </Row>
  )
})
