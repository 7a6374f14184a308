/*
 * Lists the latest loaded follow-up records in a popup, under a title that carries the total. It
 * cuts the list after ten and then says how many there are altogether. The popup is controlled:
 * closing it only calls `onChange` with false, and the parent has to lower `visible`. An empty
 * list renders nothing, whatever `visible` says.
 */
import { useWindowDimensions } from 'react-native'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { part, scrollView, text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { InView } from '@/core/exposure/InView'
import { doTrack, TEAM_FOLLOW, type TeamFollowRecord, type TrackConfig } from '@/page/network/sale/teamFollow'

/**
 * `total` is separate from the list because it may be larger than what was loaded or is shown.
 * With `total` 23 the heading ends in 23, ten rows follow, and the last line names 23 again.
 */
interface Props {
  list?: readonly TeamFollowRecord[]
  total?: number
  visible?: boolean
  title?: string
  onChange?: (isOpen: boolean) => void
  modal_track?: TrackConfig
}

const { Content, Heading, Rows, Row, Dot, Lines, Name, Action, Time, Rest, Fade } = makeParts(tokens => ({
  Content: view({ paddingTop: 20 }),
  Heading: text({
    marginBottom: 12,
    fontSize: 17,
    fontWeight: '600',
    lineHeight: 24,
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
  Rows: scrollView({ paddingHorizontal: 20, paddingBottom: 24 }),
  Row: view({ flexDirection: 'row', gap: 8, paddingVertical: 10 }),
  Dot: view({ width: 6, height: 6, marginTop: 8, borderRadius: 3, backgroundColor: tokens['common-blue'] }),
  Lines: view({ flex: 1, gap: 4 }),
  Name: text({ fontSize: 15, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Action: text({ fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
  Time: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
  Rest: text({ paddingVertical: 12, fontSize: 14, fontWeight: '600', lineHeight: 20, color: tokens['common-primary'] }),
  Fade: part(AngleGradient, { position: 'absolute', right: 0, bottom: 0, left: 0, height: 24 }),
}))

/** More would be nothing to read through. */
const most = 10

/** What the member's team has done about a lead, the first ten of it. */
export function TeamFollowRecordsModal({
  list = [],
  total = 0,
  visible = false,
  title = '团队跟进记录·',
  onChange,
  modal_track = TEAM_FOLLOW.modal,
}: Props) {
  const { height } = useWindowDimensions()
  const ground = useTheme().tokens['bg-card']
  // Takes the settings from `modal_track`, so another caller can count its popup under its own
  // name.
  const track = () => doTrack(modal_track, 'show')
  // Must stay below the hooks: the list may be empty on one render and filled on the next, and the
  // number of hooks may not change between them.
  if (list.length === 0) return null
  // The rows scroll within the window's height less 255, so a window of 800 gives them 545 at
  // most. A status is put in brackets only when there is one, which avoids an empty pair. The fade
  // appends "00" to the card colour to make it transparent, which works only while that token is a
  // six-digit hex colour such as #ffffff.
  return (
    <PopupModal
      visible={visible}
      showTitleLine={false}
      titleStyle={low}
      footer={null}
      closeAfterCancel={false}
      onClose={() => onChange?.(false)}
    >
      <InView onShow={track} onHide={track}>
        <Content>
          <Heading accessibilityRole="header">{`${title}${total}`}</Heading>
          <Rows style={{ maxHeight: height - 255 }}>
            {list.slice(0, most).map(({ name = '', action = '', time = '', status = '' }, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: two records may say the same
              <Row key={`team_follow_total_${name}_${action}_${index}`}>
                <Dot />
                <Lines>
                  <Name>{name}</Name>
                  <Action>{action + (status && `(${status})`)}</Action>
                  {time ? <Time>{time}</Time> : null}
                </Lines>
              </Row>
            ))}
            {total > most ? <Rest>{`等${total}条跟进记录`}</Rest> : null}
          </Rows>
          <Fade degree={180} colors={[`${ground}00`, ground]} />
        </Content>
      </InView>
    </PopupModal>
  )
}

/**
 * Stands below its use, which works because the component reads it only when it renders, after the
 * module has been loaded.
 */
const low = { height: 40 }
