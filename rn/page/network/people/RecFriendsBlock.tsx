import { ScrollView } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useTapOnce } from '@/core/util/useTapOnce'
import ModuleTitleRow from '@/page/network/module/ModuleTitleRow'
import { RecFriendItem } from '@/page/network/people/RecFriendItem'
import type { RecFriend } from '@/page/network/people/recFriends'
import { useRecFriendCards } from '@/page/network/people/useRecFriendCards'

interface Props {
  /** The first page of them. */
  friends: readonly RecFriend[]
  /** Where the block stands, as the records know it. */
  from: string
  /** Takes the whole block away. Without it the place has a way of its own. */
  onClose?: () => void
}

const { Close } = makeParts(() => ({ Close: touchable({ padding: 4 }) }))
const title = { paddingHorizontal: 12 }
const row = { gap: 8, paddingTop: 12, paddingHorizontal: 12 }

/** People whom the member may know, side by side. */
export function RecFriendsBlock({ friends, from, onClose }: Props) {
  const { tokens } = useTheme()
  const { recFriendFeedsTop10, onCloseItem } = useRecFriendCards(friends)
  // The next person comes under the finger.
  const close = useTapOnce(onCloseItem)
  if (recFriendFeedsTop10.length === 0) return null
  return (
    <>
      <ModuleTitleRow isUIV7 text="可能认识的人" style={title}>
        {onClose ? (
          <Close accessibilityLabel="七天内不再显示" hitSlop={8} onPress={onClose}>
            <IconPicture kind="close" size={14} color={tokens['common-tertiary']} />
          </Close>
        ) : null}
      </ModuleTitleRow>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={row}>
        {recFriendFeedsTop10.map(friend => (
          <RecFriendItem key={friend.rec_uid} friend={friend} from={from} onClose={close} />
        ))}
      </ScrollView>
    </>
  )
}
