/*
 * Offers the durations as a row of radio buttons. The choice is held by the owner: a tap reports
 * an index, and the mark moves once `chosen` comes back changed.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import type { Duration } from '@/page/recruit/exposure/exposureDates'

interface Props {
  /**
   * Each `text` serves as a key, so the texts have to differ.
   */
  options: readonly Duration[]
  /** The place of the chosen one, or -1. */
  chosen: number
  /**
   * Gets the place in `options`, not the number of days.
   */
  onChoose: (index: number) => void
}

/**
 * `Option` has no height or vertical padding; the line height of 40 in `Words` is what makes it
 * tall enough to tap.
 */
const { Row, Option, Words } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', gap: 8 }),
  Option: touchable(
    { flex: 1, alignItems: 'center', borderRadius: 8, backgroundColor: tokens['tag-gray-bg'] },
    { chosen: { backgroundColor: tokens['tag-selected-bg'] } },
  ),
  Words: text(
    { fontSize: 14, lineHeight: 40, color: tokens['common-primary'] },
    { chosen: { fontWeight: '500', color: tokens['common-blue'] }, off: { color: tokens['common-disabled'] } },
  ),
}))

/** How many days are booked. */
export const DurationChoice = ({ options, chosen, onChoose }: Props) => (
  <Row accessibilityRole="radiogroup" accessibilityLabel="置顶天数">
    {options.map(({ text, disabled }, at) => (
      <Option
        key={text}
        accessibilityRole="radio"
        aria-checked={at === chosen}
        chosen={at === chosen}
        disabled={disabled}
        onPress={() => onChoose(at)}
      >
        <Words chosen={at === chosen} off={disabled}>
          {text}
        </Words>
      </Option>
    ))}
  </Row>
)
