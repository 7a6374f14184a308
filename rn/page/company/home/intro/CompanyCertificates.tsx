/*
 * Turns the certificates of a company into a row of labelled chips. Each entry becomes one string,
 * and these strings serve both as text and as React keys. The section is left out altogether when
 * the record is missing, its display flag is off or no usable entry remains.
 */
import { uniq } from 'es-toolkit'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import type { Certificaties } from '@/page/company/home/intro/companyIntroRequests'
import certificate from '@/resource/company/certificate.png'

const { Section, Title, Chips, Chip, Badge, Words } = makeParts(tokens => ({
  Section: view({ gap: 8, marginTop: 16 }),
  Title: text({ fontSize: 14, fontWeight: '600', lineHeight: 20, color: tokens['common-primary'] }),
  Chips: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }),
  Chip: view({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    maxWidth: '100%',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Badge: image({ width: 14, height: 14 }),
  Words: text({ flexShrink: 1, fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/** What a company can prove. */
export function CompanyCertificates({ certificaties }: { certificaties?: Certificaties }) {
  const { display, list = [] } = certificaties ?? {}
  // Title A with sub_title B gives A·B, and a title alone gives just A, without the dot. An entry
  // with neither becomes an empty string, which the last filter removes. Without uniq, two equal
  // entries would share a key.
  const proofs = uniq(list.map(({ title, sub_title }) => [title, sub_title].filter(Boolean).join('·'))).filter(Boolean)
  return display && proofs.length > 0 ? (
    <Section>
      <Title accessibilityRole="header">资质证书</Title>
      <Chips>
        {proofs.map(proof => (
          <Chip key={proof}>
            <Badge source={certificate} />
            <Words numberOfLines={1}>{proof}</Words>
          </Chip>
        ))}
      </Chips>
    </Section>
  ) : null
}
