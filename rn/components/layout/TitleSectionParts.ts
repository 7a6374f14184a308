/*
 * Holds the styled views, texts and picture from which a titled section is built, with colours
 * taken from the theme.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'

/**
 * The header's height of 38 is its padding of 12 + 4 plus one title line of 22, so a change to one
 * of these needs the others changed too. TitleWrapper shrinks and SubtitleWrapper does not, so a
 * long title gives way to the link.
 */
export const TitleSectionParts = makeParts(tokens => ({
  TitleSectionContainer: view({ width: '100%', backgroundColor: tokens['bg-card'] }),
  TitleHeaderWrapper: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    height: 38,
    paddingTop: 12,
    paddingBottom: 4,
    paddingHorizontal: 12,
  }),
  TitleWrapper: view({ flexShrink: 1 }),
  TitleText: text({ fontSize: 16, fontWeight: 'bold', lineHeight: 22, color: tokens['common-primary'] }),
  SubtitleWrapper: touchable({ flexDirection: 'row', alignItems: 'center', gap: 4 }),
  SubtitleText: text({ fontSize: 12, lineHeight: 16, color: tokens['common-tertiary'] }),
  SubtitleIcon: image({ width: 12, height: 12, tintColor: tokens['common-tertiary'] }),
  ChildrenWrapper: view({ width: '100%' }),
}))
