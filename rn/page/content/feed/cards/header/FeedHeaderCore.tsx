import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { authorOf } from '@/page/content/feed/cards/header/authorOf'
import { ClassicAuthorHeader } from '@/page/content/feed/cards/header/ClassicAuthorHeader'
import { UnwillButton, type UnwillsData } from '@/page/post/UnwillButton'
import type { PostHeader } from '@/page/record/feed/PostBlock'
import type { UnwillEntry } from '@/page/record/feed/UnwillEntry'

interface Props {
  /** The card's block. */
  styleData: { header?: PostHeader }
  /** Why the member may not want to see it, and what is told of taps on that. */
  unwills_data?: UnwillsData
  /** The reasons alone. */
  unWillData?: UnwillEntry[]
  showUnwill?: boolean
  showDelBtn?: boolean | number
  /** Stands before the card's own control. */
  rightIcon?: ReactNode
  /** A press on the author, before the author's page opens. */
  onClickHeader?: () => void
  onDelCard?: () => void
  onClickUnwillIcon?: () => void
  onClickUnwillItem?: (item: UnwillEntry, toast?: string) => void
  style?: StyleProp<ViewStyle>
}

// Its icon ends where the content does, and it makes the header no taller.
const control = { marginVertical: -5, marginRight: -6 } as const

const { Row, Delete } = makeParts(() => ({
  Row: view({ flexDirection: 'row', alignItems: 'center' }),
  Delete: touchable({ ...control, alignItems: 'center', justifyContent: 'center', width: 25, height: 50 }),
}))

const { author, besideAuthor } = StyleSheet.create({ author: { flex: 1 }, besideAuthor: control })

/** The author of a card, with what the member can do to it. */
export function FeedHeaderCore({
  styleData,
  unWillData = [],
  unwills_data = { unwill_v2: { items: unWillData } },
  showUnwill = true,
  showDelBtn,
  rightIcon,
  onClickHeader,
  onDelCard,
  onClickUnwillIcon,
  onClickUnwillItem,
  style,
}: Props) {
  const { tokens } = useTheme()
  return (
    <Row style={style}>
      <ClassicAuthorHeader {...authorOf(styleData.header)} onPress={onClickHeader} style={author} />
      {rightIcon}
      {showDelBtn ? (
        <Delete activeOpacity={0.9} pressThrottle={500} accessibilityLabel="删除" onPress={onDelCard}>
          <IconPicture kind="bin" size={16} color={tokens['common-tertiary']} />
        </Delete>
      ) : null}
      {showUnwill ? (
        <UnwillButton
          data={unwills_data}
          onPress={onClickUnwillIcon}
          onClickUnwillItem={onClickUnwillItem}
          onClickComplain={() => onClickUnwillItem?.({ type: -1 })}
          style={besideAuthor}
        />
      ) : null}
    </Row>
  )
}
