/*
 * Draws one suggestion as a row, with its words and tag on the left and the newcomers and an arrow
 * at the right end. Because of memo a row is skipped while item, index and onPress stay the same,
 * so a list should pass a stable onPress. What a tap leads to is left to the list.
 */
import { memo } from 'react'
import { Avatar } from '@/components/avatar/Avatar'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { DrefRichText } from '@/components/richText/DrefRichText'
import { LabelTag } from '@/components/tag/LabelTag'
import { useTheme } from '@/components/theme/useTheme'
import type { Suggestion } from '@/page/search/request/homeRecords'
import { NewMembers } from '@/page/search/suggest/NewMembers'

interface Props {
  item: Suggestion
  index: number
  onPress: (item: Suggestion, index: number) => void
}

/**
 * For its width, Description gives up twice as much room as Words when the line is too long. The
 * auto margin holds End at the right edge.
 */
const { Row, Words, Description, End } = makeParts(tokens => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', gap: 8, height: 48, marginHorizontal: 16 }),
  // Marks alone: a link in them would take the tap from the row.
  Words: view({ flexShrink: 1, pointerEvents: 'none' }),
  Description: text({ flexShrink: 2, fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
  End: view({ flexDirection: 'row', alignItems: 'center', gap: 6, marginLeft: 'auto' }),
}))

/**
 * Kept outside the component, so every draw passes the same object.
 */
const words = { fontSize: 15, lineHeight: 21 }

/** People are gathered under it. Without newcomers it leads nowhere new. */
const gathering = '人脉专场'

/**
 * The tag 人脉专场 with 3 newcomers has an arrow, with 0 it has none. Any other tag has one
 * regardless, and no tag means no arrow. The row can be tapped either way.
 */
export const hasArrow = ({ tag, new_join_cnt }: Suggestion) => Boolean(tag && (tag !== gathering || new_join_cnt))

/** One suggestion, in any list of them. */
export const SugRow = memo(function SugRow({ item, index, onPress }: Props) {
  const { tokens } = useTheme()
  const { avatar, showText, text = '', tag, description, new_join_cnt } = item
  return (
    <Row onPress={() => onPress(item, index)}>
      {avatar ? <Avatar uri={avatar} size="s" shape="round" /> : null}
      <Words>
        <DrefRichText text={showText || text} numberOfLines={1} style={words} />
      </Words>
      <LabelTag label={tag} />
      {description ? <Description numberOfLines={1}>{description}</Description> : null}
      <End>
        <NewMembers count={new_join_cnt} />
        {hasArrow(item) ? <IconPicture kind="right" size={12} color={tokens['common-tertiary']} /> : null}
      </End>
    </Row>
  )
})
