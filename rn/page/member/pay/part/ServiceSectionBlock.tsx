/*
 * Draws a bordered block with a title and a row of tags, and puts whatever children it is given
 * below them. The styled parts come from one `makeParts` call, and the component only decides
 * which of them appear and which flags they get. An empty title leaves out its text and colon,
 * while an empty list leaves a header without tags.
 */
import type { ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { memberColor } from '@/styles/member/memberColor'

interface Props {
  title?: string
  /**
   * Shown in the order given, and equal texts may repeat: `['A', 'A']` gets the keys `0 A` and `1
   * A`.
   */
  options?: readonly string[]
  is_selected?: boolean
  children?: ReactNode
}

/**
 * `is_selected` and `is_first` name variants in the second argument of `view`, so a flag passed in
 * the JSX must match its key here.
 */
export const { ServiceSection, ServiceHeader, ServiceTagTitle, ServiceTag, ServiceTagText } = makeParts(
  (tokens, isDark) => ({
    ServiceSection: view(
      { padding: 12, borderRadius: 8, borderWidth: 1, borderColor: tokens['common-border'] },
      { is_selected: { borderColor: memberColor.champagne } },
    ),
    ServiceHeader: view({ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', rowGap: 4 }),
    ServiceTagTitle: text({ fontSize: 13, lineHeight: 18, fontWeight: '600', color: tokens['common-primary'] }),
    ServiceTag: view(
      { marginLeft: 6, paddingHorizontal: 6, borderRadius: 4, backgroundColor: isDark ? '#3D362B' : memberColor.cream },
      { is_first: { marginLeft: 0 } },
    ),
    ServiceTagText: text({
      fontSize: 12,
      lineHeight: 18,
      color: isDark ? memberColor.champagne : memberColor.gold,
    }),
  }),
)

/** Services that come with an offer, under a line that names them. */
export const ServiceSectionBlock = ({ title = '', options = [], is_selected = false, children }: Props) => (
  <ServiceSection is_selected={is_selected}>
    <ServiceHeader>
      {title ? <ServiceTagTitle>{`${title}：`}</ServiceTagTitle> : null}
      {options.map((option, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two may be the same
        <ServiceTag key={`${place} ${option}`} is_first={place === 0}>
          <ServiceTagText>{option}</ServiceTagText>
        </ServiceTag>
      ))}
    </ServiceHeader>
    {children}
  </ServiceSection>
)
