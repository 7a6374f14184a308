/*
 * Draws a job as a small card that takes its pings for being seen and leads somewhere on a tap.
 * The data may be an immutable map or a plain object and is made plain first; the tap and the
 * texts then read the same object. A tap goes to the server's target if there is one, and
 * otherwise to the caller.
 */
import { type Map as ImmutableMap, isMap } from 'immutable'
import type { StyleProp, ViewStyle } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { ShowPingView } from '@/core/exposure/ShowPingView'
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema } from '@/core/tracking/pingUrls'
import { useTapOnce } from '@/core/util/useTapOnce'
import { formatSalary } from '@/page/job/salaryTexts'

interface JobDescription {
  icon?: string
  position?: string
  province?: string
  city?: string
  degree?: string
  worktime?: string
  salary_info?: string
  salary_share?: number
  show_pings?: readonly string[]
  click_pings?: readonly string[]
  /** Where a tap leads, if the server says so. */
  target?: string
}

interface Props {
  /** Callers that keep it in a store hand it over as a map. */
  data?: JobDescription | ImmutableMap<string, unknown> | null
  /** What a tap does otherwise. */
  onClickCard?: () => void
  /**
   * Goes to the outer Seen, not to the bordered card within.
   */
  style?: StyleProp<ViewStyle>
}

/**
 * Content has a fixed width, so its two lines are cut there however wide the card is.
 */
const { Seen, JdCard, Content, Position, Info } = makeParts(tokens => ({
  // Laid half under what stands above it.
  Seen: part(ShowPingView, { marginTop: -12, marginBottom: 16 }),
  JdCard: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: scaleSize(32),
    padding: scaleSize(12),
    borderWidth: 1,
    borderColor: tokens['tag-gray-bg'],
    borderRadius: scaleSize(6),
  }),
  Content: view({ width: scaleSize(190), marginRight: scaleSize(16) }),
  Position: text({ fontSize: scaleSize(30), lineHeight: scaleSize(34), color: tokens['common-primary'] }),
  Info: text({
    marginTop: scaleSize(10),
    fontSize: scaleSize(24),
    lineHeight: scaleSize(28),
    color: tokens['common-tertiary'],
  }),
}))

/** A job within something else, such as a chat. */
export function JobDescriptionCard({ data: given, onClickCard, style }: Props) {
  const { react_id } = usePageContext()
  // toJS converts deeply, so lists of pings inside a map become plain arrays too. The cast checks
  // nothing: a map with other fields would pass the compiler.
  const data = isMap(given) ? (given.toJS() as JobDescription) : given
  // Read with a fallback because data may still be null here, and the hook below has to run before
  // that is sorted out.
  const { target, click_pings } = data ?? {}
  const open = useTapOnce(() => {
    // Without a target no click pings are logged here, and the whole tap is the caller's.
    if (!target) return onClickCard?.()
    logSchema(react_id, click_pings)
    openSchema(react_id, target)
  })
  // Must stay below the hooks, since React needs the same hooks in the same order on each render,
  // with data or without.
  if (!data) return null
  const { icon, position, province, city, degree, worktime, salary_info, salary_share = 0, show_pings } = data
  // A share counts only above 12: 14 is passed on as 14, while 12 or a missing one is passed as 0.
  const salary = formatSalary(salary_info ?? '', salary_share > 12 ? salary_share : 0)
  return (
    <Seen show_pings={show_pings} style={style}>
      <JdCard onPress={open}>
        <Content>
          <Position numberOfLines={1}>{`${position ?? ''} ${salary}`}</Position>
          <Info numberOfLines={1}>{`${province ?? ''}·${city ?? ''} / ${degree ?? ''} / ${worktime ?? ''}`}</Info>
        </Content>
        <Avatar uri={icon} size={32} border />
      </JdCard>
    </Seen>
  )
}
