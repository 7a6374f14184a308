/*
 * Draws a closable panel that tells a member who can see a post. The header record gives the face,
 * the name and the scope, and nothing is fetched or kept here. The parent holds `visible`; the
 * cross, the button and the panel itself all report through the one `onClose`, so the panel goes
 * away when the parent answers it.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { Button } from '@/components/button/Button'
import { ModalPanel } from '@/components/overlay/ModalPanel'
import { Sheet } from '@/components/overlay/Sheet'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { extractPlainText } from '@/page/content/feed/cards/header/authBadge'
import type { PostHeader } from '@/page/record/feed/PostBlock'
import allBadge from '@/resource/feed/scope/allBadge.png'
import innerBadge from '@/resource/feed/scope/innerBadge.png'

interface Props {
  header: PostHeader
  visible: boolean
  onClose: () => void
}

/**
 * Close needs its zIndex because Body is drawn after it and reaches under it, which would
 * otherwise cover the cross. Badge is placed against Face, 4 beyond its lower right corner.
 */
const { Body, Close, CloseSign, Face, Badge, Title, Subtitle } = makeParts(tokens => ({
  Body: view({ alignItems: 'center', paddingHorizontal: 24, paddingTop: 32, paddingBottom: 16 }),
  Close: touchable({
    position: 'absolute',
    top: 4,
    right: 4,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: 1,
  }),
  CloseSign: text({ fontSize: 24, lineHeight: 28, color: tokens['common-tertiary'] }),
  Face: view({ marginBottom: 16 }),
  Badge: image({ position: 'absolute', right: -4, bottom: -4, width: 24, height: 24 }),
  Title: text({
    fontSize: 18,
    lineHeight: 26,
    fontWeight: '600',
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
  Subtitle: text({
    marginTop: 8,
    marginBottom: 28,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: tokens['common-secondary'],
  }),
}))

const rising = { from: 400, to: 0 }

/** Says who can see a post. */
export function ScopeSheet({ header, visible, onClose }: Props) {
  const { avatar_card, nickname, title, scope } = header
  // Any other scope, a missing one included, gets the wording and the badge for everyone.
  const isInner = scope === 'inner'
  // Without an address the badge goes too, since it hangs on the picture.
  const face = avatar_card?.avatar?.icon_url
  // An empty nickname falls through just as a missing one does. The title may carry markup, so it
  // is reduced to its words; if none are left, the general word stands in.
  const name = nickname || extractPlainText(title) || '该用户'
  return (
    <ModalPanel visible={visible} travel={rising} onClose={onClose} hasCloser>
      <Sheet>
        <Close accessibilityLabel="关闭" onPress={onClose}>
          <CloseSign>×</CloseSign>
        </Close>
        <Body>
          {face ? (
            <Face>
              <Avatar uri={face} size={64} shape="round" border />
              <Badge source={isInner ? innerBadge : allBadge} />
            </Face>
          ) : null}
          <Title accessibilityRole="header">{`谁能看到${name}的帖子`}</Title>
          <Subtitle>{isInner ? `${name}的好友和粉丝` : '栖栖站内和站外的任何人'}</Subtitle>
          <Button type="button_xl_block_black_round" onPress={onClose}>
            知道了
          </Button>
        </Body>
      </Sheet>
    </ModalPanel>
  )
}
