import { makeParts } from '@/components/parts/makeParts'
import { image, part, view } from '@/components/parts/Part'
import { DrefLegacyText } from '@/components/richText/DrefLegacyText'
import { TapBox } from '@/components/touch/TapBox'
import { CardUnwill } from '@/page/post/blocks/media/CardUnwill'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Props {
  /** The card's item: it says whether the reader can turn the card away. */
  feed: FeedItem
  icon?: string
  title?: string
  /** It is the card's own headline. */
  isHeadline?: boolean
  /** The card has the newer look. */
  isV6?: boolean
  /** It keeps its place without words too. */
  isFixed?: boolean
  /** How far the control stands from the end of the line. */
  controlRight?: number
  onPress?: () => void
  /** Comes before the reasons for which the card may not be wanted. */
  onPressUnwill?: () => void
}

const { Note, Words, Corner, NoteIcon, NoteText } = makeParts(tokens => ({
  Note: view({ flexDirection: 'row', alignItems: 'center', minHeight: 20 }),
  // The control at the right covers its end.
  Words: part(
    TapBox,
    { flex: 1, flexDirection: 'row', alignItems: 'center', marginRight: 24 },
    { controlRight: (right: number) => ({ marginRight: 24 + right }) },
  ),
  // The control begins 17 above this.
  Corner: view({ position: 'absolute', top: 7, right: 0 }, { right: (right: number) => ({ right }) }),
  NoteIcon: image({ width: 16, height: 16, marginRight: 6 }),
  NoteText: part(
    DrefLegacyText,
    { flexShrink: 1, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] },
    { isHeadline: { fontSize: 15, lineHeight: 20, color: tokens['common-primary'] } },
  ),
}))

/** Why a card is shown, above it, with the control for those who do not want it. */
export function NoteLine(props: Props) {
  const { feed, icon, title, isHeadline, isV6, isFixed, controlRight, onPress, onPressUnwill } = props
  const control = (
    <Corner right={controlRight}>
      <CardUnwill control="corner" isV6={isV6} data={feed} onPress={onPressUnwill} />
    </Corner>
  )
  if (!icon && !title) return isFixed ? <Note>{control}</Note> : control
  return (
    <Note>
      <Words controlRight={controlRight} activeOpacity={0.8} accessibilityRole="link" onPress={onPress}>
        {icon ? <NoteIcon source={{ uri: icon }} resizeMode="contain" /> : null}
        <NoteText text={title} numberOfLines={1} ellipsizeMode="middle" isHeadline={isHeadline} />
      </Words>
      {control}
    </Note>
  )
}
