import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { TagChips } from '@/page/recruit/card/TagChips'

const { Section, Title } = makeParts(tokens => ({
  Section: view({ gap: 8 }),
  Title: text({ fontSize: 16, color: tokens['common-primary'] }),
}))

/** What people say that a talent is good at. */
export const TalentCareerTagsSection = ({ user_tags = [] }: { user_tags?: readonly { tag: string }[] }) =>
  user_tags.length > 0 ? (
    <Section>
      <Title accessibilityRole="header">职业标签</Title>
      <TagChips words={user_tags.map(({ tag }) => tag)} />
    </Section>
  ) : null
