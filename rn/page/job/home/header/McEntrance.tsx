/*
 * Draws the card that leads to the opportunities, with a title, a description, marks for what is
 * new, and pictures or a reminder at the side. While loading, fixed words stand in for the config
 * and the button is left out. Tapping the card or its button runs the same handler, which records
 * the click and then opens the opportunities. The props are compared deeply, so a new config
 * object with equal content does not render the card again.
 */
import { isEqual } from 'es-toolkit'
import { memo, useEffect } from 'react'
import { Avatar } from '@/components/avatar/Avatar'
import { Button } from '@/components/button/Button'
import { AvatarSlotsView } from '@/components/carousel/AvatarSlotsView'
import { FirstShowView } from '@/components/layout/FirstShowView'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { BadgeParts } from '@/components/tag/BadgeParts'
import { toJson } from '@/core/host/Json'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { McEntranceConfig } from '@/page/job/home/GalleryEntrance'
import { openOpportunities } from '@/page/job/home/header/openOpportunities'
import type { JobPing } from '@/page/job/jobPing'

interface Props {
  mc_entrance_config?: McEntranceConfig
  loading?: boolean
  /** Says how many still wait, in the place of their pictures. */
  isShowPositionsReminder?: boolean
  ping?: JobPing
}

const { Card, Texts, Line, Title, Describe, Faces, Reminder } = makeParts(tokens => ({
  Card: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 8,
    marginHorizontal: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  Texts: view({ flex: 1 }),
  Line: view({ flexDirection: 'row', alignItems: 'center', gap: 4 }),
  Title: text({ flexShrink: 1, fontSize: 15, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Describe: text(
    { marginTop: 2, fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] },
    { besideNumber: { marginRight: 16 } },
  ),
  Faces: view({ flexDirection: 'row', justifyContent: 'flex-end' }),
  Reminder: text({
    maxWidth: 96,
    overflow: 'hidden',
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 6,
    fontSize: 11,
    lineHeight: 15,
    color: tokens['common-blue'],
    backgroundColor: tokens['common-blue-bg'],
  }),
}))

/** The way to the opportunities that were found for the member. */
export const McEntrance = memo(function McEntrance(props: Props) {
  const { mc_entrance_config: config = {}, loading = false, isShowPositionsReminder = false, ping } = props
  // The placeholder carries just a title and a description, so the defaults below leave it without
  // marks or pictures. A title that is already known is kept.
  const shown = loading ? { title: config.title || '机会来了', describe: '小栖网罗全网机会，为你职场乘风' } : config
  const { title, describe, badge = 0, dot = 0, unhandled_logo_list: logos = [], total_unread }: McEntranceConfig = shown

  // Sends the config as it is at mounting. The effect has no dependencies, so a config that
  // arrives later does not send this event again.
  const tellMounted = useEffectEvent(() =>
    ping?.('jobs_mc_entrance', { eventType: 'show', entranceData: toJson(config) }),
  )
  useEffect(() => void tellMounted(), [])
  const handleGoMc = useTapOnce(() => {
    ping?.('jobs_mc_entrance_click', getPickParams(config))
    openOpportunities()
  })

  // The reminder comes first, whatever the marks say. Otherwise a badge or a dot brings the moving
  // pictures, and without either up to three still ones are drawn. The reminder counts
  // total_unread, but 0 or a missing value falls back to the logos: 0 unread with two logos says
  // 2. The moving view gets all the logos but at most three slots, so five logos share three
  // places and a single logo gets one.
  const pictures = isShowPositionsReminder ? (
    <Reminder numberOfLines={2}>{`还有${total_unread || logos.length}个机会等你处理`}</Reminder>
  ) : badge || dot ? (
    <AvatarSlotsView
      items={logos.map(icon => ({ icon }))}
      position_configs={slots.slice(0, logos.length)}
      base_size={size}
      renderAvatar={({ item }) => <Avatar uri={item.icon} border shape="round" style={face} />}
    />
  ) : (
    logos.slice(0, 3).map((uri, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the same logo may come twice
      <Avatar key={index} uri={uri} border shape="round" style={[face, index > 0 && overlapping]} />
    ))
  )
  // The side area is drawn when there are logos, or for the reminder even without them once
  // loading is over. Otherwise it is left out, so that the texts can use the width.
  return (
    <FirstShowView onFirstShow={() => ping?.('jobs_mc_entrance_card_show', getPickParams(config))}>
      <Card accessibilityRole="none" activeOpacity={1} onPress={handleGoMc}>
        <Texts>
          <Line>
            <Title numberOfLines={1}>{title}</Title>
            {dot > 0 ? <BadgeParts.Dot /> : null}
            {badge > 0 ? (
              <BadgeParts.NumberWrapper>
                <BadgeParts.Number>{badge}</BadgeParts.Number>
              </BadgeParts.NumberWrapper>
            ) : null}
          </Line>
          <Describe numberOfLines={1} besideNumber={badge > 0}>
            {describe}
          </Describe>
        </Texts>
        {logos.length > 0 || (isShowPositionsReminder && !loading) ? <Faces>{pictures}</Faces> : null}
        {loading ? null : (
          <Button type="button_s_exact_gray_round" style={button} onClick={handleGoMc}>
            去看看
          </Button>
        )}
      </Card>
    </FirstShowView>
  )
}, isEqual)

/** What the records tell of the card. */
function getPickParams(config: McEntranceConfig) {
  const { badge, dot, describe, rightText, logo_type, total_unread, total, unhandled_logo_list } = config
  // The records get the number of logos and not their addresses. Without a list this stays
  // undefined and not 0.
  const unhandle_list = unhandled_logo_list?.length
  const shown = { badge, dot, describe, rightText, logo_type, total_unread, total, unhandle_list }
  return { ...shown, entranceStrongExpInfo: '1' }
}

const size = 24
/**
 * The distance between the left edges of neighbouring pictures. The slots start at 0, 16 and 32,
 * so three pictures of 24 take up 56 in all.
 */
const step = 16
const face = { width: size, height: size }
/**
 * 16 - 24 = -8: each still picture after the first covers 8 of the one before it, which matches
 * the spacing of the moving ones.
 */
const overlapping = { marginLeft: step - size }
const button = { width: 70, height: 28, borderRadius: 28, paddingHorizontal: 0 }

/** Each moves on to the place of the one before it. */
const slots = [0, 1, 2].map(place => ({
  left: place * step,
  top: 0,
  width: size,
  height: size,
  input_range: [0, 1],
  path_points: [
    { x: 0, y: 0, width: size },
    { x: place === 0 ? 0 : -step, y: 0, width: size },
  ],
}))
