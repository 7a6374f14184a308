/*
 * Draws a card with the number of open positions, a button to publish one, and a row of entrances
 * that open the schema they came with. All it shows comes in through its props; the page context
 * is used for navigation and for the records. Two records are sent from effects: one when the card
 * is mounted, the other when the signals are marked as shown. Without entrances the row is left
 * out altogether.
 */
import { useEffect } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import type { IconKind } from '@/components/icon/iconPictures'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { toJson } from '@/core/host/Json'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useIsNewLook } from '@/page/recruit/card/TalentCardFrame'
import { Dot } from '@/page/recruit/home/Dot'
import { LargeBadge } from '@/page/recruit/home/LargeBadge'
import type { RecruiterGalleryEntrance } from '@/page/recruit/home/recruiterTabRequests'
import { openPublishJobForm } from '@/page/recruit/openPublishJobForm'

/**
 * Of tabData nothing is drawn here: isShow decides whether the second record is sent, and the
 * other two fields go into the records.
 */
interface Props {
  tabData: { isShow?: boolean; unreadBadge?: number; high_intention_entry?: object }
  entrances: readonly RecruiterGalleryEntrance[]
  /** How many positions are open. */
  openJdNum: number
}

const { Card, Top, Words, Add, Entrances, Entrance, Plate, Label } = makeParts(tokens => ({
  Card: view({ paddingBottom: 12, backgroundColor: tokens['bg-card'] }, { isNew: { marginTop: 12, borderRadius: 8 } }),
  Top: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 12,
    paddingHorizontal: 12,
    paddingBottom: 16,
  }),
  Words: text({ fontSize: 13, lineHeight: 18, color: tokens['common-primary'] }),
  Add: touchable({ flexDirection: 'row', alignItems: 'center', gap: 4 }),
  Entrances: view({ flexDirection: 'row', justifyContent: 'space-between', paddingTop: 6, paddingHorizontal: 12 }),
  Entrance: touchable({ flex: 1, alignItems: 'center' }),
  Plate: view({
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Label: text({ marginTop: 8, fontSize: 12, lineHeight: 17, color: tokens['common-primary'] }),
}))

/**
 * Keyed by the entrance's type. A type that is not listed, or an entrance without one, gets the
 * 'entry' icon, so a new kind of entrance still has a picture.
 */
const icons: Record<string, IconKind | undefined> = {
  position: 'building',
  resume: 'copy',
  talent_bank: 'add-friend',
  subscribe: 'bell',
  slide: 'exchange',
  found_position: 'search',
}

/** The head of the older face: the recruiter's positions, and the ways to all that belongs to them. */
export function TalentSignalMenu({ tabData, entrances, openJdNum }: Props) {
  const page = usePageContext()
  const { tokens } = useTheme()
  const isNew = useIsNewLook()
  const { isShow, unreadBadge, high_intention_entry = {} } = tabData
  // As an effect event it can read the page and the props without being a dependency of the effect
  // that calls it. A missing high_intention_entry is recorded as an empty object.
  const tellShow = useEffectEvent(() => {
    const { req } = page
    ping('job_recruitor_tab_show', { req, useNewStyle: true, high_intention_entry: toJson(high_intention_entry) })
  })
  const tellSignals = useEffectEvent(() =>
    ping('job_talent_signal_menu_show', { scene: 'talent_signal_menu', is_dot: unreadBadge }),
  )
  // The empty list of dependencies ties this record to mounting; later changes of the props do not
  // send it again.
  useEffect(() => tellShow(), [])
  // They may be known later than the menu is drawn.
  useEffect(() => {
    // The effect also runs at mounting and when isShow turns false, so the check is needed. Going
    // from undefined to true sends one record; a later change of unreadBadge alone sends none.
    if (isShow) tellSignals()
  }, [isShow])
  return (
    <Card isNew={isNew}>
      <Top>
        <Words>{openJdNum > 0 ? `${openJdNum} 个职位在招` : '还没有在招职位'}</Words>
        <Add accessibilityRole="button" hitSlop={10} onPress={() => openPublishJobForm(page)}>
          <IconPicture kind="plus" size={12} color={tokens['common-primary']} />
          <Words>发布职位</Words>
        </Add>
      </Top>
      {entrances.length > 0 ? (
        <Entrances>
          {entrances.map(({ type = '', title, schema, badge, dot }) => (
            <Entrance
              key={type || title}
              accessibilityRole="button"
              activeOpacity={0.8}
              onPress={() => openSchemaThrottle(page, schema)}
            >
              <Plate>
                <IconPicture kind={icons[type] ?? 'entry'} size={17} color={tokens['common-primary']} />
                {badge ? <LargeBadge number={badge} style={badgePlace} /> : null}
                {!badge && dot ? <Dot style={dotPlace} /> : null}
              </Plate>
              <Label numberOfLines={1}>{title}</Label>
            </Entrance>
          ))}
        </Entrances>
      ) : null}
    </Card>
  )
}

/**
 * An entrance carries one mark at most: a number goes before the dot. With badge 0 and dot 1 the
 * dot is drawn, and the 0 itself is not put out as a child.
 */
const badgePlace = { top: -4, left: 32, borderWidth: 0 }
const dotPlace = { top: 0, left: 35, borderWidth: 0 }
