/*
 * Draws an illustration of how a call is put through without showing the number: sliding cards,
 * then a short chat between two faces, over a background picture. All content is fixed; only the
 * colours and the background follow the theme.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { STATUS_BAR_HEIGHT } from '@/components/theme/textStyles'
import { useTheme } from '@/components/theme/useTheme'
import { BG_IMAGE_1, BG_IMAGE_2, RECRUITOR_AVATAR, ROBOT_AVATAR } from '@/page/job/privacy/privacyPictures'
import { SlideCardsIllustration } from '@/page/job/privacy/SlideCardsIllustration'

/**
 * Ground is positioned absolutely, so it takes no room in the layout. It must stay the first child
 * of Frame, or it would cover the cards and the chat.
 */
const { Frame, Ground, Chat, Line, Face, Bubble, Words } = makeParts(tokens => ({
  Frame: view({ paddingTop: STATUS_BAR_HEIGHT + 24, paddingBottom: 20 }),
  Ground: image({ position: 'absolute', top: 0, left: 0, width: '100%', height: 320 }),
  Chat: view({ gap: 12, marginTop: 12, paddingHorizontal: 24 }),
  Line: view({ flexDirection: 'row', alignItems: 'center', gap: 8 }),
  Face: image({ width: 36, height: 36 }),
  Bubble: view({
    flexShrink: 1,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 12,
    backgroundColor: tokens['bg-card'],
  }),
  Words: text({ fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
}))

/**
 * Shown in this order, as question and answer. The words serve as React keys and must differ.
 */
const lines = [
  { face: RECRUITOR_AVATAR, words: '这位候选人很合适，想打电话聊聊' },
  { face: ROBOT_AVATAR, words: '已为你接通虚拟号码，对方的真实手机号不会显示' },
]

/** How recruiters reach a seeker whose number they never see. */
export function PrivacyIntroduction() {
  // The background is a picture, which tokens cannot recolour, so dark mode needs one of its own.
  const { isDark } = useTheme()
  return (
    <Frame>
      <Ground source={{ uri: isDark ? BG_IMAGE_2 : BG_IMAGE_1 }} resizeMode="stretch" />
      <SlideCardsIllustration />
      <Chat>
        {lines.map(({ face, words }) => (
          <Line key={words}>
            <Face source={{ uri: face }} />
            <Bubble>
              <Words>{words}</Words>
            </Bubble>
          </Line>
        ))}
      </Chat>
    </Frame>
  )
}
