/*
 * Draws the member's anonymous picture and nickname, marks either one while its status says it is
 * in review, and leads to the places where they are changed. It keeps no copy of the identity:
 * what is drawn comes from the props, so the parent has to pass a fresh one after a change. Each
 * tap target is logged under its own type before it leads on. The parent opens and closes the
 * explaining dialog through the ref, and confirming that dialog takes the same path as tapping the
 * nickname.
 */
import { type Ref, useImperativeHandle, useRef } from 'react'
import { Avatar } from '@/components/avatar/Avatar'
import { IconPicture } from '@/components/icon/IconPicture'
import { Dialog, type DialogHandle } from '@/components/overlay/Dialog'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { openRNPage } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { logV2 } from '@/core/tracking/pingUrls'
import { nameWith } from '@/core/util/nameWith'
import { useTapOnce } from '@/core/util/useTapOnce'
import { editGossipUniqName as editName, updateAvatar } from '@/page/content/gossip/open/gossipNickname'
import type { CommunityIdentity } from '@/page/record/gossip/CommunityIdentity'

/**
 * What a parent can do through the ref. Both calls are harmless while the dialog is not mounted:
 * they then do nothing.
 */
export interface PanelHandle {
  showUniqNameGuide: () => void
  closeGuide: () => void
}

interface Props {
  ref?: Ref<PanelHandle>
  gossip_info?: CommunityIdentity
  /** False: the member edits the nickname, and the page's tip has done its work. */
  set_show_tip?: (shown: boolean) => void
}

/**
 * Compared with the status of the picture and of the nickname alike. Any other value, or none,
 * shows no review mark.
 */
const inReview = 2

/**
 * The sizes depend on each other. Face, Mask and the avatar are all 64 wide, and the mask's radius
 * of 32 makes it the same circle. The camera badge is 22 with radius 11 and sticks out by 2 at the
 * corner. Name may shrink, so a long nickname is cut and the review note and arrow keep their
 * place.
 */
const { Panel, Face, Mask, MaskText, Camera, NameRow, Name, Auditing, Tag, TagText, Tip, Card } = makeParts(
  (tokens, isDark) => ({
    Panel: view({ alignItems: 'center', height: 252, paddingTop: 32, backgroundColor: tokens['bg-card'] }),
    Face: touchable({ width: 64, height: 64 }),
    Mask: view({
      position: 'absolute',
      alignItems: 'center',
      justifyContent: 'center',
      width: 64,
      height: 64,
      borderRadius: 32,
      backgroundColor: 'rgba(0, 0, 0, 0.5)',
    }),
    MaskText: text({ fontSize: 12, color: '#FFFFFF' }),
    Camera: view({
      position: 'absolute',
      right: -2,
      bottom: -2,
      alignItems: 'center',
      justifyContent: 'center',
      width: 22,
      height: 22,
      borderRadius: 11,
      backgroundColor: tokens['common-main'],
    }),
    NameRow: touchable({
      flexDirection: 'row',
      alignItems: 'center',
      maxWidth: '100%',
      marginTop: 14,
      paddingHorizontal: 24,
    }),
    Name: text({ flexShrink: 1, fontSize: 18, fontWeight: '600', color: tokens['common-primary'] }),
    Auditing: text({ marginRight: 4, fontSize: 12, color: tokens['common-tertiary'] }),
    Tag: view({
      alignItems: 'center',
      justifyContent: 'center',
      width: 60,
      height: 20,
      marginTop: 8,
      borderRadius: 4,
      backgroundColor: isDark ? tokens['tag-gray-bg'] : '#F4F5FA',
    }),
    TagText: text({ fontSize: 11, color: tokens['common-secondary'] }),
    Tip: text({ marginTop: 10, fontSize: 12, color: tokens['common-tertiary'] }),
    Card: touchable({ flexDirection: 'row', alignItems: 'center', marginTop: 14, padding: 4 }),
  }),
)

/**
 * The fixed part of the dialog. The confirm handler is added while rendering, as it needs
 * functions of the component.
 */
const guide = {
  title: ['什么是社区身份'],
  subTitle: ['它是你匿名发帖和评论时的昵称与头像', '其他人看不到你的真实姓名'],
  confirmText: '去设置昵称',
  cancelText: '知道了',
  confirmStyle: 'button_l_exact_blue_round',
} as const

/** The member's picture and name for anonymous posts, where both are changed. */
export function CommunityIdentityPanel({ ref, gossip_info, set_show_tip }: Props) {
  const { react_id } = usePageContext()
  const { tokens } = useTheme()
  const dialog = useRef<DialogHandle>(null)
  // Both are undefined until there is an identity. The name row then shows its placeholder, as it
  // also does for an empty nickname.
  const { nickname, avatar } = gossip_info ?? {}

  const showUniqNameGuide = () => dialog.current?.show()
  const closeGuide = () => dialog.current?.hide()
  // Without a dependency list the handle is made anew on each render. That does no harm, since its
  // functions look up the dialog only when called.
  useImperativeHandle(ref, () => ({ showUniqNameGuide, closeGuide }))

  const record = (type: string) => logV2(react_id, 'my_community_identitypage_click', { type })
  // The present picture goes along, and may be undefined. Nothing is updated here afterwards.
  const editGossipAvatar = useTapOnce(() => {
    record('photo')
    updateAvatar(avatar)
  })
  // Runs for a tap on the name row and for the dialog's confirm button, so both are logged as
  // 'nickname'. The page's tip is hidden before the editor opens, whether or not a new name is
  // saved later. Without an identity the editor gets an empty object.
  const editGossipUniqName = useTapOnce(() => {
    record('nickname')
    set_show_tip?.(false)
    editName(gossip_info ?? {}, { fr: 1 })
  })
  // Leaves the anonymous identity: this opens the card with the real name.
  const openProfileEditPage = useTapOnce(() => {
    record('real_name')
    openRNPage(react_id, 'EditBusinessCard', { showHeadline: false })
  })
  return (
    <Panel>
      <Face accessibilityLabel="更换头像" onPress={editGossipAvatar}>
        <Avatar uri={avatar?.avatar_url} size={64} shape="round" />
        {avatar?.status === inReview ? (
          <Mask>
            <MaskText>审核中</MaskText>
          </Mask>
        ) : null}
        <Camera>
          <IconPicture kind="photo" size={12} color="#FFFFFF" />
        </Camera>
      </Face>
      <NameRow accessibilityLabel={nameWith('修改昵称', nickname?.nickname)} onPress={editGossipUniqName}>
        <Name numberOfLines={1}>{nickname?.nickname || '设置昵称'}</Name>
        {nickname?.status === inReview ? <Auditing>（审核中）</Auditing> : null}
        <IconPicture kind="right" size={14} color={tokens['common-tertiary']} />
      </NameRow>
      <Tag>
        <TagText>社区身份</TagText>
      </Tag>
      <Tip>昵称和头像每30天可修改一次</Tip>
      <Card onPress={openProfileEditPage}>
        <TagText>编辑实名名片</TagText>
        <IconPicture kind="right" size={12} color={tokens['common-secondary']} />
      </Card>
      <Dialog
        ref={dialog}
        dialogData={{
          ...guide,
          // The dialog is hidden first, so that it does not stay open over the nickname editor.
          onConfirmClick() {
            closeGuide()
            editGossipUniqName()
          },
        }}
      />
    </Panel>
  )
}
