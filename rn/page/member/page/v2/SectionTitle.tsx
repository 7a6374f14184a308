/*
 * Gives the headings within the section one look, and announces them as headers to screen readers.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'

const { Title } = makeParts(tokens => ({
  Title: text({
    marginTop: 20,
    marginBottom: 8,
    fontSize: 15,
    lineHeight: 21,
    fontWeight: '600',
    color: tokens['common-primary'],
  }),
}))

export const SectionTitle = ({ children }: { children: string }) => <Title accessibilityRole="header">{children}</Title>
