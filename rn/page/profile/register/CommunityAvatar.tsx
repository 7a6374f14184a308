/*
 * Shows the picture for anonymous posts in a round frame with two ways to change it. A tap on the
 * picture hands the current address to the host's uploader; a tap on the row below steps through
 * the store's list of random pictures and writes the next one back to the store. As an observer,
 * the component then draws again from `avatarUrl`, so it keeps no picture of its own.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { circle } from '@/components/scale/design750'
import { square } from '@/components/scale/square'
import { useTheme } from '@/components/theme/useTheme'
import { useSending } from '@/core/form/useSending'
import { KeltoNative } from '@/core/host/KeltoNative'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { NickNameStore } from '@/page/profile/register/NickNameStore'
import { registerPing } from '@/page/profile/register/registerHost'
import { changeAvatarIcon, uploadAvatarIcon } from '@/page/profile/register/stepTexts'

const failed = '设置失败，请检查网络后重试'

const { Box, Picture, Badge, Change, ChangeText } = makeParts(tokens => ({
  Box: view({ alignItems: 'center', paddingTop: 16 }),
  Picture: touchable({ ...circle(96), backgroundColor: tokens['tag-gray-bg'] }),
  Badge: image({ position: 'absolute', right: 0, bottom: 0, ...square(28) }),
  Change: touchable({ flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 12, paddingHorizontal: 16 }),
  ChangeText: text({ fontSize: 14, color: tokens['common-link'] }),
}))

/** The picture for anonymous posts: one of the member's own, or one of those that the server offers. */
export const CommunityAvatar = observer(({ store }: { store: NickNameStore }) => {
  const context = usePageContext()
  const tint = useTheme().tokens['common-link']
  // Place in the list of the picture taken last. Starting at -1 makes the first tap take index 0.
  const last = useRef(-1)
  const [turn] = useState(() => new Animated.Value(0))
  // Made once, like `turn`, so that a render in the middle of a turn keeps the same animated node.
  const [rotate] = useState(() => turn.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] }))
  useEffect(() => () => turn.stopAnimation(), [turn])

  const upload = useTapOnce(() => {
    registerPing(context, 'register_profile_v7.comm.avatar.click')
    KeltoNative.upload_gossip_avatar?.(store.avatarUrl)
  })

  const { send: change } = useSending(async () => {
    registerPing(context, 'register_profile_v7_exchange_click')
    const course = { toValue: 360, duration: 500, easing: Easing.linear, useNativeDriver: true }
    // Each turn starts from 0. Going back to 0 at the end is not seen, as 360 degrees looks the
    // same.
    turn.setValue(0)
    Animated.timing(turn, course).start(() => turn.setValue(0))
    // The list may still be empty when its first request failed or is under way. A second failure
    // is swallowed here because the empty list leads to the message below.
    if (store.randomAvatarUrls.length === 0) await store.getRandomAvatarList(context).catch(() => {})
    const { randomAvatarUrls } = store
    // With 6 pictures and `last` at 5, (5 + 1) % 6 is 0 and the round begins again. With none, the
    // remainder is NaN and the lookup gives undefined.
    const url = randomAvatarUrls[(last.current + 1) % randomAvatarUrls.length]
    if (!url) return toast(failed)
    last.current += 1
    store.updateAvatarTemp(url)
    // From here on `submit` sends the picture, and an `init` that ends late leaves it alone.
    store.setChangedAvatar()
  })

  return (
    <Box>
      <Picture activeOpacity={0.8} accessibilityLabel="上传头像" onPress={upload}>
        {store.avatarUrl ? <Avatar shape="round" uri={store.avatarUrl} size={96} /> : null}
        <Badge source={uploadAvatarIcon} />
      </Picture>
      <Change activeOpacity={0.6} onPress={change}>
        <Animated.Image source={changeAvatarIcon} tintColor={tint} style={[square(14), { transform: [{ rotate }] }]} />
        <ChangeText>换一换</ChangeText>
      </Change>
    </Box>
  )
})
