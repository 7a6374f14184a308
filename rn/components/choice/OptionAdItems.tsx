/*
 * Turns a list of texts into chips and reports the text of the pressed one. Nothing is kept here:
 * a press changes the look only once the caller passes a new `active`. A missing or empty list
 * draws nothing.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

interface Props {
  /**
   * Each text is also the React key, so none may occur twice.
   */
  data?: readonly string[]
  /** The place of the chosen text. */
  active?: number
  handleAdTap: (text: string) => void
}

/**
 * Places 1 and 2 share a line: 48.5%, a margin of 3% and 48.5% fill it exactly. The even place
 * drops its margin through `last`, or the second chip would wrap.
 */
const { Row, Chip, Label } = makeParts((tokens, isDark) => ({
  Row: view({ flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 }),
  Chip: touchable(
    {
      alignItems: 'center',
      justifyContent: 'center',
      width: '48.5%',
      height: 32,
      marginRight: '3%',
      paddingHorizontal: 12,
      borderRadius: 4,
      backgroundColor: isDark ? '#33271F' : '#FCF6ED',
    },
    { active: { backgroundColor: '#EDCD9F' }, first: { width: '100%' }, last: { marginRight: 0 } },
  ),
  Label: text({ fontSize: 13, color: tokens['vip-text'] }, { active: { color: '#573300' } }),
}))

/** Chips in gold: the first over the whole row, the others in pairs. */
export const OptionAdItems = ({ data, active, handleAdTap }: Props) =>
  Array.isArray(data) && data.length > 0 ? (
    <Row>
      {data.map((text, index) => (
        <Chip
          key={text}
          active={index === active}
          aria-selected={index === active}
          first={index === 0}
          last={index > 0 && index % 2 === 0}
          hitSlop={4}
          onPress={() => handleAdTap(text)}
        >
          <Label active={index === active} numberOfLines={1}>
            {text}
          </Label>
        </Chip>
      ))}
    </Row>
  ) : null
