/*
 * Defines styled parts without any logic, in two makeParts calls whose keys must match the names
 * taken out of them. Sizes come in two kinds, plain numbers and design sizes put through
 * scaleSize, setSpText or vw375, so a number cannot be moved from one part to another unconverted.
 * Colours follow the theme's tokens, except on InviteButton and its text, which look the same in
 * every theme's tokens.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { circle, scaleSize, setSpText, vw375 } from '@/components/scale/design750'
import { color } from '@/components/theme/palette'

/**
 * Spread into InviteButton and ChatButton, so that the two keep one size side by side. The filled
 * button has a border as well, in the colour of its fill, and only the colours differ.
 */
const invited = {
  width: scaleSize(128),
  height: scaleSize(56),
  borderWidth: scaleSize(2),
  borderRadius: scaleSize(8),
} as const

/**
 * The height of a line does the vertical centring: React Native counts the border within the
 * height, so 56 less twice 2 leaves 52 for a line of 50. The const assertion keeps 'center' a
 * literal, which the style's type asks for; a plain string would not fit.
 */
const invitedText = { fontSize: setSpText(26), lineHeight: scaleSize(50), textAlign: 'center' } as const

/** What the cards of talents and their dialogs are put together from. */
export const {
  RepeatModalTitle,
  RepeatModalTitleText,
  RepeatModalSubtitle,
  RepeatModalSubtitleText,
  TalentCollectButton,
  VirPhoneBtn,
  PromotionOneLine,
  PromotionText,
  Tags,
  Tag,
  TagText,
  GroupLeftImage,
  InviteButton,
  InviteButtonText,
  ChatButton,
  ChatButtonText,
} = makeParts(tokens => ({
  // A notice that something was done before. Its title reaches into the notice's top.
  RepeatModalTitle: view({ alignItems: 'center', marginTop: -12 }),
  RepeatModalTitleText: text({ fontSize: 18, fontWeight: '500', color: tokens['common-primary'] }),
  RepeatModalSubtitle: view({ flexDirection: 'row', justifyContent: 'center', marginTop: 8 }),
  RepeatModalSubtitleText: text({ color: tokens['common-tertiary'] }),

  TalentCollectButton: touchable({
    ...circle(scaleSize(56)),
    paddingTop: scaleSize(16),
    paddingLeft: scaleSize(16),
    marginRight: scaleSize(16),
    backgroundColor: tokens['tag-gray-bg'],
  }),
  VirPhoneBtn: view({ width: scaleSize(56), height: scaleSize(56) }),
  PromotionOneLine: view({ flexDirection: 'row', alignItems: 'center', marginTop: 11 }),
  PromotionText: text({ flexShrink: 1, fontSize: 12, lineHeight: 16, color: tokens['common-secondary'] }),

  Tags: view({ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' }),
  Tag: touchable({ flexDirection: 'row', alignItems: 'center', marginRight: 12 }),
  TagText: text({ flexShrink: 1, fontSize: 12, color: tokens['common-secondary'] }),
  GroupLeftImage: image({ width: 12, height: 12, marginRight: 4, tintColor: tokens['common-secondary'] }),

  InviteButton: view({ ...invited, borderColor: color.blue_500, backgroundColor: color.blue_500 }),
  InviteButtonText: text({ ...invitedText, color: '#FFFFFF' }),
  ChatButton: touchable({ ...invited, borderColor: tokens['common-link'], backgroundColor: tokens['bg-card'] }),
  ChatButtonText: text({ ...invitedText, color: tokens['common-link'] }),
}))

/** A picture above a line of text, in the place of a list. */
export const { EmptyContainer, EmptyImage, EmptyText } = makeParts(tokens => ({
  EmptyContainer: view({ flex: 1, alignItems: 'center', width: '100%' }),
  EmptyImage: image({ width: vw375(184.72), height: vw375(186.12), marginTop: vw375(92) }),
  EmptyText: text({
    fontFamily: 'PingFang SC',
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
}))
