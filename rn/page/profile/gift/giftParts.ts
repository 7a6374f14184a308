import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

/** What both gift walls are made of. */
export const {
  GiftWallContainer,
  TitleWrap,
  GiftTitle,
  GiftSecendLine,
  GiftSubTitle,
  GiftSetting,
  GiftSettingText,
  GiftList,
  GiftItem,
  GiftArrow,
} = makeParts(tokens => ({
  GiftWallContainer: touchable({ gap: 12 }),
  TitleWrap: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 28,
  }),
  GiftTitle: text({ fontSize: 17, lineHeight: 24, fontWeight: 'bold', color: tokens['common-primary'] }),
  GiftSecendLine: view({ flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 }),
  GiftSubTitle: text({ flexShrink: 1, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  GiftSetting: touchable({}),
  GiftSettingText: text({ fontSize: 13, lineHeight: 18, color: tokens['common-blue'] }),
  GiftList: touchable({ flexDirection: 'row', alignItems: 'center', gap: 10 }),
  GiftItem: view({ width: 64, height: 64, padding: 10, borderRadius: 10, backgroundColor: tokens['tag-gray-bg'] }),
  GiftArrow: view({ flex: 1, alignItems: 'flex-end' }),
}))

/** How a press is taken: a double tap opens one page. */
export const pressed = { activeOpacity: 0.8, pressThrottle: 500 }
