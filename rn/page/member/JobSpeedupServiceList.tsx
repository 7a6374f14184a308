/*
 * Lays out services in one row with thin lines between them, each a link whose exposure is
 * tracked. The services come from the caller, while the member's state comes from the own card and
 * goes into the tracking.
 */
import { Fragment } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'
import { HrefLink } from '@/components/touch/HrefLink'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { useMyCard } from '@/core/member/useMyCard'

interface Props {
  /**
   * `name` is the label, the React key and the tracked position at once, so it has to be unique
   * within the list. Without a `logo` the name stands alone.
   */
  data?: { accelerate_services?: readonly { name: string; logo?: string; target?: string }[] }
  style?: StyleProp<ViewStyle>
}

/**
 * Service and name may shrink, so long names are cut in the middle on one line and do not push
 * their neighbours out of the row. A separator precedes each service but the first: three services
 * get two.
 */
const { Row, Separator, Service, Logo, Name } = makeParts(tokens => ({
  Row: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    marginVertical: vwv(6),
  }),
  Separator: view({ width: 1, height: vwv(24), backgroundColor: tokens['common-disabled'] }),
  Service: touchable({ flexDirection: 'row', alignItems: 'center', flexShrink: 1, marginHorizontal: vwv(12) }),
  Logo: netImage({ width: vwv(32), height: vwv(32), marginRight: vwv(6) }),
  Name: text({ flexShrink: 1, fontSize: vwv(24), fontWeight: '600', color: tokens['common-primary'] }),
}))

/** Services that make a member who looks for work easier to find. */
export function JobSpeedupServiceList({ data, style }: Props) {
  const { data: myCard, settled } = useMyCard()
  // Missing data and an empty list are treated alike.
  const services = data?.accelerate_services ?? []
  // Waits for the card to settle because `mem_st` goes out with the exposure; an earlier row could
  // report a state that is not yet known.
  if (!settled || services.length === 0) return null
  return (
    <Row style={style}>
      {services.map(({ name, logo, target }, index) => (
        <Fragment key={name}>
          {index > 0 ? <Separator /> : null}
          <ExposureTracker event="service_rec.job_service" extra={{ position: name, mem_st: myCard.mem_st }}>
            <HrefLink href={target} wrap={false}>
              <Service>
                {logo ? <Logo source={{ uri: logo }} resizeMode="contain" /> : null}
                <Name numberOfLines={1} ellipsizeMode="middle">
                  {name}
                </Name>
              </Service>
            </HrefLink>
          </ExposureTracker>
        </Fragment>
      ))}
    </Row>
  )
}
