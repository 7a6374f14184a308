/*
 * Draws each manager of a company as a link to that manager's own target, with an avatar beside
 * two lines of text. The second line joins company and position with a dot and drops whichever is
 * empty, so a manager with a position alone shows no stray separator. An empty list still draws
 * the container, with nothing in it.
 */
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { HrefLink } from '@/components/touch/HrefLink'
import type { CompanyManager } from '@/page/company/data/companyPageRecords'

const { People, Person, Lines, Name, Position } = makeParts(tokens => ({
  People: view({ gap: 12 }),
  Person: view({ flexDirection: 'row', alignItems: 'center', gap: 10 }),
  Lines: view({ flex: 1 }),
  Name: text({ fontSize: 15, fontWeight: '500', lineHeight: 21, color: tokens['common-primary'] }),
  Position: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/** Those who speak for a company. */
export const CompanyManagers = ({ managers }: { managers: readonly CompanyManager[] }) => (
  <People>
    {managers.map(manager => (
      <HrefLink key={manager.id} href={manager.target}>
        <Person>
          <ContactAvatar contact={manager} />
          <Lines>
            <Name numberOfLines={1}>{manager.name}</Name>
            <Position numberOfLines={1}>{[manager.company, manager.position].filter(Boolean).join(' · ')}</Position>
          </Lines>
        </Person>
      </HrefLink>
    ))}
  </People>
)
