/*
 * Draws the title above a group of results, on the card background that the rows share, and marks
 * it as a header for screen readers.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

const { Head, Title } = makeParts(tokens => ({
  Head: view({
    marginTop: 8,
    paddingTop: 14,
    paddingBottom: 4,
    paddingHorizontal: 16,
    backgroundColor: tokens['bg-card'],
  }),
  Title: text({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
}))

/** Names the results that follow. */
export const SectionHead = ({ title }: { title: string }) => (
  <Head>
    <Title accessibilityRole="header">{title}</Title>
  </Head>
)
