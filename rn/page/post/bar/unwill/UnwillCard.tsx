/*
 * Draws one menu entry as a row: an optional icon, the label, an optional note and an optional
 * arrow. A tap first logs the entry's click records and then hands the entry to the caller, which
 * decides what it does.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema } from '@/core/tracking/pingUrls'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { UnwillEntry } from '@/page/record/feed/UnwillEntry'

interface Props {
  data: UnwillEntry
  /** The address of a picture for an entry that has none. */
  icon?: string
  /** Draws an arrow at the end. */
  showArray?: boolean
  onClickItem?: (entry: UnwillEntry) => void
  style?: StyleProp<ViewStyle>
}

/**
 * The label can shrink and the note takes the remaining width, so long texts are cut instead of
 * pushing the arrow out. Without a note, the automatic margin still keeps the arrow at the far
 * end.
 */
const { Row, Icon, Label, Note, Arrow } = makeParts(tokens => ({
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: tokens['common-border'],
  }),
  Icon: image({ width: 16, height: 16, marginRight: 12 }),
  Label: text({ flexShrink: 1, fontSize: 15, color: tokens['common-primary'] }),
  Note: text({ flex: 1, marginLeft: 8, fontSize: 13, color: tokens['common-tertiary'] }),
  Arrow: view({ marginLeft: 'auto', paddingLeft: 12 }),
}))

/** An entry of a menu, with its icon. */
export function UnwillCard({ data, icon, showArray = false, onClickItem, style }: Props) {
  const context = usePageContext()
  const { tokens } = useTheme()
  // An empty icon address falls back too, which `??` would not do; with neither address the label
  // moves to the start of the row.
  const uri = data.icon || icon
  // The records are sent even when no `onClickItem` is given.
  const press = useTapOnce(() => {
    logSchema(context, data.click_pings)
    onClickItem?.(data)
  })
  return (
    <Row activeOpacity={0.7} onPress={press} style={style}>
      {uri ? <Icon source={{ uri }} /> : null}
      <Label numberOfLines={1}>{data.text}</Label>
      {data.desc ? <Note numberOfLines={1}>{data.desc}</Note> : null}
      {showArray ? (
        <Arrow>
          <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />
        </Arrow>
      ) : null}
    </Row>
  )
}
