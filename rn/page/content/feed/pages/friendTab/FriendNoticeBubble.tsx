/*
 * Floats a single line over the friend feed for as long as the badge store has a notice, and hands
 * a tap back to that store. The store decides what the notice says and where the tap leads, so the
 * bubble holds no state of its own.
 */
import { observer } from 'mobx-react-lite'
import { AvatarStack } from '@/components/avatar/AvatarStack'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { calcBarHeight } from '@/components/scale/design750'
import { usePageContext } from '@/core/page/PageContext'
import type { FriendBadgeStore } from '@/page/content/feed/pages/friendTab/FriendBadgeStore'

/**
 * Layer spans the full width to centre the bubble; box-none lets touches beside the bubble through
 * to the list below.
 */
const { Layer, Bubble, Icon, Words } = makeParts(tokens => ({
  Layer: view({
    position: 'absolute',
    top: calcBarHeight() + 64,
    right: 0,
    left: 0,
    zIndex: 1,
    alignItems: 'center',
    height: 40,
    pointerEvents: 'box-none',
  }),
  Bubble: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '80%',
    height: 40,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: tokens['bg-card'],
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.16)',
  }),
  Icon: image({ width: 18, height: 18 }),
  Words: text({ flexShrink: 1, fontSize: 14, lineHeight: 20, color: tokens['common-blue'] }),
}))

/** Tells over the list what has come, or has failed, meanwhile. */
export const FriendNoticeBubble = observer(function FriendNoticeBubble({
  badgeStore,
}: {
  badgeStore: FriendBadgeStore
}) {
  const context = usePageContext()
  const { notice } = badgeStore
  if (!notice) return null
  // From here on, text is the wording of the notice and hides the imported style helper of that
  // name.
  const { icon, icon_list, text } = notice
  return (
    <Layer>
      <Bubble activeOpacity={0.8} onPress={() => badgeStore.onBadgeClicked(context)}>
        {icon ? <Icon source={icon} /> : null}
        {icon_list?.length ? <AvatarStack avatars={icon_list.slice(0, 3)} defaultAvatar="" /> : null}
        <Words numberOfLines={1}>{text}</Words>
      </Bubble>
    </Layer>
  )
})
