/*
 * Draws a fixed notice, centred in a column: a picture, a title and a line of explanation. It
 * takes no props and keeps no state, so whoever shows it decides when it appears.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import review from '@/resource/circle/review.png'

/**
 * Text colours come from the theme's tokens, while the sizes are fixed.
 */
const { Column, Picture, Title, Words } = makeParts(tokens => ({
  Column: view({ alignItems: 'center', paddingHorizontal: 48 }),
  Picture: image({ width: 90, height: 93, marginTop: 84 }),
  Title: text({
    marginTop: 20,
    fontSize: 18,
    fontWeight: '500',
    lineHeight: 25,
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
  Words: text({
    marginTop: 8,
    fontSize: 15,
    lineHeight: 22,
    textAlign: 'center',
    color: tokens['common-secondary'],
  }),
}))

/** The member has asked to join the circle, and somebody looks at that. */
export const ApplicationUnderReviewView = () => (
  <Column>
    <Picture source={review} />
    <Title>申请审核中…</Title>
    <Words>您的申请正在加急审核，马上就能与公司员工一起交流、讨论了～</Words>
  </Column>
)
