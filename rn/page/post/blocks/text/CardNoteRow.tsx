/*
 * Draws one line above a card: an icon, the note and a label picture, the first and last only
 * where they have an address. The note may shrink and is cut to one line, so a long one leaves the
 * label its room. Without a text there is no row, whatever else is given.
 */
import type { StyleProp, TextProps, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, view } from '@/components/parts/Part'
import { DrefRichText } from '@/components/richText/DrefRichText'
import type { NoteLine, PostHeader } from '@/page/record/feed/PostBlock'

interface Props extends Pick<TextProps, 'ellipsizeMode'> {
  data?: NoteLine
  isV6?: boolean
  /** Stands at the end of the line. */
  label?: PostHeader['label']
  style?: StyleProp<ViewStyle>
}

const { Row, Icon, Note, Label } = makeParts((tokens, isDark) => ({
  Row: view({ flexDirection: 'row', alignItems: 'center' }, { isV6: { marginTop: -4 } }),
  Icon: image({ width: 12, height: 12, marginRight: 4 }),
  Note: part(DrefRichText, {
    flexShrink: 1,
    fontSize: 12,
    fontFamily: 'PingFangSC-Regular',
    color: isDark ? tokens['common-secondary'] : '#999EAA',
  }),
  Label: image({ width: 40, height: 16, marginLeft: 4 }),
}))

/**
 * Also hung on the component as `CardNoteRow.showNote`, so that a caller can ask beforehand
 * whether the row will be drawn. Both must use this one test, or spacing around the row could
 * disagree with it.
 */
const showNote = (data?: NoteLine) => Boolean(data?.text)

/** Why a card is shown, above it. */
export const CardNoteRow = Object.assign(
  ({ data, isV6, label, ellipsizeMode, style }: Props) =>
    showNote(data) ? (
      <Row isV6={isV6} style={style}>
        {data?.icon ? <Icon source={{ uri: data.icon }} resizeMode="contain" /> : null}
        <Note text={data?.text} numberOfLines={1} ellipsizeMode={ellipsizeMode} />
        {label?.icon?.turl ? <Label source={{ uri: label.icon.turl }} resizeMode="contain" /> : null}
      </Row>
    ) : null,
  { displayName: 'CardNoteRow', showNote },
)
