/*
 * Makes three sets of styled parts for showing recommended people. They hold looks only: callers
 * take parts out of a set, nest them and bring the data, and the touchable ones, `Container` and
 * `AvatarBox`, get their handler from there too. `makeParts` hands each set the theme's tokens and
 * whether it is dark. Text and border take a token in the dark theme and a fixed colour in the
 * light one, so a new light colour has to be set here.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'

/** A row that says why somebody is recommended, and leads on. */
export const RecommendCardParts = makeParts((tokens, isDark) => ({
  Container: touchable({ flexDirection: 'column', flexWrap: 'wrap', paddingVertical: 16, paddingHorizontal: 20 }),
  SubTitle: text({ fontSize: 12, color: isDark ? tokens['common-primary'] : '#222' }),
  CardContainer: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: 10 }),
  CardMain: view({ flex: 1, flexDirection: 'row' }),
  Avatar: image({ width: 45, height: 45, marginRight: 10, borderRadius: 22.5 }),
  SplitIcon: image({ width: 16, height: 15, marginRight: 10 }),
  ArrowIcon: image({ width: 10, height: 10 }),
  CardInfo: view({ flex: 1, flexDirection: 'column', flexWrap: 'wrap' }),
}))

/** Faces with their names, under a title. */
export const AvatarListCardParts = makeParts((tokens, isDark) => {
  // Title and names share these, and each adds its own width and margins. A name is 60 wide and
  // `AvatarBox` leaves 20 to its right, so each person takes 80.
  const words = { fontSize: 12, lineHeight: 16, color: isDark ? tokens['common-secondary'] : '#666666' }
  return {
    CardTitle: text({ ...words, width: 168, marginTop: 14, marginLeft: 20 }),
    AvatarList: view({ flexDirection: 'row', marginTop: 10, marginLeft: 20 }),
    AvatarBox: touchable({ flexDirection: 'column', alignItems: 'center', marginRight: 20, marginBottom: 14 }),
    AvatarText: text({ ...words, width: 60, marginTop: 6, textAlign: 'center' }),
  }
})

/** A frame around recommended people, with its title. */
export const ContactRecommendParts = makeParts((tokens, isDark) => ({
  ContactRecommendView: view({
    flexDirection: 'column',
    marginVertical: 10,
    marginHorizontal: 16,
    padding: 12,
    borderWidth: 1,
    borderColor: isDark ? tokens['common-border'] : '#eeeff7',
    borderRadius: 4,
  }),
  ContactRecommendTitle: view({ flexDirection: 'row', alignItems: 'center' }),
  ContactRecommendIcon: image({ width: 12, height: 13, marginRight: 5 }),
  ContactRecommendTitleText: text({
    fontSize: 14,
    fontWeight: '500',
    lineHeight: 20,
    color: isDark ? tokens['common-primary'] : '#15161f',
  }),
}))
