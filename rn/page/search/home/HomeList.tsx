import { Children, createContext, type ReactElement, type ReactNode, use, useEffect, useState } from 'react'
import { KTFlatList } from '@/components/list/KTFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { part } from '@/components/parts/Part'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { useEffectEvent } from '@/core/util/useEffectEvent'

type Ends = Set<() => void>

const HomeEndContext = createContext<Ends>(new Set())

/** A view within a home that loads on when the home ends. */
export function useHomeEnd(onEnd: () => void) {
  const ends = use(HomeEndContext)
  const end = useEffectEvent(onEnd)
  useEffect(() => {
    ends.add(end)
    return () => void ends.delete(end)
  }, [ends])
}

interface Props {
  /** Names the records sent inside. */
  page?: string
  children: ReactNode
}

const { List } = makeParts(tokens => ({
  // The last part stands clear of the lower edge.
  List: part(KTFlatList<ReactElement>, { flex: 1, backgroundColor: tokens['bg-card'] }),
}))

const keyOf = ({ key }: ReactElement) => String(key)
const drawPart = ({ item }: { item: ReactElement }) => item
const footer = { paddingBottom: 60 }

/** The parts of a search home, one below the other. A drag puts the keyboard away, a tap leaves it. */
export function HomeList({ page, children }: Props) {
  const [ends] = useState<Ends>(() => new Set())
  return (
    <HomeEndContext value={ends}>
      <ExposureContainer page={page} exposureMode="scrollView">
        <List
          data={Children.toArray(children) as ReactElement[]}
          keyExtractor={keyOf}
          renderItem={drawPart}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          contentContainerStyle={footer}
          onEndReached={() => {
            for (const end of ends) end()
          }}
        />
      </ExposureContainer>
    </HomeEndContext>
  )
}
