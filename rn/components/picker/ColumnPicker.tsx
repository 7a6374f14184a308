import { useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { WheelColumn } from '@/components/picker/WheelColumn'

interface Props {
  data: {
    /** The host's column picker is told the same. */
    mode?: 'selector'
    /** The titles of the columns. */
    subtitle?: readonly string[]
    data0: readonly string[]
    /** The second column for each entry of the first. */
    data1?: Readonly<Record<string, readonly string[]>>
    /** The places where the columns begin, joined by "-". They turn when it changes. */
    value?: string
  }
  /** Gets the places in the same form. */
  onItemSelected?: (places: string) => void
  style?: StyleProp<ViewStyle>
}

const { Frame, Titles, Title, Columns } = makeParts(tokens => ({
  Frame: view({ backgroundColor: tokens['bg-card'] }),
  Titles: view({ flexDirection: 'row', paddingVertical: 8 }),
  Title: text({ flex: 1, fontSize: 13, textAlign: 'center', color: tokens['common-secondary'] }),
  Columns: view({ flexDirection: 'row' }),
}))

const readPlaces = (value: string) => value.split('-').map(Number)

/** One or two columns that turn under the finger. */
export function ColumnPicker({ data: { subtitle = [], data0, data1, value = '' }, onItemSelected, style }: Props) {
  const [start, setStart] = useState(value)
  const [places, setPlaces] = useState(() => readPlaces(value))
  if (value !== start) {
    setStart(value)
    setPlaces(readPlaces(value))
  }
  const [first = 0, second = 0] = places
  const entriesAt = (place: number) => data1?.[data0[place] ?? ''] ?? []
  const entries = entriesAt(first)

  const turn = (...next: number[]) => {
    setPlaces(next)
    onItemSelected?.(next.join('-'))
  }
  const turnFirst = (place: number) => {
    if (!data1) return turn(place)
    // The same text where the new column has it too.
    turn(place, Math.max(0, entriesAt(place).indexOf(entries[second] ?? '')))
  }
  return (
    <Frame style={style}>
      {subtitle.length > 0 ? (
        <Titles>
          {subtitle.map(title => (
            <Title key={title} numberOfLines={1}>
              {title}
            </Title>
          ))}
        </Titles>
      ) : null}
      <Columns>
        <WheelColumn label={subtitle[0]} entries={data0} place={first} onTurn={turnFirst} />
        {data1 ? (
          <WheelColumn
            key={first}
            label={subtitle[1]}
            entries={entries}
            place={second}
            onTurn={place => turn(first, place)}
          />
        ) : null}
      </Columns>
    </Frame>
  )
}
