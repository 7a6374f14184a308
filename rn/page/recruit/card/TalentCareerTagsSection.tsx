/*
 * Draws a titled block of grey tags from the tag words in user_tags; if the list is undefined or
 * empty nothing is drawn, so no title is left standing alone.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { GreyTags } from '@/components/tag/GreyTags'

const { Section, Title } = makeParts(tokens => ({
  Section: view({ gap: 8 }),
  Title: text({ fontSize: 16, color: tokens['common-primary'] }),
}))

/** What people say that a talent is good at. */
export const TalentCareerTagsSection = ({ user_tags = [] }: { user_tags?: readonly { tag: string }[] }) =>
  user_tags.length > 0 ? (
    <Section>
      <Title accessibilityRole="header">职业标签</Title>
      <GreyTags words={user_tags.map(({ tag }) => tag)} />
    </Section>
  ) : null
