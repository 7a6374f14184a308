/*
 * Draws one option as a row with a mark and a name, and hands the whole item back on a press. It
 * keeps no state: the mark follows `selected`, and a press on a selected row is reported as well.
 */
import { CheckMark } from '@/components/choice/CheckMark'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'
import { isIOS } from '@/core/device/isIOS'

interface Props<Item extends { name?: string }> {
  data?: Item
  selected?: boolean
  onSelect: (data: Item) => void
}

const { Row, Name } = makeParts((tokens, isDark) => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', height: px2dpBy393(48), paddingLeft: 12 }),
  Name: text({
    flexShrink: 1,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: isIOS() ? '600' : 'normal',
    color: isDark ? tokens['common-primary'] : '#383A4C',
  }),
}))

const markStyle = { marginRight: 16 }

/**
 * Without `data` nothing is drawn, so `onSelect` gets the item that the row shows.
 */
export const CheckOptionRow = <Item extends { name?: string }>({ data, selected = false, onSelect }: Props<Item>) =>
  data ? (
    <Row accessibilityRole="radio" aria-checked={selected} onPress={() => onSelect(data)}>
      <CheckMark checked={selected} style={markStyle} />
      <Name numberOfLines={1}>{data.name}</Name>
    </Row>
  ) : null
