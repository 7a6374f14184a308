/*
 * Turns the button of a post header into a friend request control, or into undefined when the
 * header has no button or one of another type than add_friend. That check sits in a plain
 * function, so the caller gets undefined rather than an element that draws nothing, while the hook
 * for the theme stays inside a component.
 */
import { StyleSheet } from 'react-native'
import { useTheme } from '@/components/theme/useTheme'
import { AddFriendButton } from '@/page/network/AddFriendButton'
import type { PostHeader } from '@/page/record/feed/PostBlock'

interface Props {
  button: NonNullable<PostHeader['button']>
  /** Smaller, without an icon. */
  isCompact?: boolean
}

const styles = StyleSheet.create({
  button: { height: 24, marginTop: 0 },
  light: { backgroundColor: '#EBF1FF' },
  lightText: { color: '#1963FF' },
  icon: { display: 'none' },
  applied: { width: 58, minWidth: 58, height: 24, paddingHorizontal: 0 },
})

function PostAddFriend({ button: { feed_uid, from }, isCompact }: Props) {
  const { isDark } = useTheme()
  // The button brings a single id, feed_uid, which serves as both id and ktid of the contact.
  const contact = { id: feed_uid, ktid: feed_uid }
  if (!isCompact) return <AddFriendButton contact={contact} from={from} />
  return (
    <AddFriendButton
      contact={contact}
      from={from}
      buttonText="加好友"
      buttonWidth={58}
      buttonStyle={[styles.button, !isDark && styles.light]}
      buttonIconStyle={styles.icon}
      buttonTextStyle={!isDark && styles.lightText}
      appliedButtonStyle={styles.applied}
    />
  )
}

/** The header's control, for authors whom the reader may ask to become a friend. */
export const addFriendView = (button: PostHeader['button'], isCompact?: boolean) =>
  button?.type === 'add_friend' ? <PostAddFriend button={button} isCompact={isCompact} /> : undefined
