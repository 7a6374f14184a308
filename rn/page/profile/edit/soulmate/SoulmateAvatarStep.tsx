/*
 * Asks for a picture of the member and hands it in to be checked. The host does the uploading, and
 * its result arrives as a broadcast that fills the picture state. Submitting reports that picture;
 * if the route has soulmate set, it then looks up what the profile lacks and opens that page,
 * before this step is finished. The isWaiting ref joins the two halves: it says whether a
 * broadcast picture is still wanted.
 */
import { useRef, useState } from 'react'
import { Avatar } from '@/components/avatar/Avatar'
import { Button } from '@/components/button/Button'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useBroadcast } from '@/core/events/useBroadcast'
import { userInfoChanged } from '@/core/events/userInfoChanged'
import { useSending } from '@/core/form/useSending'
import { KeltoNative } from '@/core/host/KeltoNative'
import { showActionSheet } from '@/core/message/showActionSheet'
import { toast } from '@/core/message/toast'
import { openRNPage } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag, text as words } from '@/core/record/values'
import { finishCurrentStep } from '@/core/share/workflow'
import { ping } from '@/core/tracking/ping'
import { useTapOnce } from '@/core/util/useTapOnce'
import { checkUserAvatar } from '@/page/person/soulmateApi'
import { missingStep } from '@/page/profile/edit/soulmate/missingStep'
import { fetchInfo } from '@/page/profile/edit/soulmate/storedInfo'

/**
 * soulmate makes submitting lead on to the next page. A description given here counts as filled
 * in, even when the stored info has none.
 */
const route = record({ avatar: words, fid: words, soulmate: flag, description: words })

interface Picture {
  avatar?: string
  figure?: number
  /** Of the uploaded picture. */
  fid?: number | string
}

const { Content, Title, SubTitle, Photo, Hint, Foot } = makeParts(tokens => ({
  Content: view({ flex: 1, paddingTop: 24, paddingHorizontal: 24 }),
  Title: text({ fontSize: 24, lineHeight: 34, fontWeight: 'bold', color: tokens['common-primary'] }),
  SubTitle: text({ marginTop: 8, fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }),
  Photo: touchable({ alignItems: 'center', alignSelf: 'center', marginTop: 48 }),
  Hint: text({ marginTop: 14, fontSize: 14, color: tokens['common-link'] }),
  Foot: view({ marginTop: 56 }),
}))

/** Wants a real picture of the member, then leads on to what is missing. */
export default function SoulmateAvatarStep() {
  const context = usePageContext()
  const { react_id } = context
  const { tokens } = useTheme()
  const given = useRoute(route)
  const [picture, setPicture] = useState<Picture>({ avatar: given.avatar, fid: given.fid })
  // A ref, since nothing drawn depends on it and the handler must see a change at once. It begins
  // as true, so a picture that arrives before any choice is taken as well.
  const isWaiting = useRef(true)
  useBroadcast(userInfoChanged, ({ avatar, avatar_src, figure = 0, fid }) => {
    const address = avatar_src || avatar
    // A missing figure counts as 0. So figure 0 is passed over and the page goes on waiting, while
    // figure 1 with an address is taken and ends the wait; later broadcasts then change nothing
    // until the member chooses again.
    if (!isWaiting.current || figure <= 0 || !address) return
    isWaiting.current = false
    setPicture({ avatar: address, figure, fid: fid ?? picture.fid })
  })

  const choose = useTapOnce(() => {
    // Set before the sheet opens, or a second picture would be ignored after the first had ended
    // the wait.
    isWaiting.current = true
    showActionSheet(react_id, ['拍照上传', '从相册中选择'], index => {
      // The first entry asks the host with 1, the second with 2; any other answer of the sheet
      // uploads nothing.
      if (index === 0 || index === 1) KeltoNative.upload_avatar?.(index === 0 ? 1 : 2)
    })
  })
  const { isSending, send: submit } = useSending(async () => {
    ping({ event_name: 'none.upload_photo.click', type: 'submit' })
    const { avatar, fid } = picture
    if (!avatar) return toast('请上传真实头像')
    if (fid) toast('已提交，等待头像审核')
    // A failure here holds nobody up: it is swallowed, and the step goes on.
    await checkUserAvatar({ fid }).catch(() => {})
    isWaiting.current = false
    if (given.soulmate) {
      // Fetched afresh, as the tags may have changed since. If this fails there is no next page,
      // and the step just ends.
      const info = await fetchInfo().catch(() => undefined)
      const next = info && missingStep(info, given.description)
      if (next) openRNPage(context, next)
    }
    // Comes last, so that the next page is asked for before this step closes. Without a picture
    // the function has returned above, and the page stays.
    finishCurrentStep(react_id)
  })

  return (
    <Page wrapperStyle={{ backgroundColor: tokens['bg-card'] }}>
      <Content>
        <Title>上传真实头像</Title>
        <SubTitle>真实的照片，更容易遇见合拍的人</SubTitle>
        <Photo activeOpacity={0.8} accessibilityLabel="选择照片" onPress={choose}>
          <Avatar shape="round" uri={picture.avatar} size={160} />
          <Hint>{picture.avatar ? '换一张' : '选择照片'}</Hint>
        </Photo>
        <Foot>
          <Button type="button_xl_block_blue_round" sending={isSending} onClick={submit}>
            提交
          </Button>
        </Foot>
      </Content>
    </Page>
  )
}
