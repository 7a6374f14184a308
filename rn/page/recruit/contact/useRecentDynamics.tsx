/*
 * Shows a talent's recent moves in a sheet that a list of cards can share. The hook keeps the
 * talent and whether the sheet is open in one state, and returns the opener together with the
 * element. `Moves` is mounted once a talent has been picked, loads that talent's moves through
 * `fetchMoves` and draws them below a short introduction of the person.
 */
import { useState } from 'react'
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { getContactVImageByUser } from '@/components/member/getContactVImageByUser'
import { PopupModal } from '@/components/overlay/PopupModal'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'
import { toJson } from '@/core/host/Json'
import { useRecord } from '@/core/list/useRecord'
import { readAs, record } from '@/core/record/record'
import { filledText, listOf, text as words } from '@/core/record/values'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'

const moves = record({ data: record({ list: listOf(record({ describe: filledText, uptime: words }, 'describe')) }) })

/**
 * An empty or missing list becomes undefined, so that "no moves" has one form for the record and
 * its loader.
 */
async function fetchMoves(uidd: TalentItem['uid']) {
  const sources = toJson([{ talent_source: 0 }])
  const reply = await workbenchGet('sdk/jobs/dynamic/detail/v3', { uidd, sources })
  const { list = [] } = readAs(moves)(reply).data ?? {}
  return list.length > 0 ? list : undefined
}

/**
 * `Dot` is placed to sit at the middle of the first line of text: 7 above it plus half its height
 * of 6 makes 10, about half of the line height of 19.
 */
const { Body, Person, Lines, Name, Work, Line, Move, Dot } = makeParts(tokens => ({
  Body: scrollView({ flexGrow: 0, paddingHorizontal: 20 }),
  Person: view({ flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 }),
  Lines: view({ flex: 1, gap: 4 }),
  Name: text({ fontSize: 16, fontWeight: '500', color: tokens['common-primary'] }),
  Work: view({ flexDirection: 'row', alignItems: 'center' }),
  Line: text({ flexShrink: 1, fontSize: 13, lineHeight: 19, color: tokens['common-secondary'] }),
  Move: view({ flexDirection: 'row', gap: 10, paddingBottom: 16 }),
  Dot: view({ width: 6, height: 6, marginTop: 7, borderRadius: 3, backgroundColor: tokens['common-blue'] }),
}))

/** What a talent has done lately that may matter to who hires, in a sheet over the page. Cards open it with `showMoves`. */
export function useRecentDynamics() {
  // Whoever was shown stays while the sheet sinks away.
  const [{ talent, isOpen }, set] = useState<{ talent?: TalentItem; isOpen: boolean }>({ isOpen: false })
  // Talent and visibility change in one step, so the sheet never opens on whoever was shown
  // before.
  const showMoves = useEffectEvent((talent: TalentItem) => set({ talent, isOpen: true }))
  // Closing keeps the talent and only turns `isOpen` off. The key mounts `Moves` anew for another
  // `uid`, so one talent's moves are not carried over to the next. Before the first call there is
  // no talent and the sheet is empty.
  const sheet = (
    <PopupModal visible={isOpen} title="近期有动向" footer={null} onClose={() => set({ talent, isOpen: false })}>
      {talent ? <Moves key={talent.uid} talent={talent} /> : null}
    </PopupModal>
  )
  // The caller has to render `sheet` itself; without it `showMoves` changes the state and nothing
  // appears.
  return { showMoves, sheet }
}

/**
 * A missing state counts as '', which like '0' means offline. Any other text counts as online.
 */
const isOnline = ({ online_state_new = '' }: TalentItem) => !['', '0'].includes(online_state_new)

function Moves({ talent }: { talent: TalentItem }) {
  const { uid, name, company, position } = talent
  // The `uid` is the filter of the record, and so what `fetchMoves` asks about.
  const moves = useRecord({ fetcher: fetchMoves, filter: uid })
  // Empty parts drop out before joining, so no stray dot remains: 'A' and 'B' give 'A·B', 'A'
  // alone gives 'A'. With neither the text is empty, and the whole row goes, the member image
  // included.
  const work = [company, position].filter(Boolean).join('·')
  return (
    <Body>
      <Person>
        <ContactAvatar contact={talent} hideMemberIcon avatarShowActive={isOnline(talent)} />
        <Lines>
          <Name numberOfLines={1}>{name || '神秘人'}</Name>
          {work ? (
            <Work>
              <Line numberOfLines={1}>{work}</Line>
              {getContactVImageByUser({ userInfo: talent, componentParams: { isUIV6: true } })}
            </Work>
          ) : null}
        </Lines>
      </Person>
      <RecordLoader record={moves} emptyText="近期没有新动向">
        {list =>
          list.map(({ describe, uptime }) => (
            <Move key={`${uptime}${describe}`}>
              <Dot />
              <Lines>
                <Line numberOfLines={2}>{describe}</Line>
                <Line>{uptime}</Line>
              </Lines>
            </Move>
          ))
        }
      </RecordLoader>
    </Body>
  )
}
