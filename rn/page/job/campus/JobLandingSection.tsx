import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

interface Props {
  title: string
  paragraphs: readonly string[]
}

const { Section, Title, Paragraph } = makeParts(tokens => ({
  Section: view({ gap: 6, paddingTop: 24, paddingHorizontal: 16 }),
  Title: text({ marginBottom: 2, fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Paragraph: text({ fontSize: 14, lineHeight: 22, color: tokens['common-primary'] }),
}))

/** A titled text of a job. Without a text there is no title. */
export const JobLandingSection = ({ title, paragraphs }: Props) =>
  paragraphs.length === 0 ? null : (
    <Section>
      <Title accessibilityRole="header">{title}</Title>
      {paragraphs.map((paragraph, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: lines of one text, which may come twice
        <Paragraph key={index} selectable>
          {paragraph}
        </Paragraph>
      ))}
    </Section>
  )
