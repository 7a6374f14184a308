import type { ReactNode } from 'react'
import { Image, StyleSheet } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { authorOf } from '@/page/content/feed/cards/header/authorOf'
import { ClassicAuthorHeader } from '@/page/content/feed/cards/header/ClassicAuthorHeader'
import { FeedUnwill } from '@/page/post/FeedUnwill'
import { UnwillButton } from '@/page/post/UnwillButton'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { PostHeader } from '@/page/record/feed/PostBlock'

export interface ClassicHeaderSettings {
  isV6?: boolean
  /** How wide the author's lines may be. */
  limitUserInfoWidth?: number
  is_show_time?: boolean
  is_show_label?: boolean
  /** Unless false, an own post can be deleted here. */
  show_delete?: boolean
  /** In a hot list nothing stands beside the author. */
  showTopTen?: boolean
}

interface Props extends ClassicHeaderSettings {
  feed: FeedItem
  header?: PostHeader
  /** In the place of the link that the post brings. */
  control?: ReactNode
  /** Comes before the author's page. */
  onPress?: () => void
  /** Comes before the reasons for which the post may not be wanted. */
  onPressUnwill?: () => void
  /** Asks first. */
  onDelete: () => void
}

const { Row, Side, Cue, CueText, Delete } = makeParts(tokens => ({
  Row: view({ justifyContent: 'center' }),
  Side: view({ position: 'absolute', right: 0, flexDirection: 'row', alignItems: 'center' }),
  Cue: touchable({
    width: 56,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: tokens['common-blue-bg'],
  }),
  CueText: text({ fontSize: 12, color: tokens['common-blue'] }),
  Delete: touchable({ width: 20, height: 40, alignItems: 'center', justifyContent: 'center' }),
}))

const styles = StyleSheet.create({ label: { width: 40, height: 16, marginRight: 4 }, unwill: { marginRight: -14 } })

/** How much the author leaves free for what stands beside. */
function besideAuthor({ config, common }: FeedItem, cue?: PostHeader['cue_button'], hasReasons = false) {
  if (hasReasons) return cue ? 84 : 20
  const hasUnwills = Array.isArray(common?.unwills) && common.unwills.length > 0
  if (config?.can_delete === 1 || (hasUnwills && !cue)) return 20
  return cue ? 56 : 0
}

/** The author of a post, with what the member can do to it. */
export function ClassicPostHeader({
  feed,
  header,
  control,
  onPress,
  onPressUnwill,
  onDelete,
  is_show_time,
  show_delete = true,
  ...look
}: Props) {
  const context = usePageContext()
  const { tokens } = useTheme()
  const { config, common, local_task_status } = feed
  const { label, cue_button: cue } = header ?? {}
  const canDelete = config?.can_delete === 1
  const hasUnwills = !canDelete && FeedUnwill.canShowUnwill(feed)
  const sign = look.is_show_label && !look.showTopTen ? label?.icon?.turl : undefined
  return (
    <Row>
      <ClassicAuthorHeader
        {...authorOf(header)}
        isV6={look.isV6}
        limitUserInfoWidth={look.limitUserInfoWidth}
        // Where a post tells how often it was read, it has no room for its time.
        is_show_time={common?.action_bar?.view_cnt ? false : is_show_time}
        is_show_label={look.is_show_label}
        local_task_status={local_task_status}
        onPress={onPress}
        // The sign takes the place of what the post brings.
        style={{ marginRight: besideAuthor(feed, cue, hasUnwills) + (sign && !cue ? 44 : 0) }}
      />
      {look.showTopTen ? null : (
        <Side>
          {sign ? <Image source={{ uri: sign }} resizeMode="contain" style={styles.label} /> : null}
          {control !== undefined ? (
            control
          ) : cue ? (
            <Cue activeOpacity={0.8} onPress={() => openSchemaThrottle(context, cue.target)}>
              <CueText numberOfLines={1}>{cue.text}</CueText>
            </Cue>
          ) : null}
          {canDelete && show_delete ? (
            <Delete activeOpacity={0.9} hitSlop={10} pressThrottle={500} accessibilityLabel="删除" onPress={onDelete}>
              <IconPicture kind="bin" size={16} color={tokens['common-tertiary']} />
            </Delete>
          ) : null}
          {hasUnwills ? <UnwillButton isV6 data={feed} onPress={onPressUnwill} style={styles.unwill} /> : null}
        </Side>
      )}
    </Row>
  )
}
