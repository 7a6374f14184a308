import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

interface Props {
  data?: readonly string[]
  /** The place of the chosen text. */
  active?: number
  handleAdTap: (text: string) => void
}

const { Row, Chip, Label } = makeParts(() => ({
  Row: view({ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', rowGap: 8 }),
  Chip: touchable(
    {
      justifyContent: 'center',
      height: 32,
      marginRight: 8,
      paddingHorizontal: 12,
      borderRadius: 4,
      backgroundColor: '#FCF6ED',
    },
    { active: { backgroundColor: '#EDCD9F' }, last: { marginRight: 0 } },
  ),
  Label: text({ fontSize: 13, color: '#AD6500' }, { active: { color: '#573300' } }),
}))

/** Chips in gold. */
export const OptionAdItems = ({ data, active, handleAdTap }: Props) =>
  Array.isArray(data) && data.length > 0 ? (
    <Row>
      {data.map((text, index) => (
        <Chip
          key={text}
          active={index === active}
          aria-selected={index === active}
          last={index > 0 && index % 2 === 0}
          hitSlop={4}
          onPress={() => handleAdTap(text)}
        >
          <Label active={index === active}>{text}</Label>
        </Chip>
      ))}
    </Row>
  ) : null
