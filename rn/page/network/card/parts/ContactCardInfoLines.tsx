import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import {
  AbstractLine,
  companyPositionAndJudgeLine,
  type LineProps,
  majorTagLine,
  NameAndLoginTimeLine,
} from '@/page/network/card/contactLines'
import { HighlightedLine } from '@/page/network/card/parts/HighlightedLine'

const { Lines } = makeParts(() => ({ Lines: view({ flexGrow: 1, flexShrink: 1, marginRight: 5 }) }))

const apart = { marginTop: 2 }

/** Who somebody is. Where the server has marked what was found, its texts stand in the place of the person's own. */
export function ContactCardInfoLines({ contact, ...search }: Partial<LineProps>) {
  if (!contact) return null
  const line = { contact, ...search }
  const found = contact.highlight_info
  return (
    <Lines>
      <NameAndLoginTimeLine {...line} />
      {found ? (
        <>
          <HighlightedLine text={found.company_position} words={search.highlight_words} numberOfLines={2} />
          {found.highlight_list?.map((text, index) => (
            <HighlightedLine
              // biome-ignore lint/suspicious/noArrayIndexKey: the same may be found twice
              key={index}
              text={text}
              words={search.highlight_words}
              numberOfLines={2}
              style={apart}
            />
          ))}
        </>
      ) : (
        <>
          {companyPositionAndJudgeLine(line)}
          {contact.abstract ? <AbstractLine {...line} /> : null}
        </>
      )}
      {contact.major_tag ? majorTagLine(line) : null}
    </Lines>
  )
}
