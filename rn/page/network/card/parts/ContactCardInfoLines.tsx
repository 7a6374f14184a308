/*
 * Stacks a contact's name, position, abstract and major tag in a column that grows and shrinks
 * with its row. The first three sit in blur placeholders, switched by the contact's own flags. The
 * search fields passed in travel on to the line helpers, while the index comes from the card's
 * context.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { BlurPlaceholder } from '@/page/member/BlurPlaceholder'
import {
  AbstractLine,
  companyPositionAndJudgeLine,
  type LineProps,
  majorTagLine,
  NameAndLoginTimeLine,
} from '@/page/network/card/contactLines'
import { useContactCard } from '@/page/network/card/context/ContactCardContext'
import { HighlightedLine } from '@/page/network/card/parts/HighlightedLine'

const { Lines } = makeParts(() => ({ Lines: view({ flexGrow: 1, flexShrink: 1, marginRight: 5 }) }))

const apart = { marginTop: 2 }

/** Who somebody is. Where the server has marked what was found, its texts stand in the place of the person's own. */
export function ContactCardInfoLines({ contact, ...search }: Partial<LineProps>) {
  // Must stay above the early return: React needs a component's hooks to run in the same order at
  // every render.
  const { index } = useContactCard()
  if (!contact) return null
  const line = { contact, ...search }
  const { blur_name, blur_position, blur_base } = contact
  // Its mere presence decides. If it lacks company_position or highlight_list, that spot shows no
  // words, even when the contact has a position or an abstract of its own.
  const found = contact.highlight_info
  return (
    <Lines>
      <BlurPlaceholder type="name" isBlur={blur_name} index={index}>
        <NameAndLoginTimeLine {...line} />
      </BlurPlaceholder>
      <BlurPlaceholder type="position" isBlur={blur_position}>
        {found ? (
          <HighlightedLine text={found.company_position} words={search.highlight_words} numberOfLines={2} />
        ) : (
          companyPositionAndJudgeLine(line)
        )}
      </BlurPlaceholder>
      <BlurPlaceholder type="base" isBlur={blur_base} index={index}>
        {found
          ? found.highlight_list?.map((text, index) => (
              <HighlightedLine
                // biome-ignore lint/suspicious/noArrayIndexKey: the same may be found twice
                key={index}
                text={text}
                words={search.highlight_words}
                numberOfLines={2}
                style={apart}
              />
            ))
          : contact.abstract && <AbstractLine {...line} />}
      </BlurPlaceholder>
      {contact.major_tag ? majorTagLine(line) : null}
    </Lines>
  )
}
