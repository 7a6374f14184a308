/*
 * Draws one tappable row for an entry: its text, a description if there is one, and an arrow when
 * it has entries of its own. A tap records the entry's click pings and then calls onPress, so the
 * list around it decides whether the tap chooses a reason or opens a group. Both levels of the
 * panel use this row and count on its fixed height.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { SeparatorLine1 } from '@/components/list/SeparatorLine1'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema } from '@/core/tracking/pingUrls'
import { useTapOnce } from '@/core/util/useTapOnce'
import { unwillRowHeight } from '@/page/post/bar/unwill/unwillRows'
import type { UnwillEntry } from '@/page/record/feed/UnwillEntry'

interface Props {
  data: UnwillEntry
  /** A line parts it from what stands above. */
  hasLine: boolean
  onPress: () => void
}

/**
 * The label gives way when space is short, and the note fills what is left. Without a note, the
 * automatic margin of More still pushes the arrow to the right edge.
 */
const { Row, Label, Note, More } = makeParts(tokens => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', height: unwillRowHeight, paddingHorizontal: 16 }),
  Label: text({ flexShrink: 1, fontSize: 15, lineHeight: 17, color: tokens['common-primary'] }),
  Note: text({ flex: 1, marginLeft: 8, fontSize: 13, lineHeight: 17, color: tokens['common-tertiary'] }),
  More: view({ marginLeft: 'auto', paddingLeft: 12 }),
}))

/**
 * Taken out of the flow, so a row with a line is exactly as tall as one without, as the panel's
 * height is rows times unwillRowHeight.
 */
const line = { position: 'absolute', top: 0, left: 16, right: 16 } as const

/** A row of the panel: a reason, or a group of them. */
export function UnwillItem({ data, hasLine, onPress }: Props) {
  const context = usePageContext()
  const { tokens } = useTheme()
  // The pings are sent here so that neither level has to record taps on its reasons itself.
  const press = useTapOnce(() => {
    logSchema(context, data.click_pings)
    onPress()
  })
  return (
    <Row activeOpacity={0.7} onPress={press}>
      {hasLine ? <SeparatorLine1 style={line} /> : null}
      <Label numberOfLines={1}>{data.text}</Label>
      {data.desc ? <Note numberOfLines={1}>{data.desc}</Note> : null}
      {data.sub_items?.length ? (
        <More>
          <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />
        </More>
      ) : null}
    </Row>
  )
}
